namespace Q9Game;

/// <summary>Event of the ladder of ranks that are taken in battle. Nothing raises it.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IXianYuanMainUI
{
    void UpdateXianYuanData();
}
