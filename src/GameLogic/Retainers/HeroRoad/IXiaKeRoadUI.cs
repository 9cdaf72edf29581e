namespace Q9Game;

/// <summary>Events of the hero's road.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IXiaKeRoadUI
{
    void OnXiaKeRoadDataChange();

    void OnShowXiaKeRoadUI();
}
