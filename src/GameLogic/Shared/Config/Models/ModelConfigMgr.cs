using Engine;
using ResDef;
using ZorGame;

namespace Q9Game;

/// <summary>Tables of the models of actors, weapons and mounts.</summary>
public sealed class ModelConfigMgr : Singleton<ModelConfigMgr>
{
    private readonly ResDictionary<uint, ModelConfig> m_dictModelConfig = new(cfg => cfg.ModelID);
    private readonly ResDictionary<ulong, PlayerModelPairConfig> m_dictPlayerModelPair = new(cfg => ResBinUtil.Make64Key(cfg.BodyType, cfg.ClothId));
    private readonly ResDictionary<uint, WeaponClothModelConfig> m_dictWeaponModelConfig = new(cfg => cfg.ModelID);
    private readonly ResDictionary<uint, ActorEffectConfig> m_dictActorEffectCfg = new(cfg => cfg.ID);
    private readonly ResDictionary<uint, FaBaoEffectConfig> m_dictFaBaoEffectCfg = new(cfg => cfg.ID);
    private readonly ResDictionaryList<uint, FashionKindEffectConfig> m_dictFashionKindEffectCfg = new(cfg => cfg.ID);
    private readonly ResDictionary<uint, SkeloModelConfig> m_dictSkeloModelCfg = new(cfg => cfg.ModelID);
    private readonly ResDictionary<ulong, ModelHorseConfig> m_dictModelHorseConfig = new(cfg => ResBinUtil.Make64Key(cfg.ActorModelID, cfg.HorseModelID));

    /// <summary>Returns the row of a model; null for the id 0, which means no model.</summary>
    public ModelConfig? GetModelConfig(uint modelID) => modelID == 0 ? null : m_dictModelConfig.Data.GetValueOrDefault(modelID);

    public SkeloModelConfig? GetSkeloModelCfg(uint modelID) => m_dictSkeloModelCfg.Data.GetValueOrDefault(modelID);

    /// <summary>The model of a body type in an outfit; 0 if there is none.</summary>
    public uint GetPlayerModelId(RoleBodyType bodyType, uint clothId) =>
        m_dictPlayerModelPair.TryGetValue(ResBinUtil.Make64Key((uint)bodyType, clothId), out var pair) ? pair.ModelID : 0;

    public WeaponClothModelConfig? GetWeaponModelConfig(uint modelID) => m_dictWeaponModelConfig.Data.GetValueOrDefault(modelID);

    public ActorEffectConfig? GetActorEffectCfg(uint id) => m_dictActorEffectCfg.Data.GetValueOrDefault(id);

    public FaBaoEffectConfig? GetFabaoEffectCfg(uint id) => m_dictFaBaoEffectCfg.Data.GetValueOrDefault(id);

    /// <summary>The effects of a kind of fashion in battle or in windows, as a new list.</summary>
    public List<FashionKindEffectConfig>? GetFashionKindEffectCfg(uint id, bool isInBattle) =>
        m_dictFashionKindEffectCfg.Data.GetValueOrDefault(id)?.FindAll(cfg => cfg.IsUI == (isInBattle ? 0 : 1));

    /// <summary>The place of a body type on a mount.</summary>
    public ModelHorseConfig? GetHorseModelConfig(RoleBodyType bodyType, uint horseId) =>
        m_dictModelHorseConfig.Data.GetValueOrDefault(ResBinUtil.Make64Key((uint)bodyType, horseId));

    /// <summary>Sets the animator controller of a model.</summary>
    /// <returns>The controller, if it is loaded synchronously and exists.</returns>
    public static AnimatorController? SetGoAnimator(
        SceneObject go, string path, BAsyncOper? oper, bool aysnLoadAnim, Action<AnimatorController>? loadSuccess = null) =>
        DEngineUtil.SetAnimatorController(go, path, oper, aysnLoadAnim, loadSuccess);
}
