using Engine;

namespace Q9Game;

/// <summary>Tells about an item, and perhaps about another one beside it.</summary>
public sealed class EquipPropertyTipsUI : UIWindow
{
    /// <summary>Where the tips stand unless they are told another height, and how far apart two of them are.</summary>
    private const float c_centerY = -400, c_distance = -365;

    private Button m_btnClose;
    private SceneObject m_itemProperty;
    private EquipPropertyTipsWidget m_curTipsWidget;
    private EquipPropertyTipsWidget? m_otherTipsWidget;

    public override UIWindowType GetWindowType() => UIWindowType.WindowTop;

    public override ModalType GetModalType() => ModalType.NoneType;

    public void Init(GoodsInfo info, ItemTipsLook look)
    {
        m_curTipsWidget.Init(info, look);
        m_curTipsWidget.transform.AnchoredPosition = new(0, look.YOffset != 0 ? look.YOffset : c_centerY);
        m_otherTipsWidget?.Show(false);
        m_btnClose.SceneObject.SetActive(look.HasCloseButton);
    }

    /// <summary>Shows an item to the left, to compare.</summary>
    public void SetOtherInfo(GoodsInfo info)
    {
        m_otherTipsWidget ??= CreateWidgetByPrefab<EquipPropertyTipsWidget>(m_itemProperty, m_itemProperty.Transform.Parent);
        m_otherTipsWidget.Show(true);
        m_otherTipsWidget.Init(info, new(IsOtherPlayer: true));
        m_otherTipsWidget.transform.AnchoredPosition = new(c_distance, m_curTipsWidget.transform.AnchoredPosition.Y);
    }

    protected override void BindMemberProperty()
    {
        m_btnClose.Clicked.Add(Close);
        m_curTipsWidget = CreateWidgetByPrefab<EquipPropertyTipsWidget>(m_itemProperty, m_itemProperty.Transform.Parent);
    }

    protected override void RegisterEvent() => AddUIEvent(IEquipUI_Event.RefreshEquipTips, () => m_curTipsWidget.Refresh());
}
