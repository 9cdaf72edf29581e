using net;

namespace Q9Game;

/// <summary>The tasks and gifts of a day of the carnival, below the chests of all days.</summary>
public sealed class SevenDayHappyPage : GrowthPage
{
    private const int c_chestPictures = 3;

    [Child] private RowList<SevenDayHappyUITaskItem> m_list;
    [Child] private CountBoxRow m_track;
    [Child] private FestivalTabs m_kinds;
    private int m_day;

    protected override int[] Events => SevenDayHappyUI.DataEvents;

    private static SevenDayHappyDataMgr Data => SevenDayHappyDataMgr.Instance;

    public override void OnPageShowed(int oldShowType, int newShowType)
    {
        m_day = newShowType;
        RefreshFromTop();
    }

    protected override void RefreshUI()
    {
        m_track.ShowBoxes($"{G.R(TextDefine.ID_LABEL_CARNIVAL_DONE)}\n{Data.TaskCompleteCnt}", (uint)Data.TaskCompleteCnt,
            [.. Data.TaskCntAwards.Select(ChestOf)]);
        m_kinds.ShowTabs([.. Data.GetTasksOfDay(m_day).Select(static task => (task.TaskID, task.TaskTitle, Data.CheckTaskHasRed(task)))], RefreshFromTop);
        m_list.SetItems(Data.GetSubTasks(m_kinds.Chosen).OrderBy(SevenDayHappyUITaskItem.StateOf), static (row, sub) => row.Init(sub));
    }

    private void RefreshFromTop()
    {
        RefreshUI();
        m_list.ScrollTo(0);
    }

    /// <summary>A chest in the progress bar. A tap on a reached one always sends the claim: if it is claimed already, the server's refusal tells it.</summary>
    private static CountBox ChestOf(CSCarnivalTaskCntAwardEntry chest, int index)
    {
        var isReached = Data.TaskCompleteCnt >= chest.TaskCnt;
        var picture = $"shop_chest_{1 + (index * c_chestPictures / Data.TaskCntAwards.Length)}";
        return new((uint)chest.TaskCnt, picture, chest.BootyList, isReached, Data.TaskCntAwardIsTaked((uint)chest.TaskCnt), Claim)
        {
            Touch = isReached ? Claim : null,
        };

        void Claim() => WelfareNetMgr.Instance.ReqDrawnCarnivalTaskCntAward(chest.TaskCnt);
    }
}
