using Engine;

namespace Q9Game;

/// <summary>A tab with icon and name. Its background shows whether it is selected.</summary>
public sealed class WindowTabItem : SwitchTabItem
{
    [Child("NoSelectNode")] private Image m_imgPlain;
    [Child("SelectNode")] private Image m_imgChosen;
    private Image m_imgIcon;

    public void ShowSkin(string chosen, string plain)
    {
        UICommonCfg.SetSprite(m_imgChosen, chosen);
        UICommonCfg.SetSprite(m_imgPlain, plain);
    }

    public override void SetTabImage(string selectIcon, string notSelectIcon) => UICommonCfg.SetSprite(m_imgIcon, selectIcon);
}
