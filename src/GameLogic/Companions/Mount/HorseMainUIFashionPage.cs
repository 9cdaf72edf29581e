using ResDef;

namespace Q9Game;

/// <summary>Page with the mount's outfits. Once one is unlocked, worn or upgraded, the stage shows again what the mount wears.</summary>
public sealed class HorseMainUIFashionPage() : LooksPage(FashionType.HorseFashionType)
{
    protected override void RegisterEvent()
    {
        base.RegisterEvent();
        AddUIEvent(IFashionUI_Event.UpdateFashionData, () => TryOn(0));
    }
}
