namespace net;

/// <summary>Starts a battle that is computed on the server, frame by frame.</summary>
[Message(8003)]
public partial class CSBattleStepCreateReq { public uint Uin; public CSBattleLevelStartParam StartParam; }

[Message(8004)]
public partial class CSBattleStepCreateRes { public uint Uin, BattleID; }

[Message(8005)]
public partial class CSBattleStepReq { public uint Uin, BattleID, FrameID; }

[Message(8006)]
public partial class CSBattleStepRes { public uint Uin, BattleID, FrameID; }
