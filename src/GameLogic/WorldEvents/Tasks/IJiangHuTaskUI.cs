namespace Q9Game;

/// <summary>Events and windows of the tasks on the world map.</summary>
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
