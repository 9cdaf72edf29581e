/*
 * Shows one reward and plays its flash once. RefreshUI arms the flash through m_isFlying unless
 * the animation is skipped, and PlayArrival, which can be called on many frames after the landing,
 * disarms it at the first call.
 */
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>A reward from a box. Rare ones glow, and arrive with a flash.</summary>
public sealed class ShopOpenBoxUIItem : RewardItemEx
{
    /// <summary>Effects of the flash, by quality.</summary>
    private const uint c_purple = 53, c_orange = 52, c_red = 54, c_gold = 55;

    private Transform m_tfLanding;
    private UIEffectGo? m_flash;
    private bool m_isFlying;

    public void RefreshUI(CSBootyAwardItem reward, bool isAtOnce)
    {
        InitItem(reward);
        SetDefalutCB(reward);
        ShowQualityEffect(true);
        m_flash?.Destroy();
        m_flash = null;
        m_isFlying = !isAtOnce;
    }

    public void PlayArrival()
    {
        if (!m_isFlying)
            return;

        m_isFlying = false;
        var flashes = (uint[])[c_purple, c_orange, c_red, c_gold];
        // One quality above COLOR_ZI gives index 1, so c_orange. Below COLOR_ZI or past the end of
        // the array the result is 0, which means no flash.
        var flash = flashes.ElementAtOrDefault(GetQuality() - ColorQuality.COLOR_ZI);
        if (flash != 0)
            m_flash = CreateUIEffect(flash, m_tfLanding, m_tfLanding.Get<UIEffectSortingLayer>());
    }
}
