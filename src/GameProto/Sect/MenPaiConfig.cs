namespace ResDef;

[Record]
public partial class MenPaiParamConfig
{
    public uint XiuLianTime; // seconds
    public uint XiaLvMinHaoGanLevel; // affinity level required to become a couple
    public uint YuanJinHaoGanLevel, DailyShuangXiuCnt; // nothing reads them
    public uint DailyTalkCnt; // number of talks per day that increase affinity
    public uint DailyNpcTalkCnt; // number of talks per day with one NPC that increase affinity
    [Text(128)] public string IOSVestBag; // nothing reads it
}

[Record]
public partial class MenPaiBaseConfig
{
    public uint MenPaiID;
    [Text(64)] public string Name;
    [Fixed(3), Text(64)] public string[] IconName; // sprites, one for each theme of the build
    [Text(1280)] public string Desc;
    [Text(1024)] public string TeachText;
    public uint UnlockChapter; // the sect is open when a later chapter is unlocked
    public uint NeedGongXian; // the price of leaving
    public int IsLocked;
    public uint CurChapter; // chapter shown with it
}

/// <summary>One office of a sect.</summary>
[Record]
public partial class MenPaiOfficeConfig
{
    public uint MenPaiID;
    public uint OfficeLevel; // higher for higher offices
    [Text(64)] public string OfficeName;
    public uint NeedGongXian; // merit that the next office costs
    public uint DailyFengLuBootyID;
    public uint DailyXiuLianCnt; // number of trainings per day
    public byte SelfXiuLianMoneyType, TeachXiuLianMoneyType; // price of training alone, and with a master
    public uint SelfXiuLianMoneyCnt, TeachXiuLianMoneyCnt;
}

[Record]
public partial class MenPaiDonateConfig
{
    public byte DonateType; // id of the row
    public byte MoneyType;
    [Text(128)] public string DonateName;
    [Text(64)] public string DonateIcon;
    public uint MoneyCnt;
    public uint AddGongXian; // merit gained
    public uint DailyDonateTimes; // 0: no limit
}

[Record]
public partial class MenPaiTaskConfig
{
    public uint TaskID;
    [Text(128)] public string TaskName;
    [Text(1280)] public string Desc;
    public byte MenPaiID; // 8-bit only here
    public uint MinOffice; // required `OfficeLevel`
    public uint TaskTime; // seconds
    public uint BootyID;
}

[Record]
public partial class MenPaiNpcConfig
{
    public uint NpcID;
    [Text(256)] public string Name;
    [Text(128)] public string IconName, WholeBodyIcon, HalfBodyIcon;
    public float Scale, PosX, PosY, FuncPosX, FuncPosY;
    [Text(256)] public string Title; // title shown beside the name
    [Text(1024)] public string Desc;
    [Text(1024)] public string welcomeText; // nothing reads it
    public int TalkGroupID; // `MenPaiTalkGroupConfig`
    public uint MenPaiID;
    public int SortID; // 1: the sect's leader
    [Fixed(5)] public uint[] FuncBtn; // `MenPaiNpcFuncType`; 0: none
    public byte YRLShaiXuanType; // `MenPaiYRLShaiXuanType`
    public uint DailySendGiftCnt; // 0: no limit
    public uint XiaLvType; // companion for 1, 2: players of that body type, 3: everybody
    public uint ShuangXiuTianFu; // row of `MenPaiNpcTianFuConfig`; nothing reads it
    public float YourenluPosX; // moves the picture in the album to the right
    public uint IsShowInYourenlu;
}

/// <summary>An idle line of the NPCs of a talk group.</summary>
[Record]
public partial class MenPaiTalkGroupConfig
{
    public uint GroupID, ID, Weight;
    [Text(1024)] public string Text;
    public float StayTime; // seconds
}

