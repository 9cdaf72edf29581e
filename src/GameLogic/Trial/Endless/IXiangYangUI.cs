namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface IXiangYangUI
{
    /// <summary>The tries, the best waves or the sweep's dot have changed.</summary>
    void OnNotifyWuJingData();

    void OnNotifyEndlessReRandomSkillSuccess();
}
