using Engine;

namespace Q9Game;

/// <summary>A tab with a picture over its name.</summary>
public sealed class CompanionTab : SwitchTabItem
{
    private Image m_imgTab;

    public override void SetTabImage(string selectIcon, string notSelectIcon) => UICommonCfg.SetSprite(m_imgTab, selectIcon);
}
