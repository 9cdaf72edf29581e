namespace BattleCore;

/// <summary>
/// One or two players hold out against the waves. With the ore that monsters leave they build machines on the places of the
/// map. There is no experience.
/// </summary>
public sealed partial class BattleGodTreeLevelLogic : NormalLevelLogic
{
    private readonly GodTreeConfigMgr m_cfgMgr = GodTreeConfigMgr.Instance;
    private readonly Dictionary<int, MapItemBedEntity> m_dictMapItemBedEntity = [];
    private readonly Dictionary<ulong, GodTreePlayerInfoData> m_dictPlayerData = [];

    /// <summary>The last time of rest that players ended. Its wave still runs for a while.</summary>
    private uint m_endedRest;

    public BattleGodTreeLevelLogic(BattleContext context)
        : base(context) => m_levelLogicType = LevelLogicType.GodTreeLevelType;

    public GodTreePlayerInfoData? GetPlayerData(ulong roleId) => m_dictPlayerData.GetValueOrDefault(roleId);

    public MapItemBedEntity? GetMapItemBedEntity(int index) => m_dictMapItemBedEntity.GetValueOrDefault(index);

    public override void FillPlayRuntimeData(PlayerEntity player, BattlePlayRuntimeData data)
    {
        if (GetPlayerData(player.m_roleId) is not { } info)
            return;
        data.HaveGodTreeLevelData = true;
        BattleGodTreeExtraData extra = data.m_godTreeExtraData;
        (extra.BuildingTaCnt, extra.NextWaveButtonCnt, extra.UseTaKind) = (info.BuildingTaCnt, info.NextWaveButtonCnt, info.UseTaTypeList.Count);
    }

    /// <summary>Players fight with what they bring and build: nobody is offered skills.</summary>
    public override void TriggerRandomSkillEvent(ulong roleID)
    {
    }

    /// <inheritdoc cref="TriggerRandomSkillEvent"/>
    public override void TriggerBoxRandomSkillEvent(ulong roleID, uint learnNum)
    {
    }

    /// <inheritdoc cref="TriggerRandomSkillEvent"/>
    public override List<int> GetPlayerSkillLibraryList(ulong roleId) => [];

    public override bool HasMoveToTargetPos(in TSVector own, in TSVector target) =>
        FP.Abs(own.x - target.x) <= m_cfgMgr.GetFloatParam(GodTreeFuncID.FIND_PATH_AEAR_X)
        && FP.Abs(own.z - target.z) <= m_cfgMgr.GetFloatParam(GodTreeFuncID.FIND_PATH_AEAR_Y);

    /// <summary>Of two places with the same index the first counts; one whose ground comes back into sight is the same place.</summary>
    public void AddMapItemBedEntity(MapItemBedEntity bed)
    {
        if (GetMapItemBedEntity(bed.Index) is { } known)
        {
            if (known.transform.position2d != bed.transform.position2d)
                return;
            bed.TakeOver(known);
        }

        m_dictMapItemBedEntity[bed.Index] = bed;
        if (m_startParam.m_godTreeParam is not { } param)
            return;
        foreach (GodTreePositionPlanConfig row in m_cfgMgr.GetPositionPlanCfg(param.PlanID) ?? [])
        {
            if (row.PositionID == bed.Index)
                bed.UpdateDataInfo(IsMultiPlayer() ? (GodTreePositionPlanType)row.PlanType : GodTreePositionPlanType.GODTREE_PLAN_PUBLIC, row.PlayerType);
        }
    }

    /// <summary>Ends a time of rest early, for some ore.</summary>
    public override void StartPlaySpecialLevel(bool isReset)
    {
        if (MonsterMgr.GetCurWaveCfg() is not { IsReposeWave: 1 } wave || wave.WaveID == m_endedRest)
            return;
        m_endedRest = wave.WaveID;
        AddAllPlayMoney((uint)m_cfgMgr.GetIntParam(GodTreeFuncID.NEXT_PROVIDE_LINGQI_VAL));

        // Ids count from 1, places from 0: this is the next wave.
        MonsterMgr.ToWaveMonsterByIndex((int)wave.WaveID);
        foreach (GodTreePlayerInfoData info in m_dictPlayerData.Values)
            info.NextWaveButtonCnt++;
    }

    /// <summary>Whoever picks ore up, everybody gets it.</summary>
    public override void OnOnCollectSucc(ActorEntity actor, CollectItemEntity collectItemEntity)
    {
        if (collectItemEntity.FuncType == CollectItemFuncType.AddKuangShi)
            AddAllPlayMoney((uint)collectItemEntity.ItemCfg.FuncParam1);
    }

    protected override LevelExpCalc? CreateExpCalc() => null;

    protected override bool OnStart()
    {
        if (!base.OnStart())
            return false;
        m_areaPathFindHelper = new AreaPathFindHelper();
        m_areaPathFindHelper.Init(LevelID);
        return true;
    }

    protected override void OnPlayerEnter(PlayerEntity player)
    {
        base.OnPlayerEnter(player);
        m_dictPlayerData[player.m_roleId] = new GodTreePlayerInfoData();
    }

    protected override void OnPlayersReady()
    {
        AddAllPlayMoney(0);
        Context.battle.CameraMgr.ChangeLevelView((uint)m_cfgMgr.GetIntParam(GodTreeFuncID.DEF_RAISE_VIEW_VAL));
        foreach (PlayerCreateParam player in m_startParam.m_playerCreateParam)
            SyncPlayerSkillsImpl(player.roleId, FindInLibrary(player.GodTreeData.SkillList));
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        m_dictMapItemBedEntity.Clear();
        m_areaPathFindHelper = null;
    }

    /// <summary>Here players bring skills, not entries of the library from which they are learnt.</summary>
    private static List<SkillData> FindInLibrary(List<LevelBoxSkillData> skills)
    {
        var found = new List<SkillData>();
        foreach (LevelBoxSkillData skill in skills)
        {
            if (SkillConfigMgr.Instance.TryGetRandomSkillLibraryCfgBySkillId((uint)skill.SkillID, skill.SkillLv) is { } row)
                found.Add(new SkillData(row.ID, row.Level));
        }

        return found;
    }

    private void AddAllPlayMoney(uint amount)
    {
        foreach (ActorEntity player in Context.actorMgr.GetPlayerEntityList())
            player.GetBootyMgr()?.CalKuangShiNum(amount, isSendEvent: true);
    }

    private static bool HandelPlayerMoneyCost(ActorEntity player, uint amount)
    {
        if (player.GetBootyMgr() is not { } purse || purse.ShowKuangShi < amount)
            return false;
        purse.CalKuangShiNum(-(long)amount, isSendEvent: true);
        return true;
    }
}
