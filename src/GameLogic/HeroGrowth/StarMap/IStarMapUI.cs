namespace Q9Game;

/// <summary>Tabs in the window of a star map.</summary>
public enum StarMapUITabType
{
    TypeLevel,
    TypeSlot,
}

/// <summary>Tabs in the window of a slot: to inlay a bead, and to feed others to it.</summary>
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
