namespace Q9Game;

/// <summary>Events of loading and leaving a scene. Nothing raises them.</summary>
[DEventInterface(DEventGroup.GroupLogic)]
public interface ISceneLogic
{
    void OnSceneLoaded(uint levelId, int subSceneIndex, uint sceneConfigId);

    void OnSceneLeave(uint levelId, int sceneIndex);
}
