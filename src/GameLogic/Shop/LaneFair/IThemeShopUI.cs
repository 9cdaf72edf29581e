namespace Q9Game;

/// <summary>Event of the shop of the season.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IThemeShopUI
{
    void UpdateThemeShopData();
}
