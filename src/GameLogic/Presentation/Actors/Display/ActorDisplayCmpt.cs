/*
 * Keeps at most one model of each ModelType for an actor and swaps changed ones as a group, so
 * that no half-loaded figure is seen. DisplayInfo holds the ids to show and calls SetModelDirty
 * when one changes, which marks that model and requests the update loop. Update lets the models
 * act on their marks, hides them, polls until none is loading, then shows them and stops the loop.
 * ModelCreate, BeforeModelDestroy and ModelDestroy are handed to the factory as callbacks and pass
 * the news on to the sibling models. Models can be added only once the component has its actor.
 */
using System.Numerics;
using BattleCore;
using Engine;

namespace Q9Game;

/// <summary>The models of an actor: body, weapon, mount and so on. After a change they are hidden until all are loaded.</summary>
public sealed partial class ActorDisplayCmpt : ActorCmpt
{
    /// <summary>
    /// Indexed by ModelType, with null for a type that the actor doesn't have. AddModel fills this
    /// array and m_allModel together, so both hold the same models.
    /// </summary>
    private readonly ActorModelInterface?[] m_actorModels = new ActorModelInterface?[(int)ModelType.MaxModelType];
    /// <summary>
    /// Walked with foreach throughout, so nothing that is called from such a loop may add a model:
    /// the list would throw at the next step.
    /// </summary>
    private readonly List<ActorModelInterface> m_allModel = [];
    private readonly ActorEntityTransformBinder m_binder = new();
    private SortingGroup? m_sortingGroup;
    private bool m_modelDirty, m_isLoading;

    public ActorDisplayCmpt() => DisplayInfo = new(this);

    public ActorDisplayInfo DisplayInfo { get; }

    public GoDummyPoint ActorDummy { get; } = new();

    /// <summary>Sorts all models of the actor as one object.</summary>
    public SortingGroup SortingGroup => m_sortingGroup ??= m_actor.DisplayRoot!.SceneObject.GetOrAdd<SortingGroup>();

    public string SortingLayer
    {
        set => SortingGroup.SortingLayer = value;
    }

    public int SortingOrder
    {
        get => SortingGroup.SortingOrder;
        set => SortingGroup.SortingOrder = value;
    }

    /// <param name="showInUi">Uses the model's variant for windows, if it has one.</param>
    public void AddModel(ModelType modelType, bool showInUi = false)
    {
        // The first model of a type stays. A second call changes nothing, even with another
        // showInUi.
        if (GetModel(modelType) is not null)
            return;

        var model = ActorModelFactory.Create(m_actor, modelType, DisplayInfo, ModelCreate, ModelDestroy, BeforeModelDestroy, showInUi);
        if (model is null)
            return;

        m_actorModels[(int)modelType] = model;
        m_allModel.Add(model);
        // The binder reports a rotation only when it changes, so a part that joins later would
        // otherwise face the wrong way until the next turn.
        if (m_rotation is { } rotation)
            model.OnTransRotChg(rotation);

        model.IsDirty = true;
        MarkModelChanged();
    }

    public ActorModelInterface? GetModel(ModelType modelType) => m_actorModels[(int)modelType];

    public SceneObject? GetModelGo(ModelType modelType) => GetModel(modelType)?.ModelGo;

    public void SetModelDirty(ModelType modelType)
    {
        // A change for a type without a model isn't lost: DisplayInfo keeps the id, and AddModel
        // marks its new model dirty anyway.
        if (GetModel(modelType) is not { } model)
            return;

        model.IsDirty = true;
        MarkModelChanged();
    }

    /// <summary>Hides the actor until all changed models are loaded.</summary>
    public void MarkModelChanged()
    {
        m_modelDirty = true;
        // Before Start this only sets a flag, and CallStart creates the timer later. Changes made
        // before the next Update share one pass.
        RequestLoopUpdate();
    }

    public void OnVisibleChg(bool visible)
    {
        foreach (var model in m_allModel)
            model.OnVisibleChg(visible);

        // The change goes through the same hide, wait and show pass as a new id.
        // OnVisibleChgToModel doesn't ask for this pass.
        MarkModelChanged();
    }

    /// <summary>Like <see cref="OnVisibleChg"/>, for one model.</summary>
    public void OnVisibleChgToModel(ModelType modelType, bool visible) => GetModel(modelType)?.OnVisibleChg(visible);

    /// <summary>Shows or hides the model of a type at once. Only magic treasures do so.</summary>
    public void SetModelVisibleByType(bool visible, ModelType modelType)
    {
        foreach (var model in m_allModel)
            model.SetModelVisibleByType(visible, modelType);
    }

    /// <summary>
    /// Reaches the models added so far; AddModel itself hands only the rotation to a new one.
    /// </summary>
    public void EnableHighLight(Color color, float highLightPhase)
    {
        foreach (var model in m_allModel)
            model.EnableHighLight(color, highLightPhase);
    }

    public void UpdateHighLight(float highLightPhase)
    {
        foreach (var model in m_allModel)
            model.UpdateHighLight(highLightPhase);
    }

    public void DisableHighLight()
    {
        foreach (var model in m_allModel)
            model.DisableHighLight();
    }

    public void SetActorColor(Color color)
    {
        foreach (var model in m_allModel)
            model.SetActorColor(color);
    }

    public void SetGray(bool isGray)
    {
        foreach (var model in m_allModel)
            model.SetGray(isGray);
    }

    public void SetEffectActive(bool isActive)
    {
        foreach (var model in m_allModel)
            model.SetEffectActive(isActive);
    }

