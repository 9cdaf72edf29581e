/*
 * Puts one sprite in each of the tab's two state nodes, so a change of state swaps the icon
 * without setting it again.
 */
using Engine;

namespace Q9Game;

/// <summary>A tab with an icon.</summary>
public sealed class CommonFullUITabItem : SwitchTabItem
{
    [Child("SelectNode/SelectImg")] private Image m_selectImg;
    [Child("NoSelectNode/NoSelectImg")] private Image m_noSelectImg;

    public override void SetTabImage(string selectIcon, string notSelectIcon)
    {
        UICommonCfg.SetSprite(m_selectImg, selectIcon);
        UICommonCfg.SetSprite(m_noSelectImg, notSelectIcon);
    }
}
