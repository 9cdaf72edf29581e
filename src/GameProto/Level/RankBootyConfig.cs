namespace ResDef;

[Record]
public partial class TongRenBaseConfig
{
    public int WaveID; // which wave
    public int Level;
    public uint BootyID;
    public byte IsRecord;
    public uint WaveBootyID;
    public uint StandardFightVal; // who has this fighting power may begin there
}

[Record]
public partial class TongRenZhenParamConfig { public uint ParamID; public int ParamValue; }

[Record]
public partial class TongRenRankBootyConfig
{
    public int RankDown; // the first place that the row is for
    public int RankUp; // the last place that the row is for
    public uint BootyID;
}

[Record]
public partial class WuGuanRankBootyConfig { public int RankMin, RankMax; public uint BootyID; }

[Record]
public partial class RoyalRankBootyConfig { public int RankMin, RankMax; public uint BootyID; }

[Record]
public partial class XianDaoRankBootyConfig { public int RankMin, RankMax; public uint BootyID; }

[Record]
public partial class XyRankBootyConfig { public int RankMin, RankMax, BootyID; }
