using Engine;

namespace Q9Game;

/// <summary>Tips with an item's details, and optionally a second item beside it to compare.</summary>
public sealed class EquipPropertyTipsUI : UIWindow
{
    /// <summary>Default vertical position of the tips.</summary>
    private const float c_centerY = -400;

    /// <summary>Minimum distance between the tips and the bottom of the screen.</summary>
    private const float c_bottomMargin = 140;

    /// <summary>Width of the tips of a single item.</summary>
    private const float c_width = 480;

    /// <summary>Width of each item's tips while two are compared.</summary>
    private const float c_halfWidth = 366;

    private Button m_btnClose;
    private SceneObject m_itemProperty;
    private EquipPropertyTipsWidget m_curTipsWidget;
    private EquipPropertyTipsWidget? m_otherTipsWidget;

    public override bool AvoidsNotch => true;

    public override UIWindowType GetWindowType() => UIWindowType.WindowTop;

    public override ModalType GetModalType() => ModalType.NoneType;

    public static void Open(GoodsInfo info, ItemTipsOptions options)
    {
        if (options.HasRemain && UISys.Mgr.GetWindow<EquipPropertyTipsUI>() is { IsCreated: true } opened)
            opened.SetOtherInfo(info);
        else
            UISys.Mgr.ShowWindowAsync<EquipPropertyTipsUI>(window => window.Init(info, options));
    }

    public void Init(GoodsInfo info, ItemTipsOptions options)
    {
        m_curTipsWidget.Init(info, options);
        PlaceTips(m_curTipsWidget, 0, options.YOffset != 0 ? options.YOffset : c_centerY, c_width);
        m_otherTipsWidget?.Show(false);
        m_curTipsWidget.SetStyleHeight(0);
        m_btnClose.SceneObject.SetActive(options.HasCloseButton);
    }

    /// <summary>Shows an item to the left, to compare.</summary>
    public void SetOtherInfo(GoodsInfo info, bool needShowBtn = false)
    {
        m_otherTipsWidget ??= CreateWidgetByPrefab<EquipPropertyTipsWidget>(m_itemProperty, m_itemProperty.Transform.Parent);
        m_otherTipsWidget.Show(true);
        m_otherTipsWidget.Init(info, new(IsOtherPlayer: !needShowBtn, HasButtons: needShowBtn));
        m_curTipsWidget.SetOtherGoodInfo(info);
        var y = m_curTipsWidget.transform.AnchoredPosition.Y;
        PlaceTips(m_otherTipsWidget, -c_halfWidth / 2, y, c_halfWidth);
        PlaceTips(m_curTipsWidget, c_halfWidth / 2, y, c_halfWidth);
    }

    protected override void BindMemberProperty() =>
        m_curTipsWidget = CreateWidgetByPrefab<EquipPropertyTipsWidget>(m_itemProperty, m_itemProperty.Transform.Parent);

    protected override void RegisterEvent()
    {
        AddUIEvent(IEquipUI_Event.RefreshEquipTips, () =>
        {
            m_curTipsWidget.Refresh();
            if (m_otherTipsWidget is { Visible: true } other)
                other.Refresh();
        });
        AddUIEvent(IEquipUI_Event.CloseEquipProTipUI, Close);
        AddUIEvent(IShopUI_Event.UseItemSuccessRes, Close);
    }

    /// <summary>Aligns the attributes of two compared pieces, and moves long tips up, so that their buttons stay on the screen.</summary>
    protected override void OnUpdate()
    {
        if (m_otherTipsWidget is { Visible: true } compared)
        {
            var height = Math.Max(m_curTipsWidget.StyleHeight, compared.StyleHeight);
            m_curTipsWidget.SetStyleHeight(height);
            compared.SetStyleHeight(height);
        }

        var tips = m_curTipsWidget.transform;
        var other = m_otherTipsWidget is { Visible: true } ? m_otherTipsWidget.transform : m_curTipsWidget.transform;
        var lowest = Math.Max(tips.Rect.Height, other.Rect.Height) + c_bottomMargin - transform.Rect.Height;
        if (tips.AnchoredPosition.Y >= lowest)
            return;

        tips.AnchoredPosition = tips.AnchoredPosition with { Y = lowest };
        other.AnchoredPosition = other.AnchoredPosition with { Y = lowest };
    }

    private static void PlaceTips(EquipPropertyTipsWidget tips, float x, float y, float width)
    {
        tips.transform.SizeDelta = tips.transform.SizeDelta with { X = width };
        tips.transform.AnchoredPosition = new(x, y);
    }
}