    /// <summary>Shows the model of a transformation.</summary>
    public void BianShenVisualChg(ResDef.BianShenBaseConfig? baseCfg)
    {
        // Without a config, or with a model id that isn't in the table, the current body stays.
        if (baseCfg is not null && ModelConfigMgr.Instance.GetModelConfig(baseCfg.ModelID) is not null)
            DisplayInfo.SetBianShenDisplay(baseCfg.ModelID);
    }

    public float GetHpBarHeight() => DisplayInfo.GetModelCfgHigh();

    /// <summary>Places the dummy points of breast and head by the height of the body.</summary>
    public void RefreshStaticDummyPos()
    {
        // Height runs along z. A body of height 2 puts the head point at 2 and the breast point at
        // 1; without a body config the height is 0 and they fall on the root.
        var height = DisplayInfo.GetModelCfgHigh();
        Place(DummyPoint.DM_ACTOR_S_ROOT, 0);
        Place(DummyPoint.DM_ACTOR_S_HEAD, height);
        Place(DummyPoint.DM_ACTOR_S_BREAST, height * 0.5f);
        Place(DummyPoint.DM_ACTOR_S_ROOT_HORSE, 0);

        void Place(DummyPoint id, float z)
        {
            // Only window heroes and players have the point for the mount, so a missing point is
            // normal.
            if (ActorDummy.GetDummyPoint(id) is not { } point)
                return;

            point.LocalPosition = new(0, 0, z);
            point.LocalRotation = Quaternion.Identity;
        }
    }

    protected override void Awake()
    {
        // Set before BindEntity, which places the actor and thereby sorts its display.
        m_actor.Display = this;
        if (m_actor.BindEntity is { } entity)
            BindEntity(entity);

        CreateStaticDummyPoints();
        ActorDummy.Refresh(m_actor.DisplayRoot);
    }

    protected override void Update()
    {
        var wasLoading = m_isLoading;
        if (m_modelDirty)
        {
            // Cleared before the models are checked, so that a change marked during the check
            // survives and gets a pass of its own in the next frame.
            m_modelDirty = false;
            foreach (var model in m_allModel)
                model.CheckDirty();

            // Set even if nothing has to load. The check below then clears it in the same Update,
            // so the models are shown again at once and no event is sent.
            m_isLoading = true;
            foreach (var model in m_allModel)
                model.Show(false);
        }

        if (m_isLoading)
            m_isLoading = m_allModel.Exists(static model => model.IsLoading);

        // A change that was marked meanwhile keeps the models hidden and the loop running.
        if (!m_isLoading && !m_modelDirty)
        {
            foreach (var model in m_allModel)
                model.Show(true);

            StopLoopUpdate();
        }

        // Sent once when loading begins and once when it ends, however many models take part. It
        // comes after StopLoopUpdate, so a listener that marks a new change restarts the loop
        // instead of having its request cancelled.
        if (m_isLoading != wasLoading)
            m_actor.Event.SendEvent((int)ActorEventType.ModelLoadStateChg, m_isLoading);
    }

    protected override void OnDestroy()
    {
        foreach (ref var model in m_actorModels.AsSpan())
        {
            // The slot is emptied only after Destroy, and the list after the loop, so callbacks
            // raised meanwhile still find the models.
            model?.Destroy();
            model = null;
        }

        m_allModel.Clear();
        ActorDummy.Clear();
        m_binder.Destroy();
    }

    private void CreateStaticDummyPoints()
    {
        Add(DummyPoint.DM_ACTOR_S_ROOT);
        Add(DummyPoint.DM_ACTOR_S_HEAD);
        Add(DummyPoint.DM_ACTOR_S_BREAST);
        if (m_actor.GetActorType() is not (ActorType.eUIActor or ActorType.eGamePlayer))
            return;

        Add(DummyPoint.DM_ACTOR_S_ROOT_HORSE);
        Add(DummyPoint.DM_ACTOR_S_ROOT_FABAO);

        // Names the object after the enum member and hangs it below the display root. Heights
        // follow when a body is created, through RefreshStaticDummyPos.
        void Add(DummyPoint id) => ActorDummy.AddStaticDummyPoint(id, new SceneObject($"{id}", m_actor.DisplayRoot).Transform);
    }

    private void ModelCreate(ModelType modelType, SceneObject go)
    {
        // The points are refreshed first, so that the models and listeners told below look them up
        // with the new object in place.
        ActorDummy.Refresh(m_actor.DisplayRoot);
        foreach (var model in m_allModel)
            model.OnModelCreate(modelType, go);

        if (modelType == ModelType.MainModelType)
        {
            RefreshStaticDummyPos();
            m_actor.ResetOrder();

            // Rotations are only reported when they change, so a new body is given the current one.
            if (m_rotation is { } rotation)
                GetModel(modelType)?.OnTransRotChg(rotation);
        }

        ActorEventHelper.SendModelCreated(m_actor, modelType);
    }

    private void BeforeModelDestroy(ModelType modelType)
    {
        foreach (var model in m_allModel)
            model.OnBeforeModelDestroy(modelType);
    }

    private void ModelDestroy(ModelType modelType)
    {
        ActorDummy.Refresh(m_actor.DisplayRoot);
        foreach (var model in m_allModel)
            model.OnModelDestroy(modelType);

        // Sent last, when the points and the sibling models have already dealt with the loss.
        ActorEventHelper.SendModelDestroy(m_actor, modelType);
    }
}
