namespace Q9Game;

/// <summary>The tasks that the player finds in the JiangHu.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IJiangHuTaskUI
{
    void ShowJiangHuTaskGetUI(uint taskID);

    void ShowJiangHuTaskFinishUI(uint taskID);

    void ShowJiangHuTaskTalkUI(uint taskID);

    void ShowJiangHuTaskCommitThingUI(uint taskID);

    void OnGetTaskReward(uint taskID);

    void OnCompleteTask(uint taskID);

    void OnUpdateTask();

    void CloseTaskUI();
}
