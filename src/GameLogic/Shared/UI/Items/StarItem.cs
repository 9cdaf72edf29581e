using Engine;

namespace Q9Game;

/// <summary>A star of a <see cref="FashionStarNode"/>.</summary>
public sealed class StarItem : UIWindowWidget
{
    public void SetSprite(string spriteName, bool nativeSize = false) => UICommonCfg.SetSprite(gameObject.Get<Image>(), spriteName, nativeSize);
}
