using net;

namespace Q9Game;

/// <summary>The tasks and gifts of a day of the carnival, below the chests of all days.</summary>
public sealed class SevenDayHappyPage : FestivalListPage
{
    private const int c_chestLooks = 3;

    [Child] private ChestTrack m_track;
    [Child] private FestivalTabs m_kinds;
    private int m_day;

    protected override int[] Changes => SevenDayHappyUI.DataEvents;

    private static SevenDayHappyDataMgr Data => SevenDayHappyDataMgr.Instance;

    public override void OnPageShowed(int oldShowType, int newShowType)
    {
        m_day = newShowType;
        Turn();
    }

    protected override void RefreshUI()
    {
        m_track.ShowChests(Data.TaskCompleteCnt, [.. Data.TaskCntAwards.Select(ChestOf)]);
        m_kinds.ShowTabs([.. Data.GetTasksOfDay(m_day).Select(static task => (task.TaskID, task.TaskTitle, Data.CheckTaskHasRed(task)))], Turn);
        var subTasks = Data.GetSubTasks(m_kinds.Chosen).ToLookup(SevenDayHappyDataMgr.IsGift);
        List.ShowTasks(subTasks[false].Select(TaskOf));
        List.ShowPacks(subTasks[true].Select(PackOf));
    }

    private void Turn()
    {
        RefreshUI();
        List.ScrollTo(0);
    }

    private static TrackChest ChestOf(CSCarnivalTaskCntAwardEntry chest, int index) => new(
        chest.TaskCnt, chest.BootyList, Data.TaskCntAwardIsTaked((uint)chest.TaskCnt), $"shop_chest_{1 + (index * c_chestLooks / Data.TaskCntAwards.Length)}",
        () => WelfareNetMgr.Instance.ReqDrawnCarnivalTaskCntAward(chest.TaskCnt));

    private static FestivalTask TaskOf(CSCarnivalSubTaskCfgEntry sub)
    {
        var state = Data.GetTaskDataEntry(sub.TaskID, sub.TaskSubID);
        return new(sub.TaskDesc, state?.Progress ?? 0, sub.MaxProgress, sub.TaskBootyList, state is { HaveDrawn: not 0 },
            () => WelfareNetMgr.Instance.ReqDrawnCarnivalTaskAward(sub.TaskID, sub.TaskSubID))
        {
            IsDone = state is { CompleteTime: not 0 },
        };
    }

    private static FestivalPack PackOf(CSCarnivalSubTaskCfgEntry sub) => new(
        sub.TaskDesc, sub.GiftBootyList, sub.LimitCnt - Data.GetGiftBuyNum(sub.GiftID), sub.LimitCnt, Cost.Money(sub.MoneyType, sub.SalePrice),
        () => WelfareNetMgr.Instance.ReqBuyCarnivalGift(sub.TaskID, sub.TaskSubID, (int)sub.GiftID))
    {
        Tag = sub.OriPrice > sub.SalePrice ? G.R(TextDefine.ID_LABEL_SEVEN_DAY_GIFT_ITEM_OLD_TEXT, sub.OriPrice) : "",
    };
}
