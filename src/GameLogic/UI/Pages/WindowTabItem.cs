using Engine;

namespace Q9Game;

/// <summary>An activity's picture and name, on a seal while it is chosen.</summary>
public sealed class WindowTabItem : SwitchTabItem
{
    private Image m_imgIcon;

    public override void SetTabImage(string selectIcon, string notSelectIcon) => UICommonCfg.SetSprite(m_imgIcon, selectIcon);
}
