/*
 * Sets a star's sprite and shows an effect on it, which is made at the first showing and
 * afterwards only switched on and off.
 */
using Engine;

namespace Q9Game;

/// <summary>A star of a row. One of them may shine.</summary>
public sealed class StarItem : UIWindowWidget
{
    private UIEffectGo? m_goEffectCur;

    public void SetSprite(string spriteName, bool nativeSize = false) => UICommonCfg.SetSprite(gameObject.Get<Image>(), spriteName, nativeSize);

    public void ShowCurStarEffect(uint effectId)
    {
        // While an effect exists, another effectId changes nothing; without the child none is
        // made.
        if (m_goEffectCur == null && FindChild("m_tfEffect") is { } root) m_goEffectCur = CreateUIEffect(effectId, root, root.SceneObject.GetOrAdd<UIEffectSortingLayer>());
        m_goEffectCur?.SetActive(true);
    }

    public void HideCurStarEffect() => m_goEffectCur?.SetActive(false);
}
