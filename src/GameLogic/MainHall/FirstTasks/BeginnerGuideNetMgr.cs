/*
 * Hands the server's task list and progress to BeginnerGuideDataMgr, and sends the two requests of
 * these tasks: to claim a reward and to mark a task as seen. Data is changed before an event is
 * raised, because the listeners read it from the data manager at once.
 */
using net;

namespace Q9Game;

/// <summary>Handles the messages of the beginner's tasks.</summary>
public sealed class BeginnerGuideNetMgr : DataCenterModule<BeginnerGuideNetMgr>
{
    private static BeginnerGuideDataMgr Data => BeginnerGuideDataMgr.Instance;

    public override void Init()
    {
        // The data manager keeps the objects it receives, hence the copies.
        GameClient.Instance.ListenWithCopy<CSNotifyNewGuidTaskCfg>(Data.UpdateNewGuideTaskCfg);
        GameClient.Instance.ListenWithCopy<CSNotifyNewGuidTaskData>(Data.UpdateNewGuideTaskData);
    }

    public void NewGuideTaskRewardReq(int taskId)
    {
        GameClient.Instance.SendRequest<CSRecvNewGuideTaskAwardReq, CSRecvNewGuideTaskAwardRes>(req => req.TaskID = taskId, static res =>
        {
            if (res.IsLast != 0)
            {
                // Cleared before the event, so that the home screen's panel finds no task and
                // hides, while GuideTaskUI closes.
                Data.ClearTaskData();
                GameEvent.Get<IGuideTaskUI>().HideGuideTaskBtn(true);
            }

            GameClient.ShowRewards(res.BootyAwardList);
        });
    }

    /// <summary>Marks the task as seen, which removes its red dot. Also when the server refuses.</summary>
    public void NewGuideTaskClickReq()
    {
        GameClient.Instance.SendRequest<CSClickNewGuideTaskReq, CSClickNewGuideTaskRes>(
            static req => req.Reserve = 1, static _ => MarkClicked(), onRefused: ShowRefusal);

        static void ShowRefusal(ProtoResult refusal)
        {
            UISys.Mgr.ShowTipMsg(refusal);
            MarkClicked();
        }

        static void MarkClicked()
        {
            Data.Clicked = true;
            GameEvent.Get<IGuideTaskUI>().RefreshRed();
        }
    }
}
