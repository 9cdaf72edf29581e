/*
 * Declares one UI event, which signals listeners without passing them data.
 */
namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface IThemeShopUI
{
    void UpdateThemeShopData();
}
