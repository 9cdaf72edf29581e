namespace Q9Game;

[DEventInterface(DEventGroup.GroupLogic)]
public interface ISceneLogic
{
    void OnSceneLoaded(uint levelId, int subSceneIndex, uint sceneConfigId);

    void OnSceneLeave(uint levelId, int sceneIndex);
}
