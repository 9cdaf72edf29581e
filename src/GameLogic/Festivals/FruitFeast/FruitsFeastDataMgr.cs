using net;

namespace Q9Game;

/// <summary>The fruit feast: the player's steps, score and rewards.</summary>
public sealed partial class FruitsFeastDataMgr : BaseLogicSys<FruitsFeastDataMgr>
{
    /// <summary>The feast's day begins at noon, in seconds after midnight.</summary>
    private const uint c_dayBegins = 43200;

    /// <summary>Times at which the boxes were claimed, by their number of steps.</summary>
    private readonly Dictionary<int, uint> m_stepAwardTimes = [];
    private int m_lastHistorySteps;

    public CSNotifyXianGuoPlayerData? XianGuoPlayerData { get; private set; }

    public bool IsRed => CheckNewDayClickBtn() || IsRedAchieve || XianGuoPlayerData?.CurSteps > 0 || IsRedStepsAward;

    public bool IsRedAchieve => m_FruitsFeastAchieveInfodics.Values.Any(static info => info.IsDone);

    private static IFruitsFeastUI Events => GameEvent.Get<IFruitsFeastUI>();

    private static FruitsFeastSaveData SaveData => ClientSaveData.Instance.GetSaveData<FruitsFeastSaveData>();

    private bool IsRedStepsAward => m_XianGuoStepAwardConfigEntrydic.Keys.Any(
        steps => steps <= XianGuoPlayerData?.HistorySteps && GetStepAwardEntryTime(steps) < 1);

    public void UpdateNotifyXianGuoPlayerData(CSNotifyXianGuoPlayerData data)
    {
        // A message without items leaves them as they are.
        if (data.HaveItemBuyData == 0)
            data.ItemBuyData = XianGuoPlayerData?.ItemBuyData ?? new();

        XianGuoPlayerData = data;
        UpdateXianGuoSceneData();
        var giftsBought = data.GiftBuyData.Data;
        foreach (var (id, gift) in m_FruitsFeastGiftInfodics)
            gift.BuyCnt = giftsBought.FirstOrDefault(entry => entry.GiftID == id)?.BuyCnt ?? 0;

        m_stepAwardTimes.Clear();
        foreach (var entry in data.StepAwardData.Data)
            m_stepAwardTimes[entry.Steps] = entry.Time;

        if (m_lastHistorySteps != 0 && ChectStepsCutState(data.HistorySteps, m_lastHistorySteps))
            Events.UpdatePetShow();

        m_lastHistorySteps = data.HistorySteps;
        Events.UpdateFruitsFeastInfo();
    }

    public void UpdateNotifyXianGuoaAchieveData(CSNotifyXianGuoAchieveData data)
    {
        foreach (var (id, info) in m_FruitsFeastAchieveInfodics)
        {
            var pushed = data.AchieveList.LastOrDefault(entry => entry.AchieveID == id);
            info.AchieveEntry = pushed ?? (data.bIsAll == 1 ? new() : info.AchieveEntry);
        }

        Events.UpdateFruitsFeastInfo();
    }

    /// <summary>Marks the box for this number of steps as claimed.</summary>
    public void UpdateStepAward(int steps)
    {
        m_stepAwardTimes[steps] = (uint)TimeUtil.GetServerSeconds();
        Events.UpdateFruitsFeastInfo();
    }

    /// <summary>When the box was claimed; 0 if it wasn't.</summary>
    public uint GetStepAwardEntryTime(int steps) => m_stepAwardTimes.GetValueOrDefault(steps);

    public CSXianGuoPlayerItemBuyEntry? GetXianGuoPlayerItemBuyData(uint itemId) =>
        XianGuoPlayerData?.ItemBuyData.Data.Find(entry => entry.ItemID == itemId);

    /// <summary>How many more of an item the player may buy today.</summary>
    public int CountOnSale(CSXianGuoItemConfigEntry item) => item.DailyMaxBuyCount - (GetXianGuoPlayerItemBuyData(item.ItemID)?.TodayBuyCnt ?? 0);

    /// <summary>Whether the player's score is high enough for the leaderboard.</summary>
    public bool IsUpdateRankScoreData() => XianGuoPlayerData?.HistoryScore >= m_minScore;

    /// <summary>Whether more steps can be bought today.</summary>
    public bool IsCheakTodayCanBuyStep() => XianGuoPlayerData is { } player && player.TodayMaxBuyStepsCount > player.TodayBuyStepsCount;

    /// <summary>Whether the player hasn't opened the feast since its day began.</summary>
    public bool CheckNewDayClickBtn() => TimeUtil.IsNewDay(SaveData.LastClickTime, c_dayBegins);

    /// <summary>Stores the time of the visit, which ends the red dot of the new day.</summary>
    public void SaveOnClickBtnTime()
    {
        SaveData.LastClickTime = TimeUtil.GetServerSeconds();
        SaveData.Save();
        Events.UpdateUIMainPageRed();
    }

    public override void OnRoleLogout()
    {
        XianGuoPlayerData = null;
        m_lastHistorySteps = 0;
        m_nextGid = 1;
        IsLine = false;
        m_stepAwardTimes.Clear();
        m_xianGuoFruitSceneData.Clear();
        CfgClear();
    }

    /// <summary>Whether another guest eats after these steps than after the last ones.</summary>
    private bool ChectStepsCutState(int nowSteps, int lastSteps) =>
        GetNowXianGuoPetShowData(nowSteps) is { } now && GetNowXianGuoPetShowData(lastSteps) is { } last && now.TriggerParam != last.TriggerParam;
}

/// <summary>When the player last opened the fruit feast on this device.</summary>
public sealed class FruitsFeastSaveData : BaseClientData
{
    [SaveKey("FruitsFeast_LastClickTime")] public int LastClickTime;
}
