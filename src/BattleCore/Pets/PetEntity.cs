/*
 * Puts a pet into battle as a fighter with a single skill, which it starts once created. The
 * creation steps build on each other: OnCreate loads the config that OnInitActorAttr reads for
 * model and speed, and OnEnterMap adds the skill caster that AfterCreated sets up. PetMgrCmpt
 * creates the pet and then links it to its player through SetOwnerEntity; from then on its damage
 * is passed on to that player.
 */
using ZorGame;

namespace BattleCore;

/// <summary>A pet that fights beside its player.</summary>
public sealed class PetEntity(BattleContext context) : ActorEntity(context)
{
    private PetBaseConfig? m_baseConfig;
    private ActorEntity? m_ownerEntity;
    /// <summary>
    /// Stays 0 until AfterCreated looks it up; GetSkillByIdx returns it for every index.
    /// </summary>
    private uint m_skillID;

    public override ActorEntityType ActorType => ActorEntityType.ePet;

    public override uint ActorCfgID => m_baseConfig?.PetID ?? 0;

    private PetCreateParam Param => CreateData.m_petParam!;

    public override EntityTypeDefine GetTypeId() => EntityTypeDefine.EntityPet;

    public override uint GetSkillByIdx(uint idx) => m_skillID;

    public override uint GetAITaskID() => m_baseConfig?.AITaskID ?? 0;

    public override ActorEntity? GetOwnerEntity() => m_ownerEntity;

    public override bool CanIgnoreBox() => true;

    public override bool CanIgnoreWater() => true;

    public override bool CanIgnoreSpecialBlock() =>
        !Context.IsSkillEditor && Context.logic?.m_levelLogicType == LevelLogicType.GodTreeLevelType; // there only monsters are stopped

    /// <summary>
    /// The owner also becomes the target. Null clears both.
    /// </summary>
    public void SetOwnerEntity(PlayerEntity? owner)
    {
        m_ownerEntity = owner;
        Target = owner;
    }

    /// <summary>Adds the damage to the pet, to its owner and to the owner's statistics of pets.</summary>
    public override void SumSkillDamage(SkillImpactSource? source, int damage)
    {
        // Counted before the owner check, so the pet's own total grows even when the owner no
        // longer exists.
        RealTotalDamage += damage;
        if (!ActorEntityHelper.Exists(m_ownerEntity))
            return;

        m_ownerEntity.SumSkillDamage(source, damage);
        (m_ownerEntity as PlayerEntity)?.SumPetSkillDamage(ActorCfgID, damage);
    }

    protected override bool OnCreate(ActorEntityCreateData createData)
    {
        m_baseConfig = PetCfgMgr.Instance.GetPetCfg(Param.m_petID);
        if (m_baseConfig is null)
            BLogger.EditorFatal("pet base config cant find {0}", Param.m_petID);

        // OnInitActorAttr dereferences the config without a check, so a missing one has to be
        // reported as failure here.
        return m_baseConfig is not null;
    }

    protected override bool OnInitActorAttr()
    {
        ActorData.m_baseData.Set(Param.m_attrData);
        InitModelAttr(PetCfgMgr.Instance.GetPetHuanHuaCfg(Param.m_petID, Param.m_huanHuaId)?.ModelID ?? m_baseConfig!.ModelID);
        // Speed comes from the pet's config, not from m_attrData, so this must stay after Set.
        ActorData.m_baseData.MoveSpeed = m_baseConfig!.MoveSpeed;
        ConfigData.m_noPushMoved = true;
        return true;
    }

    protected override bool OnEnterMap()
    {
        MoveCmpt = AddCmpt<ActorMoveCmpt>()!;
        AddSkillCaster();
        AddCmpt<AICmpt>();
        MoveCmpt.CanBlockOther = true;
        MoveCmpt.NeedFlockWithSelfSide = true;
        EnableActorGridRecord();
        return true;
    }

    protected override void AfterCreated()
    {
        m_skillID = PetCfgMgr.Instance.GetSkillID(Param.m_petID, Param.m_quality);
        SkillCaster!.CreateSubSkillMgr();
        // The manager has to exist and know the main skill before the sub-skills are applied, and
        // they are applied before the skill first plays.
        SkillCaster.SubSkillMgr!.SetMainSkillId(m_skillID, "", "");
        SkillCaster.MainSkillId = m_skillID;
        SkillCaster.SubSkillMgr.ApplyAllSubSkill();
        SkillCaster.PlaySkill(m_skillID);
    }

    protected override void OnDestroy() => transform.DisableGridRecord();
}
