using net;
using ResDef;

namespace Q9Game;

/// <summary>Data of the adventure on a dice board: the position of the player's piece, his laps, and the rewards that he has collected.</summary>
public sealed partial class GreatAdventureDataMgr : BaseLogicSys<GreatAdventureDataMgr>
{
    public const ActivityType Activity = ActivityType.ACTIVITY_TYPE_JIANG_HU_ADVENTURE;

    private readonly Dictionary<int, int> m_giftsBought = [];
    private readonly Dictionary<int, bool> m_roundsTaken = [];

    /// <summary>Rewards of the last throw, until they are shown.</summary>
    private CSBootyAwardList? m_awardData;

    public CSJiangHuChessboardData? Board { get; private set; }

    /// <summary>Whether the player skips the animations of the dice and the piece.</summary>
    public bool IsJumpAni { get; set; }

    /// <summary>Whether the player throws up to five dice at once.</summary>
    public bool IsFiveDice { get; set; }

    /// <summary>The adventure's currency, for its shop.</summary>
    public uint Reels { get; private set; }

    public int Laps => (int)(Board?.TotalRound ?? 0);

    public static uint Dice => ActorHelper.GetItemNum(Config.DiceItemId);

    private static GreatAdventureConfigMgr Config => GreatAdventureConfigMgr.Instance;

    private static IGreatAdventureUI UI => GameEvent.Get<IGreatAdventureUI>();

    public static bool IsFree(CSJHActivityGiftCfg gift) => gift is { CurrencyType: 0, CommodityID: 0 };

    public override void OnRoleLogout()
    {
        Board = null;
        m_awardData = null;
        IsJumpAni = false;
        IsFiveDice = false;
        Reels = 0;
        m_lastUnlockTier = 0;
        m_giftsBought.Clear();
        m_roundsTaken.Clear();
        m_bought.Clear();
        m_extrasTaken.Clear();
        m_dayTasks.Clear();
        m_actTasks.Clear();
        m_seenTiers.Clear();
    }

    public void UpadateGreatAdventureData(CSJiangHuChessboardData board)
    {
        Board = board;
        UI.GreatAdventureRefreshRed();
    }

    public void UpdateReels(CSNotifyCurrencyChange push)
    {
        if (push.CurrencyType != (int)CurrencyType.CURRENCY_GREAT_ADVENTURE_REEL)
            return;

        Reels = push.CurrencyCnt;
        GameEvent.Get<IActorLogicEvent>().OnMainPlayerGreatAdventureChange();
        UI.GreatAdventureRefreshRed();
    }

    public void UpadateGreatAdventureGiftData(CSJiangHuActivityGiftData push)
    {
        foreach (var entry in push.GiftData)
            m_giftsBought[entry.GiftID] = entry.BuyCnt;

        UI.RefreshGiftShow();
        UI.GreatAdventureRefreshRed();
    }

    public void UpadateGreatAdventureRoundAwardData(CSNotifyEachAwardData push)
    {
        foreach (var entry in push.EachAwardData)
            m_roundsTaken[(int)entry.Each] = entry.IsGet != 0;

        UI.RefreshRoundAwardShow();
        UI.GreatAdventureRefreshRed();
    }

    /// <summary>Keeps the rewards of a throw, and starts its animation.</summary>
    public void UpadateAwardData(CSDiceRollRes roll)
    {
        if (roll.RollCnt <= 0)
            return;

        m_awardData = roll.BootyList;
        UI.GreatAdventureMove([.. roll.DiceValList.Select(static die => die.RollVal)]);
    }

    /// <summary>Shows the rewards of the last throw, unless they were shown already.</summary>
    public void ShowAward()
    {
        if (m_awardData is { } awards)
            GameClient.ShowRewards(awards);

        m_awardData = null;
    }

    /// <summary>The next reward for laps that the player hasn't reached yet; null if he has reached all.</summary>
    public CSJHEachBootyEntry? GetRecentlyGreatAdventurRoundAward() => Array.Find(Config.Milestones, milestone => milestone.CompleteCnt > Laps);

    public TierState GetState(CSJHEachBootyEntry milestone) =>
        Tier.StateOf(m_roundsTaken.GetValueOrDefault(milestone.CompleteCnt), milestone.CompleteCnt <= Laps);

    public int GetPurchasesLeft(CSJHActivityGiftCfg gift) => Math.Max(0, gift.LimitBuyCnt - m_giftsBought.GetValueOrDefault(gift.GiftID));

    public bool GreatAdventureRoundRed() => Config.Milestones.Any(milestone => GetState(milestone) == TierState.Claimable);

    /// <summary>Whether the tab of a page has a red dot.</summary>
    public bool CountRed(GreatAdventurePageEnum page) => page switch
    {
        GreatAdventurePageEnum.GreatAdventurePage => Dice > 0 || GreatAdventureRoundRed(),
        GreatAdventurePageEnum.GreatAdventureShopPage => Enumerable.Range(1, TierCount).Any(IsTierRed),
        GreatAdventurePageEnum.GreatAdventureTaskPage => m_dayTasks.Values.Concat(m_actTasks.Values).Any(static task => GetState(task) == TierState.Claimable),
        _ => Config.Gifts.LastOrDefault(IsFree) is { } free && GetPurchasesLeft(free) > 0,
    };
}
