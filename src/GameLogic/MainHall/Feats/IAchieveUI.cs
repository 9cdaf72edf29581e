namespace Q9Game;

/// <summary>Events of the feats (achievements).</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IAchieveUI
{
    void ShowAchieveUI();

    void OnAchieveChanged();
}
