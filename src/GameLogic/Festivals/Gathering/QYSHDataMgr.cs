using net;
using ResDef;

namespace Q9Game;

/// <summary>The gathering of heroes: its packs, its sign-in days, and the pictures that the whole server repairs.</summary>
public sealed partial class QYSHDataMgr : DataCenterModule<QYSHDataMgr>
{
    public const ActivityType Activity = ActivityType.ACTIVITY_TYPE_GATHERING_OF_HEROES;
    public const CSRankIDCommonList Board = CSRankIDCommonList.RANKID_PLAYER_DRAW_FRAGMENT_CNT;

    /// <summary>Indexes in <see cref="Params"/>, which aren't the ids that <see cref="GetParam"/> takes.</summary>
    private const int c_tenConditionIndex = 0, c_fragmentIndex = 4;

    /// <summary>Purchases made, by gift.</summary>
    private readonly Dictionary<int, int> m_actGiftData = [];

    /// <summary>Events after which its red dots may change.</summary>
    public static int[] DataEvents =>
    [
        IQYSHUI_Event.OnQYSHPictureDataChanged,
        IQYSHUI_Event.OnQYSHGuaGuaLeDataChanged,
        IQYSHUI_Event.OnQYSHGiftDataChanged,
        IQYSHUI_Event.OnQYSHSignDataChanged,
        IActorLogicEvent_Event.OnMainPlayerEquipChange, // raised for the bag, too
    ];

    public CSGatheringOfHeroesParamCfg[] Params { get; private set; } = [];

    public CSRepairStageCfgEntry[] Stages { get; set; } = [];

    public CSSelfRepairCfgEntry[] OwnTiers { get; set; } = [];

    public CSSendDrawOfHeroesData Picture { get; set; } = new();

    /// <summary>Fragments given by all players; null until the server has sent it.</summary>
    public int? CurProgress { get; set; }

    /// <summary>Whether the player gives ten fragments at once.</summary>
    public bool IsTenCommit { get; set; }

    public CSJHActivityGiftCfg[] Gifts { get; set; } = [];

    public CSGatheringOfHeroesSignCfgEntry[] SignDays { get; set; } = [];

    /// <summary>The claimed days; null until the server has sent them.</summary>
    public CSGatheringOfHeroesSignEntry[]? Signed { get; set; }

    public uint FragmentId => (uint)(Params.ElementAtOrDefault(c_fragmentIndex)?.FuncVal ?? 0);

    /// <summary>Number of fragments that the player must have given before he can give ten at once.</summary>
    public float? TenCommitCondition => Params.ElementAtOrDefault(c_tenConditionIndex)?.FuncVal;

    public bool IsQYSHOpen()
    {
        if (ActivityDataMgr.Instance.GetActivityEntry(Activity) is not { } entry)
            return false;

        var now = TimeUtil.GetServerSeconds();
        return entry.OpenTime <= now && now < entry.EndTime;
    }

    /// <summary>The picture that is being repaired; the last one when all are done.</summary>
    public CSRepairStageCfgEntry? GetCurAllSvrRepairStageCfg() =>
        CurProgress is null ? null : Array.Find(Stages, stage => stage.DrawFragment >= CurProgress) ?? Stages.LastOrDefault();

    /// <summary>The player's next reward.</summary>
    public CSSelfRepairCfgEntry? GetIsNotGetRewardEntry() =>
        OwnTiers.Where(tier => !SelfRepairCfgEntryIsGet(tier.RepairStage)).MinBy(static tier => tier.RepairStage);

    /// <summary>Whether the reward of this stage for the player's own fragments is claimed.</summary>
    public bool SelfRepairCfgEntryIsGet(int stage) => IsTaken(Picture.SelfAwardData, stage);

    /// <summary>Whether the reward of this stage for the fragments of all players is claimed.</summary>
    public bool IsAllSvrBoxTaken(int stage) => IsTaken(Picture.GlobalAwardData, stage);

    /// <summary>Whether the player has a fragment to give.</summary>
    public bool CheckCanFixRedPoint() => Cost.Item(FragmentId, 1).IsMet && FragmentId != 0;

    public bool CheckCanGetContributeRewardRedPoint() => OwnTiers.Any(
        tier => Picture.CommitCnt >= tier.DrawFragment && !SelfRepairCfgEntryIsGet(tier.RepairStage));

    public bool CheckPictureRedPoint() => CheckCanFixRedPoint()
        || CheckCanGetContributeRewardRedPoint()
        || Stages.Any(stage => CurProgress >= stage.DrawFragment && !IsAllSvrBoxTaken(stage.RepairStage));

    public void UpdateQYSHGiftData(CSSendGatheringOfHeroesGiftData data)
    {
        foreach (var entry in data.GiftData)
            m_actGiftData[entry.GiftID] = entry.BuyCnt;
    }

    public int GetBoughtCount(CSJHActivityGiftCfg gift) => m_actGiftData.GetValueOrDefault(gift.GiftID);

    public bool IsFreeToTake(CSJHActivityGiftCfg gift) => gift is { CurrencyType: 0, CommodityID: 0 } && GetBoughtCount(gift) < gift.LimitBuyCnt;

    public bool CheckGiftRedPoint() => Gifts.Any(IsFreeToTake);

    public TierState GetSignState(int day) => Tier.StateOf(Signed?.Any(entry => entry.Day == day) == true, Scratch.CurDay >= day);

    public bool CheckSignRedPoint() => Signed is not null && SignDays.Any(day => GetSignState(day.Days) == TierState.Claimable);

    public override void OnRoleLogout()
    {
        Params = [];
        Stages = [];
        OwnTiers = [];
        Picture = new();
        CurProgress = null;
        IsTenCommit = false;
        Gifts = [];
        SignDays = [];
        Signed = null;
        Cards = [];
        ChargeTiers = [];
        Scratch = new();
        m_paramsById.Clear();
        m_boxes.Clear();
        m_boxTaken.Clear();
        m_chargeTaken.Clear();
        m_actGiftData.Clear();
        CurrAward.Clear();
    }

    private static bool IsTaken(List<CSDrawOfHeroesStageAwardEntry> marks, int stage) =>
        marks.Exists(mark => mark.Stage == stage && mark.IsGetAward != 0);
}
