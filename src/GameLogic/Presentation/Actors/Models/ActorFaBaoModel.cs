/*
 * Shows a player's magic treasures in turn on a single loaded model. OnShow collects the treasures
 * that qualify, hangs the model on its dummy point and shows the first choice at once; a loop
 * timer then calls ChangeFaBaoModel for the next. Timer and effect belong to the running show and
 * are released together by StopShow, which must run before the list is refilled or the model is
 * given up.
 */
using System.Numerics;
using BattleCore;
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>The magic treasures that float beside a player: one at a time, each for a while.</summary>
public sealed class ActorFaBaoModel : ActorModelInterface
{
    private const string c_flow = "fb_flow";
    /// <summary>Lowest quality of the treasures that are shown.</summary>
    private const int c_minQuality = (int)ColorQuality.COLOR_HONG;

    /// <summary>Place beside the body: distance to the side, and share of the body's height. Windows show it closer.</summary>
    private const float c_side = 1.1f, c_height = 1.1f, c_sideInUI = 0.65f, c_heightInUI = 0.85f;

    /// <summary>Shift towards the body in a battle.</summary>
    private const float c_battleShift = -0.3f;

    private readonly List<FaBaoNewBaseConfig> m_faBaoBaseCfgList = [];
    private GameTimer? m_timer;
    private UIEffectGo? m_effectGo;
    /// <summary>
    /// Starts at -1 so that the first step gives 0. It isn't reset between shows, so a repeated
    /// show goes on with the next treasure.
    /// </summary>
    private int m_index = -1;

    public override void SetModelVisibleByType(bool visible, ModelType modelType)
    {
        if (modelType == m_modelType)
            ModelGo?.SetActive(visible);
    }

    public override void SetEffectActive(bool isActive) => m_effectGo?.SetActive(isActive);

    public override void OnModelDestroy(ModelType modelType)
    {
        if (modelType is ModelType.FaBaoModelType or ModelType.MainModelType)
            DetachModel();
    }

    protected override string GetModelResPath() => "Model/FaBao/FaBaoModel";

    protected override Quaternion GetModelLocalRotation() => UprightRotation;

    protected override void OnShow(bool show)
    {
        if (!show || BodyGo is null || m_trans is not { } trans)
            return;

        if (m_ownActor.Display.ActorDummy.GetDummyPoint(DummyPoint.DM_ACTOR_S_ROOT_FABAO) is not { } root)
            return;

        StopShow();
        m_faBaoBaseCfgList.Clear();
        foreach (var id in m_displayInfo.GetFaBaoIdList())
        {
            // Unknown ids, treasures without an icon and those of too low quality are left out.
            if (FaBaoNewConfigMgr.Instance.GetFaBaoBaseConfig(id) is { Icon.Length: > 0, Quality: >= c_minQuality } config)
                m_faBaoBaseCfgList.Add(config);
        }

        if (m_faBaoBaseCfgList.Count == 0)
        {
            // Show has already activated the object, so with nothing to display it must be
            // deactivated again.
            DetachModel();
            return;
        }

        trans.SetParent(root, false);
        trans.LocalScale = Vector3.One;
        trans.LocalPosition = new(BattleSys.Instance.IsInBattle() ? c_battleShift : 0, 0, 0);
        ChangeFaBaoModel();
        var interval = FaBaoNewConfigMgr.Instance.GetFaBaoFuncParam((uint)FABAONEW_FUNC_VAL_DEF.FABAONEW_FUNC_FAO_BAO_SHOW_TIME);
        // A single treasure, or an interval of 0, needs no timer: the one set above simply stays.
        if (m_faBaoBaseCfgList.Count > 1 && interval > 0)
            GameTimerMgr.Instance.CreateLoopTimer(ref m_timer, "DoShowActorFaBaoModel", interval, ChangeFaBaoModel);
    }

    /// <summary>
    /// DestroyModel has already cleared the model by now, so DetachModel would return early; timer
    /// and effect are therefore released directly.
    /// </summary>
    protected override void OnDestroy() => StopShow();

    private void ChangeFaBaoModel()
    {
        if (m_trans is not { } trans)
            return;

        // The list must not be empty here, which OnShow ensures. The remainder also copes with a
        // list that has become shorter: after index 4, a list of 3 continues with (4 + 1) % 3 = 2.
        m_index = (m_index + 1) % m_faBaoBaseCfgList.Count;
        var config = m_faBaoBaseCfgList[m_index];
        PlaceRoot(config);
        UISpriteHelper.Instance.SetSprite(trans.Find("root/animation/item")?.Get<SpriteRenderer>(), config.Icon);

        // Before its first activation the animator has no layers yet; it then starts with this state by itself.
        if (trans.Find("root/animation")?.Get<Animator>() is { LayerCount: > 0 } animator)
            animator.Play(c_flow);

        // The old effect goes first, as the field holds only one and would lose it.
        m_effectGo?.Destroy();
        m_effectGo = trans.Find("root/animation/effect") is { } node ? ActorHelper.CreateFaBaoEffect(node.SceneObject, config.FaBaoID) : null;
    }

    private void PlaceRoot(FaBaoNewBaseConfig config)
    {
        if (m_trans!.Find("root") is not { } root || m_displayInfo.BodyModelConfig is not { } body)
            return;

        var isUI = m_displayInfo.IsShowInUI;
        root.LocalScale = new(isUI ? body.UIScale * config.ShowUIScale : body.ModelScale * config.ShowBattleScale);
        // Adds to the shift that OnShow gives the parent: in a battle the treasure ends up 1.1 -
        // 0.3 = 0.8 to the side. With a capsule height of 2 it floats at 2.2, or at 1.7 in a
        // window.
        root.LocalPosition = new(isUI ? c_sideInUI : c_side, (isUI ? c_heightInUI : c_height) * body.CapsuleHeight, 0);
    }

    private void DetachModel()
    {
        if (m_trans is not { } trans)
            return;

        trans.SetParent(DisplayRoot, false);
        trans.SceneObject.SetActive(false);
        StopShow();
    }

    private void StopShow()
    {
        GameTimerMgr.Instance.DestroyTimer(ref m_timer);
        m_effectGo?.Destroy();
        m_effectGo = null;
    }
}
