namespace Q9Game;

public enum StarMapUITabType
{
    TypeLevel,
    TypeSlot,
}

public enum StarMapEmbedUITabType
{
    Embed,
    Devour,
}

/// <summary>Events of star maps: opening their windows, and changes of their data.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IStarMapUI
{
    void ShowStarMapSelectUI();

    void StarMapDataChange();

    void ShowStarMapUI(StarMapUITabType tabType, int starMapId);

    void ShowStarMapEmbedUI(StarMapEmbedUITabType tabType, int starMapId, int slot);

    void ShowStarMapBeadXiLianUI(int beadGid);
}
