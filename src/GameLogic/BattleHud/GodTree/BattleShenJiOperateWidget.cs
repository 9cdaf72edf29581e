using System.Numerics;
using Engine;
using MapItemBedEntity = BattleCore.MapItemBedEntity;

namespace Q9Game;

/// <summary>Ring of actions around a building site. The first tap on an action describes it, the second executes it.</summary>
public sealed class BattleShenJiOperateWidget : UIWindowWidget
{
    /// <summary>Radius of the ring in units of the canvas.</summary>
    private const float c_radius = 136;

    /// <summary>Scale of the ring around a machine, which has only two actions.</summary>
    private const float c_smallRing = 0.78f;

    /// <summary>Distance from the description to the lower edge of the screen, or to the ring below it.</summary>
    private const float c_descriptionGap = 24;

    private readonly List<BattleShenJiInfoItem> m_items = [];
    [Child] private ShenJiFigure m_preview;
    private Button m_btnReset;
    private RectTransform m_rectRing, m_rectPaper, m_tfOrders, m_rectTaDesc;
    private SceneObject m_itemTa;
    private ZorText m_textTips, m_textTaName, m_textDesc;
    private LevelItemVisual? m_bed;
    private ShenJiOrder[] m_orders = [];
    private ShenJiOrder? m_selected;
    private long m_ore;

    public bool IsRingOpen => m_bed is not null;

    private ShenJiInfoVisual? Marks => m_bed?.ShowVisual as ShenJiInfoVisual;

    public void BeginBuilding()
    {
        m_btnReset.SceneObject.SetActive(true);
        m_textTips.Text = "";
        GodTreeDataMgr.Instance.SetBuildState(true);
    }

    public void ResetUI()
    {
        Marks?.ShowAttackRange(false);
        m_bed = null;
        m_selected = null;
        m_orders = [];
        m_btnReset.SceneObject.SetActive(false);
        m_rectRing.SceneObject.SetActive(false);
        m_rectTaDesc.SceneObject.SetActive(false);
        GodTreeDataMgr.Instance.SetBuildState(false);
    }

    protected override void BindMemberProperty() => m_btnReset.SceneObject.Add<GroundTapListener>().Tapped = point =>
    {
        if (m_bed is not null || !GodTreeDataMgr.Instance.OnClickScreenHandel(point.X, point.Z))
            ResetUI();
    };

    protected override void RegisterEvent()
    {
        AddUIEvent<LevelItemVisual>(IGodTreeUI_Event.ShowBattleShenJiOperateWidget, ShowCreateShenJiInfoWidget);
        AddUIEvent<long>(IBattleUI_Event.RefreshCollectKuangShiNum, ore =>
        {
            m_ore = ore;
            RefreshOrders();
        });
    }

    /// <summary>Closes the ring when a teammate has built on the site meanwhile.</summary>
    protected override void OnUpdate()
    {
        if (m_bed is not null && GodTreeDataMgr.RefuseIfTaken(m_bed))
            ResetUI();
    }

    private void ShowCreateShenJiInfoWidget(LevelItemVisual bed)
    {
        m_bed = bed;
        m_orders = [.. ShenJiOrders.CreateOrders((MapItemBedEntity)bed.Entity, bed.Position)];
        var isBuiltOn = ((MapItemBedEntity)bed.Entity).HaveChild;
        m_textTips.Text = G.R(isBuiltOn ? TextDefine.ID_TIPS_GODTREE_TAP_TO_RAISE : TextDefine.ID_TIPS_GODTREE_TAP_TO_LOOK);
        if (isBuiltOn)
            ShowRange(m_orders[0].Range);

        m_rectRing.SceneObject.SetActive(true);
        m_rectRing.Position = UISys.ConvertToUISpace(bed.Position);
        ShowModel(isBuiltOn ? m_orders[0].ModelId : 0);
        AdjustIconNum(m_items, m_orders.Length, m_tfOrders, m_itemTa);

        var size = isBuiltOn ? c_smallRing : 1;
        m_rectPaper.LocalScale = new(size);
        PlaceDescription(m_rectPaper.Height * size / 2);

        // The two actions for a machine are to its left and right. Above it, the label of one would touch it.
        var start = isBuiltOn ? MathF.PI / 2 : MathF.PI;
        foreach (var (i, order) in m_orders.Index())
        {
            var (sin, cos) = MathF.SinCos(start + (MathF.Tau * i / m_orders.Length));
            m_items[i].transform.AnchoredPosition = new Vector2(-sin, cos) * c_radius * size;
            m_items[i].BindClickEvent(_ => OnClickItem(order));
        }

        RefreshOrders();
        GodTreeDataMgr.Instance.ShowBuildMarks(false);
    }

    /// <summary>Places the description at the lower edge of the screen, or above a ring that reaches down to it.</summary>
    private void PlaceDescription(float ringRadius)
    {
        var ringCenter = (transform.Height / 2) + m_rectRing.AnchoredPosition.Y + m_rectPaper.AnchoredPosition.Y;
        var hasRoomBelow = ringCenter - ringRadius > c_descriptionGap + m_rectTaDesc.Height;
        m_rectTaDesc.AnchoredPosition = new(0, c_descriptionGap + (hasRoomBelow ? 0 : ringCenter + ringRadius));
    }

    private void RefreshOrders()
    {
        for (var i = 0; i < m_orders.Length; i++)
            m_items[i].RefreshUI(m_orders[i], m_ore, m_orders[i] == m_selected);
    }

    private void OnClickItem(ShenJiOrder order)
    {
        if (order.IsAtMaximum)
            return;

        if (order != m_selected)
        {
            m_selected = order;
            Preview(order);
        }
        else if ((order.DisabledReason ?? (m_ore < order.Cost ? G.R(TextDefine.ID_TIPS_GODTREE_NOT_ENOUGH_ORE) : null)) is { } why)
        {
            UISys.Mgr.ShowTipMsg(why);
        }
        else
        {
            order.Send();
            ResetUI();
        }
    }

    private void Preview(ShenJiOrder order)
    {
        m_rectTaDesc.SceneObject.SetActive(!order.IsRemoval);
        m_textTaName.Text = order.Name;
        m_textDesc.Text = order.Desc;
        ShowModel(order.ModelId);
        ShowRange(order.Range);
        RefreshOrders();
    }

    private void ShowModel(uint model)
    {
        m_preview.Show(model != 0);
        if (model != 0)
            m_preview.ShowModel(model);
    }

    private void ShowRange(float range)
    {
        Marks?.SetAttackRangeVal(range);
        Marks?.ShowAttackRange(true);
    }
}
