/*
 * Builds the view of an NPC entity and plays its creation and destruction effects. OnCreate keeps
 * the entity and maps its type to machine, retainer or plain NPC, and the later steps branch on
 * that type: which models are added, whether an HP bar is set up and which effect PlayEffect looks
 * up. OnCreate has to run first, as the other steps read m_npc and m_actorType.
 */
using System.Numerics;
using BattleCore;
using MEN_KE_FUNC_PARAM_DEF = ResDef.MEN_KE_FUNC_PARAM_DEF;
using ShenJiFuncID = ResDef.ShenJiFuncID;

namespace Q9Game;

/// <summary>View of a machine, a retainer or any other NPC.</summary>
public sealed class GameNpc : GameActor
{
    private ActorType m_actorType = ActorType.eNpc;
    private NpcEntity? m_npc;

    private NpcCreateParam? Param => m_npc?.CreateData.m_npcParam;

    public override ActorType GetActorType() => m_actorType;

    /// <summary>
    /// Only a retainer has a config id here; machines and plain NPCs give 0.
    /// </summary>
    public override uint GetActorConfigId() => m_actorType == ActorType.eMenKe ? (uint)(Param?.m_menKeParam?.m_menKeID ?? 0) : 0;

    /// <summary>
    /// Looks up the retainer config by the id above, and uses a scale of 1 if there is none.
    /// </summary>
    public override float GetApertureScale() => MenKeConfigMgr.Instance.GetMenKeBaseConfig((int)GetActorConfigId())?.ApertureSize ?? 1;

    protected override bool OnCreate(ActorEntity entity)
    {
        m_npc = entity as NpcEntity;
        m_actorType = m_npc?.ActorType switch
        {
            ActorEntityType.eShenJi => ActorType.eShenJi,
            ActorEntityType.eMenKe => ActorType.eMenKe,
            _ => ActorType.eNpc,
        };
        Display.DisplayInfo.SetMonsterDisplay(m_npc?.ModelID ?? 0);
        Animator = AddCmpt<ActorAnimator>();
        return true;
    }

    protected override void OnEnterMap()
    {
        IsCtrlActor = IsEditorActor;
        AddStateCmpts(m_npc?.HaveSkill() == true);
        Display.AddModel(ModelType.MainModelType);
        Display.AddModel(ModelType.ActorShadowModelType);
        if (m_actorType == ActorType.eMenKe)
        {
            Display.AddModel(ModelType.ActorEliteSignType);
            Display.AddModel(ModelType.ActorApertureModelType);
        }

        if (m_npc is { UseCreateEffect: true })
            PlayEffect(isCreate: true);

        // At the god tree machines stand until they are torn down, and nothing strikes them.
        if (m_actorType != ActorType.eShenJi || BattleSys.Instance.IsGodTree())
            return;

        AddCmpt<SkillImpactCmptVisual>()!.InitPlayer();
        // m_npc can't be null here: OnCreate sets eShenJi only if the entity was an NpcEntity.
        var lifeTime = m_npc!.LifeTime.AsFloat();
        AddCmpt<HpBar>()!.UpdateSummon(lifeTime, lifeTime);
    }

    protected override void OnLeaveMap()
    {
        if (m_npc is { UseDestroyEffect: true })
            PlayEffect(isCreate: false);
    }

    private void PlayEffect(bool isCreate)
    {
        // A plain NPC, or a machine or retainer whose parameter is missing, ends up with effect id
        // 0, which is still passed on below.
        var effectId = m_actorType switch
        {
            ActorType.eShenJi when Param?.m_shenJiParam is { } machine => GetShenJiEffect(machine, isCreate),
            ActorType.eMenKe when Param?.m_menKeParam is not null =>
                (uint)MenKeConfigMgr.Instance.GetParam(
                    isCreate ? MEN_KE_FUNC_PARAM_DEF.EN_MEN_KE_CREATE_EFFECT_ID : MEN_KE_FUNC_PARAM_DEF.EN_MEN_KE_DESTORY_EFFECT_ID),
            _ => 0u,
        };
        var offset = m_actorType == ActorType.eShenJi ? GetShenJiEffectOffset(isCreate) : Vector3.Zero;
        EffectSys.Instance.CreateCommonEffect(effectId, Position + offset, Vector3.UnitZ, null, new(EffectNumLimitType.BronEffect));
    }

    /// <summary>Id of the effect for creating or destroying a machine. A refit has its own effects.</summary>
    private static uint GetShenJiEffect(ShenJiEntry machine, bool isCreate)
    {
        var config = ShenJiCfgMgr.Instance;
        // The refit's ids win only if its config is found; otherwise the machine's base config
        // decides. A refit's id is returned even if it is 0, without falling back to the base one.
        if (machine.RefitID != 0 && config.GetRefitCfg(machine.RefitID) is { } refit)
            return isCreate ? refit.CreateEffectID : refit.DestroyEffectID;

        var cfg = config.GetShenJiBaseCfg(machine.ShenJiID);
        return (isCreate ? cfg?.CreateEffectID : cfg?.DestroyEffectID) ?? 0;
    }

    private static Vector3 GetShenJiEffectOffset(bool isCreate)
    {
        // The parameters named for Y are used as Z, the depth on the ground, and the height stays
        // 0.
        var (x, z) = isCreate
            ? (ShenJiFuncID.SHENJI_FUNC_CREATE_EFFECT_X_OFFSET, ShenJiFuncID.SHENJI_FUNC_CREATE_EFFECT_Y_OFFSET)
            : (ShenJiFuncID.SHENJI_FUNC_DESTROY_EFFECT_X_OFFSET, ShenJiFuncID.SHENJI_FUNC_DESTROY_EFFECT_Y_OFFSET);
        return new(ShenJiCfgMgr.Instance.GetShenJiFuncParam(x), 0, ShenJiCfgMgr.Instance.GetShenJiFuncParam(z));
    }
}
