namespace net;

[Message(5601)]
public partial class CSWingData { public uint Stage, Level; public int FightVal; public uint AwakeLevel; }

/// <summary>Whether the wing is worn.</summary>
[Message(5602)]
public partial class CSNotifyHorseIsEquip { public byte IsEquip; }

[Message(5603)]
public partial class CSWingEquipReq { public byte Reserve; }

[Message(5604)]
public partial class CSWingEquipRes { public ProtoResult Result; }

[Message(5605)]
public partial class CSWingEquipUnloadReq { public byte Reserve; }

[Message(5606)]
public partial class CSWingEquipUnloadRes { public ProtoResult Result; }

[Message(5607)]
public partial class CSWingLevelUpReq { public byte Reserve; }

[Message(5608)]
public partial class CSWingLevelUpRes { public ProtoResult Result; }

[Message(5609)]
public partial class CSWingAwakeLevelUpReq { public byte Reserve; }

[Message(5610)]
public partial class CSWingAwakeLevelUpRes { public ProtoResult Result; }

[Message(5611)]
public partial class CSWingStageUpReq { public byte Reserve; }

[Message(5612)]
public partial class CSWingStageUpRes { public ProtoResult Result; }
