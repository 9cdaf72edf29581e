namespace BattleCore;

/// <summary>A player's hero. It has no main skill of its own but uses that of its weapon.</summary>
public sealed partial class PlayerEntity(BattleContext context) : ActorEntity(context)
{
    private const int c_femaleBody = 2;

    private PetMgrCmpt? m_petMgr;
    private TeamGainCmpt? m_teamGainCmpt;

    public override ActorEntityType ActorType => ActorEntityType.eGamePlayer;

    public ulong m_roleId { get; private set; }

    public int m_weaponType { get; private set; }

    /// <summary>Number of monsters killed by the player or its helpers.</summary>
    public ulong killMonsterNumber { get; set; }

    /// <summary>The car that the player is escorting.</summary>
    public EscortCarEntity? EscortCarEntity { get; set; }

    public uint GetTitleID => CreateParam.TitleID;

    private PlayerCreateParam CreateParam => CreateData.m_playerParam!;

    public override EntityTypeDefine GetTypeId() => EntityTypeDefine.EntityHero;

    public override uint GetAITaskID() => (uint)ParamConfigMgr.Instance.GetIntParam(FuncIdDef.PlayerAIID);

    public override bool CanIgnoreSpecialBlock() =>
        !Context.IsSkillEditor && Context.logic?.m_levelLogicType == LevelLogicType.GodTreeLevelType; // there only monsters are stopped

    /// <summary>Id of the model that the level gives its players; 0: their own.</summary>
    public uint GetReplaceModelId() => Context.logic?.GetPlayerModelID() ?? 0;

    /// <inheritdoc cref="TeamGainCmpt.CheckTeamGain"/>
    public void CheckTeamGain() => m_teamGainCmpt?.CheckTeamGain();

    public void RefreshPetSkill() => m_petMgr?.RefreshPetSkill();

    /// <summary>Adds a buff. Without a caster, the player itself is the caster.</summary>
    public void Addbuff(int buffId, ActorEntity? caster = null) => BuffMgr?.AddBuff(buffId, caster ?? this);

    public override void EntityPosChg()
    {
        BuffMgr?.OnPosChanged();
        CheckTeamGain();
    }

    protected override bool OnCreate(ActorEntityCreateData createData)
    {
        m_roleId = CreateParam.roleId;
        m_actorName = CreateParam.roleName;
        return true;
    }

    /// <summary>False when there is no row for the weapon.</summary>
    protected override bool OnInitActorAttr()
    {
        var param = CreateParam;
        var data = ActorData;
        data.m_baseData.Set(param.m_baseAttrData);
        data.RefreshAttr();
        data.ExpLevel = 1;
        data.HP = param.HP;
        data.HpCount = 1;
        data.MP = param.MP;
        data.AutoReliveCnt = param.AutoReliveNum;
        data.Shield = param.Shield;
        data.NoDeathCount = param.NoDeathCount;
        data.InvincibleDeathNum = param.InvincibleDeathNum;
        data.TotalInvincibleDeathNum = param.TotalInvincibleDeathNum;
        data.TotalUseZhaoShiNum = param.TotalUseZhaoShiNum;
        SetBianShenData();
        if (data.HP == 0)
            ActorEntityEventHelper.SendStateEvent(this, ActorStateEvent.Actor_Die);

        var body = param.bodyType == c_femaleBody ? FuncIdDef.FemaleDefaultBodyID : FuncIdDef.MaleDefaultBodyID;
        if (ItemConfigMgr.Instance.GetEquipCfg(param.weaponID) is not { } equip)
            return false;

        m_weaponType = equip.WeaponType;
        InitModelAttr((uint)ParamConfigMgr.Instance.GetIntParam(body));
        return true;
    }

    protected override bool OnEnterMap()
    {
        MoveCmpt = AddCmpt<ActorMoveCmpt>()!;
        if (!Context.IsSkillEditor)
        {
            AddCmpt<AICmpt>();
            AddCmpt<ActorBootyCmpt>();
            AddCmpt<ActorAddMpCmpt>();
            AddCmpt<ActorCollectCmpt>();
            m_petMgr = AddCmpt<PetMgrCmpt>();
            m_teamGainCmpt = AddCmpt<TeamGainCmpt>();
            if (!Context.IsPvpBattle)
                AddCmpt<BianShenCmpt>();
        }

        AddSkillCaster();
        SkillCaster!.CreateSubSkillMgr();
        AddFaBaoBuffs();
        AddCmpt<SkillEntityImpactCmpt>()!.InitPlayer();
        MoveCmpt.Agent.m_needFlockWithEnemy = true;
        MoveCmpt.Agent.m_pushOtherEnemyScale = ParamConfigMgr.Instance.GetFloatParam(FuncIdDef.PlayerPushMonsterSpeedScale);
        MoveCmpt.CanPushOtherEnemy = true;
        MoveCmpt.CanBlockOther = true;
        MoveCmpt.NeedFlockWithSelfSide = false;
        AddCmpt<ColliderDamageCmpt>();
        ConfigData.m_isFly = false;
        EnableActorGridRecord();
        return true;
    }

    /// <summary>Removes the pets and stops the skills. A player who enters dead has neither yet.</summary>
    protected override void OnDie()
    {
        m_petMgr?.FreePets();
        RandomSkillCmpt?.StopAllSkill();
    }

    protected override void OnRelive() => m_petMgr?.OnActorPet();

    protected override void OnDestroy() => transform.DisableGridRecord();

    /// <summary>Sets the equipped transformations. Their number is limited.</summary>
    private void SetBianShenData()
    {
        var fighting = CreateParam.GetFightingBianShenData();
        for (var i = 0; i < ActorData.BianShenEntrys.Length; i++)
            ActorData.BianShenEntrys[i] = i < fighting.Count ? fighting[i].ForBattle() : new BianShenEntry();
    }
}
