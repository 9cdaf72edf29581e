/*
 * Turns the ids of an actor's equipment into model ids and configs, and reports what has changed.
 * SetPlayerDisplay records a player's ids in Source, and RefreshPlayerDisplay feeds them to the
 * property setters; SetMonsterDisplay starts a blank Source and sets the body alone. A setter
 * returns early if its value is the same, otherwise it stores the value and marks the model type
 * dirty. The mark goes to the owning component, which reloads in its next Update, so several
 * setters in a row cost one reload.
 */
using ResDef;

namespace Q9Game;

/// <summary>The models that an actor shows. A model whose id changes is reloaded.</summary>
public sealed class ActorDisplayInfo(ActorDisplayCmpt ownCmpt)
{
    private uint m_bodyResId, m_weaponResId, m_horseResId, m_horseFashionId, m_wingResID, m_effectID;
    private List<uint> m_faBaoList = [];

    public ActorDisplaySource Source { get; private set; } = new();

    /// <summary>The actor is shown in a window.</summary>
    public bool IsShowInUI { get; set; }

    public ModelConfig? BodyModelConfig { get; private set; }

    public WeaponClothModelConfig? WeaponModelCfg { get; private set; }

    public ModelConfig? HorseModelConfig { get; private set; }

    /// <summary>Number of the rider's pose on this mount.</summary>
    public uint MountIndex { get; private set; }

    public ModelConfig? WingModelCfg { get; private set; }

    public ActorEffectConfig? EffectCfg { get; private set; }

    public uint BodyResId
    {
        get => m_bodyResId;
        set
        {
            // Ids start at 0, so a first value of 0 marks nothing and leaves the config null.
            if (m_bodyResId == value)
                return;

            m_bodyResId = value;
            BodyModelConfig = ModelConfigMgr.Instance.GetModelConfig(value);
            MarkModelDirty(ModelType.MainModelType);
        }
    }

    /// <summary>Sets the weapon by its equipment id.</summary>
    public uint WeaponResId
    {
        set
        {
            var modelId = ItemConfigMgr.Instance.GetEquipCfg(value)?.EquipModelID ?? 0;
            // Model ids are compared, not equipment ids, so two weapons that share a model cause
            // no reload. Unknown equipment gives 0.
            if (m_weaponResId == modelId)
                return;

            m_weaponResId = modelId;
            WeaponModelCfg = ModelConfigMgr.Instance.GetWeaponModelConfig(modelId);
            MarkModelDirty(ModelType.WeaponModelType);
        }
    }

    /// <summary>Set with the fashion id of the mount; returns the id of its model.</summary>
    public uint HorseResId
    {
        get => m_horseResId;
        set
        {
            m_horseFashionId = value;
            var fashion = HorseCfgMgr.Instance.GetHorseFashionExCfg(m_horseFashionId);
            var modelId = fashion?.ModelID ?? 0;
            if (m_horseResId == modelId)
                return;

            m_horseResId = modelId;
            HorseModelConfig = ModelConfigMgr.Instance.GetModelConfig(modelId);
            // A missing fashion gives model id 0. As long as the table has no model 0, the config
            // is then null and fashion isn't read.
            MountIndex = HorseModelConfig is null ? 0 : fashion!.MountIndex;
            MarkModelDirty(ModelType.HorseModelType);
        }
    }

    /// <summary>Sets the wings by their fashion id.</summary>
    public uint WingResID
    {
        set
        {
            // Compares fashion ids, unlike the weapon and the mount, so another fashion with the
            // same model does reload.
            if (m_wingResID == value)
                return;

            m_wingResID = value;
            WingModelCfg = ModelConfigMgr.Instance.GetModelConfig(WingCfgMgr.Instance.GetWingModelCfgByFashionID(value));
            MarkModelDirty(ModelType.WingModelType);
        }
    }

