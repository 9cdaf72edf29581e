namespace ResDef;

[Record]
public partial class TongRenBaseConfig
{
    public int WaveID;
    public int Level;
    public uint BootyID;
    public byte IsRecord;
    public uint WaveBootyID;
    public uint StandardFightVal; // required fight value to start from this wave
}

[Record]
public partial class TongRenZhenParamConfig { public uint ParamID; public int ParamValue; }

[Record]
public partial class TongRenRankBootyConfig
{
    public int RankDown; // first rank of the row
    public int RankUp; // last rank of the row
    public uint BootyID;
}

[Record]
public partial class WuGuanRankBootyConfig { public int RankMin, RankMax; public uint BootyID; }

[Record]
public partial class RoyalRankBootyConfig { public int RankMin, RankMax; public uint BootyID; }

[Record]
public partial class XianDaoRankBootyConfig { public int RankMin, RankMax; public uint BootyID; }

/// <summary>Reward for a range of ranks in the endless challenge. Nothing reads it.</summary>
[Record]
public partial class XyRankBootyConfig { public int RankMin, RankMax, BootyID; }
