using Engine;

namespace Q9Game;

/// <summary>A growth system's whole screen, on a <c>TabbedHall</c> of the template.</summary>
public abstract class TabbedHallUI : UIWindow
{
    private const int c_goldAndDiamond = 24;

    private RectTransform m_rectContainer, m_rectPageRoot, m_tfTabNode, m_tfTopInfo;
    private Button m_btnClose;

    public override bool IsFullScreen => true;

    protected SwitchPageMgr Pages { get; private set; } = null!;

    protected override void BindMemberProperty()
    {
        m_btnClose.Clicked.Add(Close);
        m_rectContainer.OffsetMax = new(0, -UISys.TopOffset);
        CreateWidgetByType<CurrencyDisplayBlock>(m_tfTopInfo).SetShowType(c_goldAndDiamond);
        Pages = new(m_tfTabNode, m_rectPageRoot, this);
    }

    protected void BindPage<T>(int id, TextDefine name, string icon) where T : ChildPageBase, new()
    {
        Pages.BindChildPage<T>(id, name);
        Pages.BindChildIcon(id, $"{icon}_xz", icon);
    }

    /// <summary>Makes the tabs that are still missing, and turns to a page.</summary>
    protected void ShowTabs(int id)
    {
        Pages.CreatTabByType<CommonFullUITabItem>(id, setSizeDelta: false);
        Pages.SetTabImageInCache();
    }
}
