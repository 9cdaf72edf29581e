/*
 * Draws a formation's icon by its state in ZhenFaDataMgr: Init sets the grey and the effect, and
 * OnUpdate turns the icon while it is active.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>A formation's picture: grey until it is active, then turning, and shining once it is awakened.</summary>
public sealed class ZhenFaEmblem : UIWindowWidget
{
    /// <summary>
    /// A full turn takes 60 seconds; after 15 the angle is -90.
    /// </summary>
    private const float c_degreesASecond = -6;

    private UIEffectGo? m_effectGo;
    private Image m_imgEmblem;
    private RectTransform m_tfShine;
    private uint m_effectId;
    private bool m_isActive;

    public void Init(ZhenFaBaseConfig cfg, bool isLarge = true)
    {
        var info = ZhenFaDataMgr.Instance.GetZhenFaData(cfg.ZhenFaID);
        m_isActive = info is not null;
        UICommonCfg.SetSprite(m_imgEmblem, cfg.Icon);
        UISpriteHelper.Instance.SetGray(m_imgEmblem, !m_isActive);
        // The id is 0, for no effect, unless the formation is held and its WakeUpLevel is above 0.
        var effectId = info?.WakeUp is { WakeUpLevel: > 0 } wakeUp ? (isLarge ? wakeUp.HorizontalEffectID : wakeUp.BevelEffectID) : 0;
        // The same effect is left running, so that a repeated Init doesn't restart it.
        if (effectId == m_effectId) return;
        DestroyUIEffect(m_effectGo);
        (m_effectId, m_effectGo) = (effectId, effectId == 0 ? null : CreateUIEffect(effectId, m_tfShine, m_tfShine.Get<UIEffectSortingLayer>()));
        m_effectGo?.CheckClipEffect();
    }

    protected override void OnUpdate()
    {
        // Unscaled time keeps the icon turning at the same speed whatever the game's time scale.
        if (m_isActive) m_imgEmblem.Transform.LocalEuler = new(0, 0, GameTime.unscaledTime * c_degreesASecond % 360);
    }
}