    public uint EffectID
    {
        set
        {
            if (m_effectID == value)
                return;

            m_effectID = value;
            EffectCfg = ModelConfigMgr.Instance.GetActorEffectCfg(value);
            MarkModelDirty(ModelType.EffectModelType);
        }
    }

    /// <summary>Reloads the treasures when another list is set, not when the current list changes.</summary>
    public List<uint> FaBaoResID
    {
        get => m_faBaoList;
        set
        {
            if (ReferenceEquals(m_faBaoList, value))
                return;

            // The list is kept, not copied, and SetMonsterDisplay empties it, so hand over one
            // that nobody else needs.
            m_faBaoList = value;
            MarkModelDirty(ModelType.FaBaoModelType);
        }
    }

    /// <param name="faBaoList">Null keeps the current treasures.</param>
    public void SetPlayerDisplay(
        RoleBodyType bodyType, uint clothId, uint weaponID, uint horseID, uint equipSuitStarLv, uint wingID, IEnumerable<uint>? faBaoList, uint replaceModel)
    {
        Source.m_bodyType = bodyType;
        Source.m_clothId = clothId;
        Source.m_weaponID = weaponID;
        Source.m_horseID = horseID;
        Source.m_equipSuitStarLv = equipSuitStarLv;
        Source.m_wingID = wingID;
        Source.m_replaceModelID = replaceModel;
        // A new list is made only if the content differs, as FaBaoResID goes by reference. With 3,
        // 7 in place, passing 3, 7 again reloads nothing, while 7, 3 does, since order counts.
        if (faBaoList is not null && !Source.m_faBaoNewList.SequenceEqual(faBaoList))
            Source.m_faBaoNewList = [.. faBaoList];

        RefreshPlayerDisplay();
    }

    public void RefreshPlayerDisplay()
    {
        // A replacement model other than 0 wins over the body derived from clothes and body type.
        // The other parts are set in either case.
        BodyResId = Source.m_replaceModelID != 0 ? Source.m_replaceModelID : ActorHelper.GetActorModelID(Source.m_clothId, Source.m_bodyType);
        WeaponResId = Source.m_weaponID;
        HorseResId = Source.m_horseID;
        WingResID = Source.m_wingID;
        // A star level without a suit config gives 0, which takes the place of the former effect.
        EffectID = ItemConfigMgr.Instance.GetEquipStarLvSuitConfig(Source.m_equipSuitStarLv)?.EffectID ?? 0;
        FaBaoResID = Source.m_faBaoNewList;
    }

    /// <summary>Shows a body without equipment. The effect of a set stays.</summary>
    public void SetMonsterDisplay(uint modelID)
    {
        // The player's ids are gone after this, so returning to his look takes SetPlayerDisplay;
        // RefreshPlayerDisplay alone would read the blank source.
        Source = new();
        m_faBaoList.Clear(); // not reloaded, as they go with the old body
        BodyResId = modelID;
        WeaponResId = 0;
        HorseResId = 0;
        WingResID = 0;
    }

    public void SetBianShenDisplay(uint modelID) => SetMonsterDisplay(modelID);

    public void MarkModelDirty(ModelType modelType) => ownCmpt.SetModelDirty(modelType);

    /// <summary>
    /// Goes by the model id, so a mount fashion without a model counts as not mounted.
    /// </summary>
    public bool IsMount() => m_horseResId != 0;

    public bool IsBattleMount() => BattleSys.Instance.IsInBattle() && IsMount();

    /// <summary>
    /// Also sets the height of the HP bar and of the dummy points, which is 0 until a body config
    /// is found.
    /// </summary>
    public float GetModelCfgHigh() => BodyModelConfig?.CapsuleHeight ?? 0;

    public List<uint> GetFaBaoIdList() => m_faBaoList;

    /// <summary>
    /// Read from Source, so after SetMonsterDisplay it is the default of a new source, not the last
    /// player's type.
    /// </summary>
    public RoleBodyType GetBodyType() => Source.m_bodyType;
}
