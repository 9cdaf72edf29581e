namespace BattleCore;

/// <summary>
/// One or two players defend themselves against waves. With the ore that monsters drop they build machines on fixed places. There
/// is no experience.
/// </summary>
public sealed partial class BattleGodTreeLevelLogic : NormalLevelLogic
{
    private readonly GodTreeConfigMgr m_cfgMgr = GodTreeConfigMgr.Instance;
    private readonly Dictionary<int, MapItemBedEntity> m_dictMapItemBedEntity = [];
    private readonly Dictionary<ulong, GodTreePlayerInfoData> m_dictPlayerData = [];

    /// <summary>Id of the last rest wave that players ended early. It continues to run for a moment.</summary>
    private uint m_endedRestWaveId;

    public BattleGodTreeLevelLogic(BattleContext context)
        : base(context) => m_levelLogicType = LevelLogicType.GodTreeLevelType;

    public GodTreePlayerInfoData? GetPlayerData(ulong roleId) => m_dictPlayerData.GetValueOrDefault(roleId);

    public MapItemBedEntity? GetMapItemBedEntity(int index) => m_dictMapItemBedEntity.GetValueOrDefault(index);

    public override void FillPlayRuntimeData(PlayerEntity player, BattlePlayRuntimeData data)
    {
        if (GetPlayerData(player.m_roleId) is not { } info)
            return;

        data.HaveGodTreeLevelData = true;
        var extra = data.m_godTreeExtraData;
        extra.BuildingTaCnt = info.BuildingTaCnt;
        extra.NextWaveButtonCnt = info.NextWaveButtonCnt;
        extra.UseTaKind = info.UseTaTypeList.Count;
    }

    /// <summary>Does nothing: this mode offers no skills.</summary>
    public override void TriggerRandomSkillEvent(ulong roleID)
    {
    }

    /// <inheritdoc cref="TriggerRandomSkillEvent"/>
    public override void TriggerBoxRandomSkillEvent(ulong roleID, uint learnNum)
    {
    }

    /// <summary>Empty: this mode offers no skills.</summary>
    public override List<int> GetPlayerSkillLibraryList(ulong roleId) => [];

    public override bool HasMoveToTargetPos(in TSVector own, in TSVector target) =>
        FP.Abs(own.x - target.x) <= m_cfgMgr.GetFloatParam(GodTreeFuncID.FIND_PATH_AEAR_X)
        && FP.Abs(own.z - target.z) <= m_cfgMgr.GetFloatParam(GodTreeFuncID.FIND_PATH_AEAR_Y);

    /// <summary>
    /// Adds a place for a machine. If its map tile was unloaded in between, it takes over the machine of the earlier entity there. A
    /// second place with the same index elsewhere is ignored.
    /// </summary>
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

        foreach (var row in m_cfgMgr.GetPositionPlanCfg(param.PlanID) ?? [])
        {
            if (row.PositionID == bed.Index)
                bed.UpdateDataInfo(IsMultiPlayer() ? (GodTreePositionPlanType)row.PlanType : GodTreePositionPlanType.GODTREE_PLAN_PUBLIC, row.PlayerType);
        }
    }

    /// <summary>Ends the current rest wave early. Every player gets ore as a reward.</summary>
    public override void StartPlaySpecialLevel(bool isReset)
    {
        if (MonsterMgr.GetCurWaveCfg() is not { IsReposeWave: 1 } wave || wave.WaveID == m_endedRestWaveId)
            return;

        m_endedRestWaveId = wave.WaveID;
        AddAllPlayMoney((uint)m_cfgMgr.GetIntParam(GodTreeFuncID.NEXT_PROVIDE_LINGQI_VAL));

        // Wave ids start with 1 and indices with 0, so this is the next wave.
        MonsterMgr.ToWaveMonsterByIndex((int)wave.WaveID);
        foreach (var info in m_dictPlayerData.Values)
            info.NextWaveButtonCnt++;
    }

    /// <summary>All players get the ore, whoever collects it.</summary>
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
        AddAllPlayMoney(0); // shows the number
        Context.battle.CameraMgr.ChangeLevelView((uint)m_cfgMgr.GetIntParam(GodTreeFuncID.DEF_RAISE_VIEW_VAL));
        foreach (var player in m_startParam.m_playerCreateParam)
            SyncPlayerSkillsImpl(player.roleId, FindInLibrary(player.GodTreeData.SkillList));
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        m_dictMapItemBedEntity.Clear();
        m_areaPathFindHelper = null;
    }

    /// <summary>Converts skills to library skills, because players bring skills into this mode, not library entries.</summary>
    private static List<SkillData> FindInLibrary(List<LevelBoxSkillData> skills)
    {
        var found = new List<SkillData>();
        foreach (var skill in skills)
        {
            if (SkillConfigMgr.Instance.TryGetRandomSkillLibraryCfgBySkillId((uint)skill.SkillID, skill.SkillLv) is { } row)
                found.Add(new SkillData(row.ID, row.Level));
        }

        return found;
    }

    private void AddAllPlayMoney(uint amount)
    {
        foreach (var player in Context.actorMgr.GetPlayerEntityList())
            player.GetBootyMgr()?.CalKuangShiNum(amount, isSendEvent: true);
    }

    /// <summary>Takes the price in ore from the player. False when he can't pay.</summary>
    private static bool HandelPlayerMoneyCost(ActorEntity player, uint amount)
    {
        if (player.GetBootyMgr() is not { } bootyMgr || bootyMgr.ShowKuangShi < amount)
            return false;

        bootyMgr.CalKuangShiNum(-(long)amount, isSendEvent: true);
        return true;
    }
}
