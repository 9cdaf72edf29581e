using Engine;
using ResDef;

namespace Q9Game;

/// <summary>A formation's picture. It is grey until the formation is active, then it rotates, and after the awakening it has an effect.</summary>
public sealed class ZhenFaEmblem : UIWindowWidget
{
    private const float c_degreesPerSecond = -6;

    [Child] private EffectSpot m_shine;
    private Image m_imgEmblem;
    private bool m_isActive;

    /// <param name="isAslant">Plays the tilted effect of an awakened formation in place of the flat one.</param>
    public void Init(ZhenFaBaseConfig cfg, bool isAslant = false)
    {
        var info = ZhenFaDataMgr.Instance.GetZhenFaData(cfg.ZhenFaID);
        m_isActive = info is not null;
        UICommonCfg.SetSprite(m_imgEmblem, cfg.Icon);
        UISpriteHelper.Instance.SetGray(m_imgEmblem, !m_isActive);
        m_shine.Play(info?.WakeUp is { WakeUpLevel: > 0 } wakeUp ? (isAslant ? wakeUp.BevelEffectID : wakeUp.HorizontalEffectID) : 0);
    }

    protected override void OnUpdate()
    {
        if (m_isActive)
            m_imgEmblem.Transform.LocalEuler = new(0, 0, GameTime.unscaledTime * c_degreesPerSecond % 360);
    }
}
