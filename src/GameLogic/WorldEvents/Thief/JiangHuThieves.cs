/*
 * Draws the thieves held by JiangHuThiefDataMgr and runs the catch. A tap on a widget starts a
 * timed scuffle, and when the timer fires the widget sends its PosID to the server. The response
 * comes back as an event to the group, which finds the widget by the same PosID and starts the
 * flying effect there.
 */
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>The thieves on the world map. When one is caught, an effect flies to the prison's button.</summary>
public sealed class JiangHuThieves : JiangHuNpcGroup<JiangHuUIThiefWidget>
{
    protected override int[] Events => [IJiangHuUI_Event.UpdateThiefData];

    protected override void RegisterEvent()
    {
        base.RegisterEvent();
        AddUIEvent<CSJiangHuThiefStopThiefRes>(IJiangHuUI_Event.CathThiefResult, ShowFlyEffect);
    }

    protected override void Refresh() => ShowMembers(
        JiangHuThiefDataMgr.Instance.ThiefList, static (figure, thief) => figure.Init(thief), static (figure, thief) => figure.PosID == thief.PosID);

    private void ShowFlyEffect(CSJiangHuThiefStopThiefRes res)
    {
        // The widget gives the start of the flight, so without one at this place there is no
        // effect.
        if (res.IsSucc != 1 || Members.Find(thief => thief.PosID == res.PosID) is not { } caught)
            return;

        if (FuncOpenMgr.Instance.GetTransform(FuncType.FUNC_TYPE_JIANGHU_THIEF) is not { } prison)
            return;

        var effect = JiangHuThiefConfigMgr.Instance.GetFloatParam(JiangHuThiefParam.JIANGHU_THIEF_PARAM_CATCH_SUCC_EFFECT);
        TopEffectUIMgr.PlayUIEffectFly((uint)effect, caught.transform.Position, prison.Position, Ease.Linear);
    }
}

/// <summary>A thief on the world map. A tap plays a scuffle, then the server decides whether he is caught.</summary>
public sealed class JiangHuUIThiefWidget : JiangHuUINpc
{
    private const float c_scuffleTime = 1;

    /// <summary>
    /// Set while a scuffle runs. It blocks a second tap and keeps Init from replacing the scuffle's
    /// effect.
    /// </summary>
    private GameTimer? m_timer;
    private uint m_idleEffect;
    private Transform? m_layer, m_floor;
    /// <summary>
    /// X of the place before any scrolling. OnUpdate starts from it each time, so its corrections
    /// don't add up.
    /// </summary>
    private float m_spotX;

    public uint PosID { get; private set; }

    private static JiangHuThiefConfigMgr Configs => JiangHuThiefConfigMgr.Instance;

    public void Init(CSJiangHuThiefEntry thief)
    {
        var spot = Configs.GetJiangHuThiefPosCfgByID(thief.PosID);
        var kind = Configs.GetJiangHuThiefBaseCfgByID(thief.ThiefID);
        var map = JiangHuSys.Instance.JiangHuDataMgr.GetMapConfig();
        Show(spot is not null && kind is not null);
        if (spot is null || kind is null)
            return;

        // Must run before PosID changes. The timer reads PosID when it fires, so a scuffle begun
        // at place 3 would otherwise ask to catch the thief at place 7.
        if (PosID != thief.PosID)
            EndScuffle();

        PosID = thief.PosID;
        m_idleEffect = kind.EffectID;
        m_btn.Rect.SizeDelta = new(kind.ClickWidth, kind.ClickHeight);
        m_layer = FindLayer(spot.BuildingLayer);
        m_floor = FindLayer((uint)JiangHuConfigMgr.Instance.GetFloatParam(JiangHuFuncID.FLOORLAYER));
        UpdateActorPos(m_spotX = spot.PosX - map.FloorOffSetX, spot.PosY - map.FloorOffSetY);
        ShowActor(kind.ModelID, cfg: null);
        SetCallBack(StartScuffle);
        // During a scuffle the new idle effect is only stored, and the timer shows it at the end.
        if (m_timer is null)
            ShowEffect(m_idleEffect);
    }

    /// <summary>Keeps the thief at his place in another layer when the map scrolls. He belongs to the floor, so that he is sorted with its figures.</summary>
    protected override void OnUpdate()
    {
        if (m_layer is null || m_floor is null || m_layer == m_floor)
            return;

        // Cancels the difference in scroll between the layers. With a place at 500, its layer at
        // -30 and the floor at -100, X becomes 570, and -100 + 570 equals -30 + 500.
        UpdateActorPos(m_spotX + m_layer.LocalPosition.X - m_floor.LocalPosition.X, Place.Y);
    }

    /// <summary>
    /// A timer left running would call back into a destroyed widget.
    /// </summary>
    protected override void OnDestroy() => GameTimerMgr.Instance.DestroyTimer(ref m_timer);

    private Transform? FindLayer(uint number)
    {
        // Climbs from the parent towards the root, and the nearest ancestor that has the layer
        // wins.
        for (var above = transform.Parent; above is not null; above = above.Parent)
        {
            if (above.Find($"layer_{number}") is { } layer)
                return layer;
        }

        return null;
    }

    private void StartScuffle()
    {
        if (JiangHuThiefDataMgr.Instance.CheckIsPrisonFull())
        {
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_JIANGHU_THIEF_NOT_ENOUGHNUM_PRISON);
            return;
        }

        if (m_timer is not null)
            return;

        SetMoving(true);
        ShowEffect((uint)Configs.GetFloatParam(JiangHuThiefParam.JIANGHU_THIEF_PARAM_CATCH_EFFECT));
        m_timer = GameTimerMgr.Instance.CreateOnceTimer("JiangHuThiefCatchEff", c_scuffleTime, () =>
        {
            // Clears the timer first, so that the thief can be tapped again without waiting for
            // the response.
            EndScuffle();
            ShowEffect(m_idleEffect);
            JiangHuThiefNetMgr.Instance.JiangHuCatchThiefReq(PosID);
        });
    }

    private void EndScuffle()
    {
        GameTimerMgr.Instance.DestroyTimer(ref m_timer);
        SetMoving(false);
    }
}
