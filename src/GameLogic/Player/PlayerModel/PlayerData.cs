using ResDef;

namespace Q9Game;

/// <summary>Stores the logged-in player's data from the server. Changes raise the events of <see cref="IActorLogicEvent"/>.</summary>
public sealed partial class PlayerData
{
    private uint m_level, m_diamond;

    /// <summary>The number by which players know each other.</summary>
    public uint roleNo;

    /// <summary>The account.</summary>
    public uint uin;

    /// <summary>Sum of his purchases for real money.</summary>
    public uint TotalRmb;

    public ulong roleid;

    /// <summary>Server seconds.</summary>
    public uint CreateTime;

    /// <inheritdoc cref="CreateTime"/>
    public int LastLoginTime;

    public string roleName = "";
    public uint WorldID;

    /// <summary>Values before the last change. The results of a battle count up from them.</summary>
    public uint LastLevel, LastExp;

    /// <summary>Experience within the level.</summary>
    public uint Exp;

    public uint Gold, Stma, ExtraStma;

    /// <summary>Balances of merit, immortal gold, jadeite tokens and score tokens.</summary>
    public uint GongXun, XianJunBaoJing, FeiCuiLing, ScoreLing;

    /// <inheritdoc cref="CreateTime"/>
    public uint LastAddStmaTime;

    /// <summary>Number of times that the player has bought stamina today.</summary>
    public int DailyBuyStmaCount;

    /// <summary>Number of times that the player has renamed his hero today.</summary>
    public int DailyRoleRenameCount;

    public int FreeRenameTimes;

    /// <summary>1 once the player has changed his body type. Only the first change is free.</summary>
    public byte IsModifyBodyType;

    /// <summary>Red dot of the rename button: the player hasn't opened his free renaming yet.</summary>
    public bool RenameRedState;

    /// <summary>Balances of souls, silver pieces, the true qi of sources and of souls, dragon stones, and crystals of treasures' spirits.</summary>
    public uint QiHun, SuiJiaoYin, QiYuanZhenQi, QiHunZhenQi, LongShi, HunLingJieJing;

    public RoleBodyType BodyType;
    public uint FightVal;
    public string Sign = "";
    public uint WingFashionID;
    public uint FreeReliveCnt;
    public bool IsFinGuide;

    /// <summary>Whether the role takes part in the mini-games of its distribution channel.</summary>
    public bool IsMinGameActOn;

    /// <summary>Tickets and points of the prize draw, points on the hero's road, and what three other events pay with.</summary>
    public uint DuoBaoTicket, DuoBaoPoint, XiaKeRoadValue, FeedBackTicket, TreasureScore, AstroCredit;

    /// <summary>0: none is worn.</summary>
    public uint TitleID;

    /// <summary>Whether the server has sent the player's data.</summary>
    public bool m_inited;

    public uint Level
    {
        get => m_level;
        set
        {
            if (SetField(ref m_level, value))
                ReportToSdk(SdkMessage.Level, value);
        }
    }

    public uint Diamond
    {
        get => m_diamond;
        set
        {
            if (SetField(ref m_diamond, value))
                ReportToSdk(SdkMessage.Diamond, value);
        }
    }

    public PlayerLevelData LevelData { get; } = new();

    public PlayerEquipData EquipData { get; } = new();

    public PlayerFashionData FashionData { get; } = new();

    public PlayerWuXueData WuXueData { get; } = new();

    public SpiritData SpiritData => field ??= new(AttrImpactMgr);

    /// <summary>Attributes for display, one amount for each.</summary>
    public ActorAttrImpactMgr AttrImpactMgr { get; } = new(nameof(PlayerData));

    /// <summary>Attributes at the beginning of a battle.</summary>
    public GameActorAttrData AttrData { get; } = new();

    public BianShenData BianShenData { get; } = new();

    public FaBaoData FaBaoData { get; } = new();

    public PlayerHeadInfo HeadInfo { get; } = new();

    /// <summary>Null until the server has sent it.</summary>
    public net.CSNotifyBagSizeData? BagSizeData { get; private set; }
}
