namespace Q9Game;

/// <summary>Changes of the endless challenge's data.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IXiangYangUI
{
    /// <summary>Updates the number of tries, the best waves and the red dot of the sweep.</summary>
    void OnNotifyWuJingData();

    void OnNotifyEndlessReRandomSkillSuccess();
}
