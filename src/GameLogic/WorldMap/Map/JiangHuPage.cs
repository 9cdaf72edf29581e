/*
 * Builds the world map from its configuration and scrolls it against the hero's movement.
 * OnCenterOn enters or leaves the map through JiangHuSys; LoadMap, called from there and on the
 * OnLoadMap event, creates the layers and then puts the actors and fireworks on the floor.
 * OnUpdate turns the hero's position into one offset for all layers. m_loadMapId and m_offset hold
 * what was last built and scrolled, so that unchanged maps and positions cost no work.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Page of the home screen with the world map, which scrolls with the hero.</summary>
public sealed class JiangHuPage : HomeChildPage
{
    private static readonly Type[] s_buttons = [typeof(MainLvPageZaiXianQiQianBtn)];

    private readonly List<JiangHuMapUI> m_mapUI = [];
    [Child] private JiangHuTouchMove m_touchView;
    [Child] private JiangHuActorListWidget m_actorList;
    [Child] private JiangHuChatStrip m_chat;
    [Child("overlay")] private Canvas m_controls;
    [Child("m_touchView/TouchMove/TouchBG")] private Canvas m_stick;
    private RectTransform m_tfMap;
    private Transform m_tfTopRight, m_tfAnswer, m_tfTask;
    private SceneObject m_itemComBtn;
    private JiangHuMapUI? m_floor, m_front;
    private JiangHuMapActorPage? m_actorPage;
    private JiangHuMapFireworkPage? m_fireworkPage;
    private uint m_loadMapId;
    /// <summary>
    /// NaN equals no number, so the first comparison in OnUpdate fails and new layers are placed
    /// even at offset 0.
    /// </summary>
    private float m_offset = float.NaN;

    private static JiangHuSys Map => JiangHuSys.Instance;

    /// <summary>
    /// Enters or leaves the world map. Parts with their own sorting order are hidden when the page is left, because they would lie over the next one.
    /// </summary>
    public override void OnCenterOn(bool isSelf)
    {
        if (isSelf)
            Map.EnterJiangHuMapUI();
        else
            Map.ExitJiangHuMapUI();

        // Follows the entry, which loads the map data that this reads. The direct call is needed
        // because entering raises no OnLoadMap while the hero is still on the server's map.
        LoadMap();
        m_touchView.Show(isSelf);
        m_actorPage?.Show(isSelf);
        m_front?.Show(isSelf);
        GameEvent.Get<IJiangHuUI>().SetActorWidgetShow(isSelf);
        m_actorList.Show(false);
        if (isSelf)
            m_chat.UpdateChat(toEnd: true);
    }

    protected override void BindMemberProperty()
    {
        CreateWidget<JiangHuButtonStrip>("overlay/m_buttons");
        // At this point only the controls and the stick exist to be sorted; LoadMap calls it again
        // for the floor and the front.
        OnSortingOrderChg();
        // Looks up the actor page at the time of the tap, because LoadMap replaces it with each
        // new map.
        m_touchView.Tapped = pixel => m_actorPage?.OnClickActors(pixel);
        m_actorList.Show(false);
        MainLevelPageBtnBase.CreateAll(this, s_buttons, m_tfTopRight, m_itemComBtn);
        CreateWidgetByType<JiangHuAnswerBtn>(m_tfAnswer);
        CreateWidgetByType<JiangHuNavigationWidget>(m_tfTask);
    }

    protected override void RegisterEvent()
    {
        AddUIEvent(IJiangHuUI_Event.OnLoadMap, LoadMap);
        WatchUIEvents(AddFireworks, IFuncOpenLogic_Event.OnFuncOpenDataChange);
        AddUIEvent<List<JiangHuActor>>(IJiangHuUI_Event.ShowActorList, m_actorList.ShowActorNameCardList);
    }

    protected override void OnUpdate()
    {
        if (Map.JiangHuActorMgr.GetHostActor() is not { } host)
            return;

        // Half the width by which the floor exceeds the view: 2000 against 1200 gives 400. A hero
        // at 300 then shifts the layers by -300, one at 700 only by -400, so the floor's edge
        // doesn't come into view. A floor narrower than the view gives 0, because Math.Clamp
        // throws if the lower bound exceeds the upper.
        var range = MathF.Max(0, (Map.JiangHuDataMgr.FloorSize.X - m_tfMap.Rect.Width) / 2);
        var offset = Math.Clamp(-host.GetRelativeLocalUIPos().X, -range, range);
        if (offset == m_offset)
            return;

        m_offset = offset;
        foreach (var layer in m_mapUI)
            layer.Scroll(offset, range);
    }

    protected override void OnSortingOrderChg()
    {
        var order = OwnerWindow?.SortingOrder ?? 0;
        m_floor?.gameObject.GetOrAdd<SortingGroup>().SortingOrder = order + JiangHuMapOrder.Floor;
        m_front?.gameObject.GetOrAdd<Canvas>().SortingOrder = order + JiangHuMapOrder.Front;
        m_controls.SortingOrder = order + JiangHuMapOrder.Controls;
        m_stick.SortingOrder = order + JiangHuMapOrder.Stick;
    }

    /// <summary>
    /// Covers a page that is destroyed while it is current. If the map has been left already, the
    /// call does nothing.
    /// </summary>
    protected override void OnDestroy() => Map.ExitJiangHuMapUI();

    private static uint GetLayerNumber(JiangHuFuncID id) => (uint)JiangHuConfigMgr.Instance.GetFloatParam(id);

    private void LoadMap()
    {
        var data = Map.JiangHuDataMgr;
        var cfg = Map.JiangHuDataMgr.GetMapConfig();
        // The same map keeps its layers, so coming back to the page doesn't rebuild them.
        if (cfg.MapID == m_loadMapId)
            return;

        m_mapUI.ForEach(static layer => layer.Destroy());
        m_mapUI.Clear();
        m_loadMapId = cfg.MapID;
        // These fields belong to the destroyed layers. AddFireworks, for one, would take an old
        // firework page for the current one and add none to the new floor.
        m_offset = float.NaN;
        m_floor = null;
        m_front = null;
        m_actorPage = null;
        m_fireworkPage = null;
        for (var number = 1u; number <= cfg.LayerNum; number++)
        {
            var layer = CreateWidgetByType<JiangHuMapUI>(m_tfMap);
            m_mapUI.Add(layer);
            if (number == GetLayerNumber(JiangHuFuncID.FLOORLAYER))
                m_floor = layer;

            if (number == GetLayerNumber(JiangHuFuncID.FRONTLAYER))
                m_front = layer;

            // A configured speed wins. Without one, the floor and the front move with the hero and
            // other layers stand still, so m_floor and m_front must be set before this.
            layer.UpdateData(data.GetLayerInfos(number), number, data.GetLayerSpeed(number) ?? (layer == m_floor || layer == m_front ? 1 : 0));
        }

        // A nested canvas ignores its own sorting order unless it overrides sorting, so the order
        // set by the next call depends on this.
        m_front?.gameObject.GetOrAdd<Canvas>().OverrideSorting = true;
        OnSortingOrderChg();
        if (m_floor is null)
            return;

        // A child of the floor, so the actors scroll with it. Being created after the floor's
        // scenery, it comes later among the siblings.
        m_actorPage = m_floor.CreateWidgetByType<JiangHuMapActorPage>(m_floor.transform);
        m_actorPage.transform.AnchoredPosition = new(cfg.FloorOffSetX, cfg.FloorOffSetY);
        AddFireworks();
    }

    /// <summary>Adds the layer of the fireworks once the player has unlocked firing or making them.</summary>
    private void AddFireworks()
    {
        var gate = FuncOpenMgr.Instance;
        // Runs after each map load and each change of the unlocked functions, so it must add one
        // page at most, and only once the floor has its actor page.
        if (m_fireworkPage is not null || m_floor is null || m_actorPage is null)
            return;

        if (!gate.CheckFuncOpen(FuncType.FUNC_TYPE_FIREWORKS_BUTTON) && !gate.CheckFuncOpen(FuncType.FUNC_TYPE_FIREWORKS_GUAN_XING_TAI))
            return;

        m_fireworkPage = m_floor.CreateWidgetByType<JiangHuMapFireworkPage>(m_floor.transform);
        // Gives both pages the same origin on the floor.
        m_fireworkPage.transform.AnchoredPosition = m_actorPage.transform.AnchoredPosition;
    }
}
