/*
 * Builds an actor from several model parts and keeps one set of background effects for it. The
 * UpdateDisplayInfo overloads store the effect flag and pass the ids to the display data. Each
 * ModelShow event then runs UpdateUISceneEffect, which picks the effects from the config of the
 * part that was shown. One part owns the effects at a time, and the main model takes them over
 * from any other.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>The model of a player in a window, with all equipment and the background effects that belong to it.</summary>
public sealed class UIActorModel : UIModelActor
{
    /// <summary>Sorting order of the background effects: behind the model.</summary>
    private const int c_sceneEffectOrder = -5;

    private static readonly ModelType[] s_parts =
    [
        ModelType.MainModelType, ModelType.WeaponModelType, ModelType.HorseModelType, ModelType.WingModelType, ModelType.EffectModelType,
        ModelType.FaBaoModelType,
    ];

    private readonly Transform m_sceneEffectRoot;
    /// <summary>
    /// Holds a null for an effect that could not be created; it still counts as an entry and so
    /// keeps other parts from adding theirs.
    /// </summary>
    private readonly List<UIEffectGo?> m_sceneEffect = [];
    private bool m_showSceneEffect;

    /// <summary>The part whose background effects are shown; the effects of other parts wait until it changes.</summary>
    private ModelType curSceenEffectType = ModelType.MaxModelType;

    public UIActorModel(Transform parent)
        : base(parent)
    {
        m_sceneEffectRoot = new SceneObject("SceneEffectRoot", parent).Transform;
        Animator = AddCmpt<ActorAnimator>();
        foreach (var part in s_parts)
            Display.AddModel(part, showInUi: part == ModelType.WeaponModelType);

        Event.AddEventListener<ModelType>((int)ActorEventType.ModelShow, UpdateUISceneEffect, this);
    }

    public override ActorType GetActorType() => ActorType.eUIActor;

    public void UpdateDisplayInfo(
        RoleBodyType bodyType, uint clothId, uint weaponID, uint horseID, uint equipSuitStarLv, uint wingID,
        IEnumerable<uint>? faBaoList, bool showModelSceneEffect)
    {
        Animator?.SetBool(AnimatorParamDefine.Show, true);
        // Set before the display data changes, so that a ModelShow event caused by the change
        // already sees the new flag.
        m_showSceneEffect = showModelSceneEffect;
        Display.DisplayInfo.SetPlayerDisplay(bodyType, clothId, weaponID, horseID, equipSuitStarLv, wingID, faBaoList, replaceModel: 0);
    }

    /// <summary>Shows a monster or a pet.</summary>
    /// <param name="showIdle1">Whether the model poses for the window, instead of standing as in a battle.</param>
    public void UpdateDisplayInfo(uint modelID, bool showIdle1, bool showModelSceneEffect)
    {
        Animator?.SetBool(AnimatorParamDefine.Show, showIdle1);
        m_showSceneEffect = showModelSceneEffect;
        Display.DisplayInfo.SetMonsterDisplay(modelID);
    }

    /// <summary>
    /// Keeps the effect flag of the previous call, which is false if there was none.
    /// </summary>
    public void UpdatePetDisplayInfo(uint petModelId) => UpdateDisplayInfo(petModelId, showIdle1: true, m_showSceneEffect);

    protected override void OnLeaveMap() => DeleteSceneEffects();

    private void UpdateUISceneEffect(ModelType modelType)
    {
        if (Display.GetModel(ModelType.HorseModelType) is ActorHorseModel horse)
        {
            horse.ResetUiPos();
            horse.ResetUiScale();
        }

        // With wing effects on show, a horse event deletes nothing and ends at the count check
        // below, a wing event rebuilds them, and a main model event removes them even if it has
        // none of its own.
        if (modelType == ModelType.MainModelType || modelType == curSceenEffectType)
            DeleteSceneEffects();

        if (!m_showSceneEffect || m_sceneEffect.Count > 0)
            return;

        var info = Display.DisplayInfo;
        var config = modelType switch
        {
            ModelType.MainModelType => info.BodyModelConfig,
            ModelType.HorseModelType => info.HorseModelConfig,
            ModelType.WingModelType => info.WingModelCfg,
            _ => null,
        };
        foreach (var id in config?.UISceneEffectID ?? [])
        {
            if (id == 0)
                continue;

            // Set only for an id other than 0, so a part without effects never becomes the owner.
            curSceenEffectType = modelType;
            var effect = UIEffectHelper.CreateUIEffectGoById(id, m_sceneEffectRoot);
            m_sceneEffect.Add(effect);
            // Only the main model's effects are put on the UI layer and sorted behind; those of
            // mounts and wings stay as created.
            if (effect is null || modelType != ModelType.MainModelType)
                continue;

            effect.SetLayer(GameLayer.UILayer, GameLayer.UILayer);
            effect.AddEffectSortingLayer(c_sceneEffectOrder);
        }
    }

    private void DeleteSceneEffects()
    {
        m_sceneEffect.ForEach(static effect => effect?.Destroy());
        m_sceneEffect.Clear();
        // MaxModelType stands for no owner.
        curSceenEffectType = ModelType.MaxModelType;
    }
}