/// <summary>Text and reward of an NPC for a talk or a greeting.</summary>
[Record]
public partial class MenPaiTalkConfig
{
    public uint TalkID;
    public uint MenPaiNpcID; // speaker: row of `MenPaiNpcConfig`
    public byte FuncType; // `MenPaiNpcFuncType`
    [Text(1024)] public string Text;
    public uint Weight, BootyID;
    public uint HaoGanDu; // affinity gained
}

/// <summary>One affinity level of an NPC.</summary>
[Record]
public partial class MenPaiNpcHaoGanConfig
{
    public uint NpcID, MenPaiID;
    public uint HaoGanDuLv; // affinity level
    public uint NeedHaoGanDu; // affinity that fills the level; 0: the top level
    [Text(128)] public string Icon;
    [Text(256)] public string HaoGanName;
    [Text(1024)] public string TopColor, BottomColor;
    public byte InPage; // nothing reads it
    public uint HaoGanBootyID; // 0: none
    [Fixed(4)] public ResAttrImpactData[] Attr;
}

/// <summary>An item that NPCs accept as a gift.</summary>
[Record]
public partial class MenPaiNpcGiftConfig
{
    public uint ItemID;
    public uint HaoGanDu; // affinity gained
    [Text(1024)] public string Text; // {0}: the NPC's name, {1}: the rewards
    public uint BootyID;
}

/// <summary>The model of an NPC. Nothing reads it.</summary>
[Record]
public partial class MenPaiNpcModelConfig { public uint NpcID, Model; public float Scale, PosX, PosY; }

[Record]
public partial class MenPaiWuXueConfig
{
    public uint WuXueID, MenPaiID;
    public uint NeedOffice; // required `OfficeLevel`
}

[Record]
public partial class MenPaiNpcFuncConfig
{
    public uint FuncType; // `MenPaiNpcFuncType`
    [Text(256)] public string Name;
    [Text(128)] public string Icon;
}

/// <summary>What a companion gives from time to time. Nothing reads it.</summary>
[Record]
public partial class MenPaiNpcTianFuConfig
{
    public uint TianFuID;
    [Text(256)] public string Name;
    [Text(1024)] public string Desc;
    public uint IntervalDay;
    public float Rate, RandMin, RandMax;
    public uint BootyID;
    [Text(1024)] public string ShiCi;
}

[Record]
public partial class MenPaiQiYuConfig
{
    public uint QiYuID;
    public uint ConditionType; // nothing reads it
    [Fixed(2)] public uint[] ParamList; // nothing reads it
    public uint EndTime; // nothing reads it
    public uint NpcID;
    [Text(1024)] public string Dialogue;
    [Fixed(2)] public MenPaiQiYuOption[] Options;
}

[Record]
public partial class MenPaiQiYuOption
{
    [Text(1024)] public string Desc;
    public uint NeedItemID, NeedItemCnt, NeedMoneyType, NeedMoneyCnt, BootyID, HaoGanDu;
}

public enum MenPaiNpcFuncType
{
    MENPAI_NPC_FUNC_TYPE_TALK = 1,
    MENPAI_NPC_FUNC_TYPE_QINGAN = 2,
    MENPAI_NPC_FUNC_TYPE_QIECUO = 3,
    MENPAI_NPC_FUNC_TYPE_GONGFA = 4,
    MENPAI_NPC_FUNC_TYPE_EXCHANGE = 5,
    MENPAI_NPC_FUNC_TYPE_UPOFFICE = 6,
    MENPAI_NPC_FUNC_TYPE_GIFT = 7,
    MENPAI_NPC_FUNC_TYPE_XIALV = 8,
}

public enum MenPaiYRLShaiXuanType
{
    MENPAI_SHAIXUAN_TYPE_ALL = 0,
    MENPAI_SHAIXUAN_TYPE_LEADER = 1,
    MENPAI_SHAIXUAN_TYPE_ELDER = 2,
    MENPAI_SHAIXUAN_TYPE_PETERXS = 3,
    MENPAI_SHAIXUAN_TYPE_BROTHER = 4,
}
