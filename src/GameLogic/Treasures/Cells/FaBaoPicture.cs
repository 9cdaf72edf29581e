using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Shows a treasure on a disc in the colour of its quality, with its aura. Template element: <c>TreasurePicture</c>.</summary>
public sealed class FaBaoPicture : UIWindowWidget
{
    /// <summary>Colours of the disc by quality, from purple on. Others are white.</summary>
    private static readonly string[] s_discColours = ["d9c4f0", "fbdf96", "f5b0a0", "b4ecdc"];

    private Image m_imgDisc, m_imgTreasure;
    [Child] private EffectSpot m_aura;

    /// <param name="cfg">Null leaves the disc empty.</param>
    public void Init(FaBaoNewBaseConfig? cfg, bool isLocked = false, bool hasAura = true)
    {
        m_imgTreasure.SceneObject.SetActive(cfg is not null);
        UICommonCfg.SetSprite(m_imgTreasure, cfg?.Icon);
        UISpriteHelper.Instance.SetGray(m_imgTreasure, isLocked);
        UISpriteHelper.Instance.SetGray(m_imgDisc, isLocked);
        m_imgTreasure.Rect.LocalScale = new(FaBaoNewConfigMgr.Instance.FaBaoIconScale);
        var colour = (int)(cfg?.Quality ?? 0) - (int)ColorQuality.COLOR_ZI;
        m_imgDisc.Color = UICommonCfg.ParseColor(s_discColours.ElementAtOrDefault(colour) ?? "ffffff");
        m_aura.Play(isLocked || !hasAura ? 0 : cfg?.EffectID ?? 0);
    }
}
