namespace Q9Game;

/// <summary>Events of the welfare centre.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IFuLiZhongXinUI
{
    void ShowFuLiZhongXinUI();

    void UpdateFuLiZhongXinData();
}
