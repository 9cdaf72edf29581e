namespace ResDef;

[Record]
public partial class TongRenBaseConfig
{
    public int WaveID, Level;
    public uint BootyID;
    public byte IsRecord;
    public uint WaveBootyID, StandardFightVal;
}

[Record]
public partial class TongRenZhenParamConfig { public uint ParamID; public int ParamValue; }

[Record]
public partial class TongRenRankBootyConfig { public int RankDown, RankUp; public uint BootyID; }

[Record]
public partial class WuGuanRankBootyConfig { public int RankMin, RankMax; public uint BootyID; }

[Record]
public partial class RoyalRankBootyConfig { public int RankMin, RankMax; public uint BootyID; }

[Record]
public partial class XianDaoRankBootyConfig { public int RankMin, RankMax; public uint BootyID; }

[Record]
public partial class XyRankBootyConfig { public int RankMin, RankMax, BootyID; }
