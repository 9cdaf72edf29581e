/*
 * Connects experience, random skill offers, map items and automatic revival for the modes derived
 * from it. Gained levels arrive in OnExpChange, which requests one skill offer for each; the
 * player's answer comes back through the Select methods, which check and remove the offer, teach
 * the skill and then let waiting offers proceed. A death leads through OnPlayerDie either to a
 * timer that ends in AutoRelive or to an event that shows the revival choice. The Sync methods for
 * player data go through FindPlayerAfterEnd and change nothing while the battle runs. Derived
 * classes that override OnInit, OnStart or OnDestroy have to call the base, or these helpers
 * aren't set up or cleaned up.
 */
using ZorGame;

namespace BattleCore;

/// <summary>
/// Base of levels in which players collect experience, choose random skills with every battle level, and revive while they have
/// revivals left.
/// </summary>
public abstract class GrowthLevelLogic : MapLevelLogic
{
    private static readonly FP s_autoReliveTime = 2; // seconds

    /// <summary>Revival timers by player id, because several players may be dead at the same time.</summary>
    private readonly Dictionary<uint, FTimer> m_autoReliveTimers = [];
    /// <summary>
    /// Null before OnInit, and afterwards too in a mode whose CreateExpCalc returns null, so users
    /// of GetExpCalc have to expect null.
    /// </summary>
    private LevelExpCalc? m_levelExpCalc;

    protected GrowthLevelLogic(BattleContext context)
        : base(context)
    {
        // Both helpers receive this level while the constructors of derived classes have yet to
        // run.
        m_itemMgr = new LevelItemMgr(this);
        m_randomSkillCtrl = new LevelRandomSkillCtrl(this);
    }

    protected LevelItemMgr m_itemMgr { get; }

    protected LevelRandomSkillCtrl m_randomSkillCtrl { get; }

    /// <summary>Whether the map has items such as traps and grass.</summary>
    protected virtual bool HasMapItems => true;

    public override LevelExpCalc? GetExpCalc() => m_levelExpCalc;

    public override void DestroyItem(LevelItemEntity entity) => m_itemMgr.DestroyItem(entity);

    public override LevelItemEntity? GetItemEntityByCfgId(uint cfgId) => m_itemMgr.GetItemEntityByCfgId(cfgId);

    public override void GetItemEntityByCfgId(uint cfgId, List<LevelItemEntity> list) => m_itemMgr.GetItemEntityByCfgId(cfgId, list);

    public override FP GetRefreshMonsterTime() => MonsterMgr.GetRunTime();

    public override FP GetMaxRefreshMonsterTime() => MonsterMgr.GetMaxRunTime();

    public override void JumpWave(int index) => MonsterMgr.ToWaveMonsterByIndex(index);

    public override void ClientLearnSkill(ulong roleId, int skillId) => SyncPlayerSkillImpl(roleId, (uint)skillId);

    /// <summary>
    /// Requests one offer for each initial skill: an InitSkillCount of 3 makes three requests, 0
    /// makes none. The count is read once, before the first request.
    /// </summary>
    public override void SyncPlayerSkillByInitSkillCntAttr(PlayerEntity playerEntity)
    {
        var count = playerEntity.ActorData.AttrData.InitSkillCount;
        for (var i = 0; i < count; i++)
            TriggerRandomSkillEvent(playerEntity.m_roleId);
    }

    public override void TriggerRandomSkillEvent(ulong roleID) =>
        m_randomSkillCtrl.RequestRandomSkill(roleID, new RandomSkillParam(RandomSkillEventType.RandomSkillNormal));

    public override void TriggerBoxRandomSkillEvent(ulong roleID, uint learnNum) =>
        m_randomSkillCtrl.RequestRandomSkill(roleID, new RandomSkillParam(RandomSkillEventType.RandomSkillBox, (int)learnNum));

    /// <summary>
    /// A dead player learns nothing, because his revival restores the skills that he had. The offer stays open, and the client answers it again.
    /// </summary>
    public override void SelectClientRandomSkill(ActorEntity actor, uint gid, int skillId)
    {
        // The check for a living player has to come first, because CheckSkillEvent removes the
        // offer when it accepts the answer. In the other order a dead player would lose his offer.
        if (actor is not PlayerEntity { IsDied: false } player || !m_randomSkillCtrl.CheckSkillEvent(player.m_roleId, gid, skillId, remove: true))
            return;

        ClientLearnSkill(player.m_roleId, skillId);
        // Waiting offers are looked at only after the chosen skill has been passed on and the
        // answered offer is gone.
        m_randomSkillCtrl.CheckWaitingList(player.m_roleId);
    }

    /// <inheritdoc cref="SelectClientRandomSkill"/>
    public override void SelectClientBoxRandomSkill(ActorEntity actor, uint boxGid, int skillCount)
    {
        // As with a single skill, life is checked before the call that removes the offer. The
        // skills to learn come from the stored offer, and all of them are learned.
        if (actor is not PlayerEntity { IsDied: false } player
            || !m_randomSkillCtrl.CheckBoxSkillEvent(player.m_roleId, boxGid, remove: true, out var skills))
        {
            return;
        }

        foreach (var skillId in skills)
            ClientLearnSkill(player.m_roleId, skillId);

        m_randomSkillCtrl.CheckWaitingList(player.m_roleId);
    }

    /// <summary>
    /// Replaces an offer by a new one. A second request for the same offer is ignored: the offer is resent every second, so it
    /// may be answered twice.
    /// </summary>
    public override void ClientReRandomSkill(ActorEntity actor, uint gid)
    {
        if (actor is not PlayerEntity { IsDied: false } player)
            return;

        if (m_randomSkillCtrl.CheckReRandomSkillEvent(player.m_roleId, gid, RandomSkillEventType.RandomSkillNormal))
            TriggerRandomSkillEvent(player.m_roleId);
        else
            BLogger.Note("ClientReRandomSkill error! name:{0}, get gid:{1}", actor.name, gid);
    }

    /// <summary>
    /// The types None and Supply have the same configured limit, though each is asked for
    /// separately. A type not listed here has practically no limit.
    /// </summary>
    public override int GetMaxLearnSkillCount(uint type) => (RandomSkillClasifyType)(byte)type switch
    {
        RandomSkillClasifyType.RandomSkillFuncATKType => m_levelBaseConfig.LearnAtkRandomSkillCount,
        RandomSkillClasifyType.RandomSkillFuncDefType => m_levelBaseConfig.LearnDefRandomSkillCount,
        RandomSkillClasifyType.RandomSkillFuncNoneType or RandomSkillClasifyType.RandomSkillFuncSupplyType => m_levelBaseConfig.LearnOtherRandomSkillCount,
        _ => int.MaxValue,
    };

    public override List<int> GetPlayerSkillLibraryList(ulong roleId) =>
        m_randomSkillCtrl.GetPlayerSkillLibraryList(roleId).ConvertAll(row => row.RandomSkillLibraryId);

    public override void SyncPlayerEntityData(
        ulong roleID, int hp, int reliveNum, int noDeathCount, int shield, int invincibleDeathNum, int totalInvincibleDeathNum)
    {
        if (FindPlayerAfterEnd(roleID) is not { } player)
            return;

        var data = player.ActorData;
        // DirectAddHp takes a change, not a new value, so the difference is passed: at 300 HP, a
        // synced value of 120 adds -180. Equal values skip the call.
        if (hp != data.HP)
            ActorEntityHelper.DirectAddHp(player, hp - data.HP);

        data.AutoReliveCnt = reliveNum;
        data.NoDeathCount = noDeathCount;
        data.Shield = shield;
        data.InvincibleDeathNum = invincibleDeathNum;
        data.TotalInvincibleDeathNum = totalInvincibleDeathNum;
        // Comes after the assignments, so that whatever is recalculated because of the mark starts
        // from the new values.
        data.MarkBaseImpactDirty();
        BLogger.Info("HP[{0}] AutoRelive[{1}] NoDeathCount[{2}] Shield[{3}]", hp, reliveNum, noDeathCount, shield);
    }

    public override void SyncPlayerEntityAttr(ulong roleID, ActorAttrData attrData)
    {
        if (FindPlayerAfterEnd(roleID) is not { } player)
            return;

        // Replaces the base attributes as a whole through Set, and then marks them as changed, as
        // SyncPlayerEntityData does.
        player.ActorData.m_baseData.Set(attrData);
        player.ActorData.MarkBaseImpactDirty();
    }

    public override void SyncPlayerSkill(ulong roleID, uint skillID) => FindPlayerAfterEnd(roleID)?.LearnSkill(skillID);

    protected override bool OnInit()
    {
        // Created before base.OnInit, so that the calculation already exists while the base
        // prepares the level.
        m_levelExpCalc = CreateExpCalc();
        return base.OnInit();
    }

    /// <summary>Creates the calculation of battle levels; null for a mode without experience.</summary>
    protected virtual LevelExpCalc? CreateExpCalc() => new(this, OnExpChange);

    protected override bool OnStart()
    {
        // The builder has to be in place before base.OnStart, so that map items created during the
        // start already go through m_itemMgr.
        if (HasMapItems)
            m_mapCtrl.SetMapItemBuilder(m_itemMgr);

        if (!base.OnStart())
            return false;

        // Reached only when the base start succeeded; a level that can't be played returns
        // earlier, without skill pools.
        m_randomSkillCtrl.Init(m_levelBaseConfig.RandomSkiilPoolID, m_levelBaseConfig.RandomSupplySkiilPoolID);
        return true;
    }

    /// <summary>Revives the player after a delay, or lets the host offer a revival.</summary>
    protected override void OnPlayerDie(ActorEntity actor)
    {
        // With no automatic revival left, only the event is sent and the player stays dead until
        // something else calls RelivePlayer.
        if (actor.ActorData.AutoReliveCnt < 1)
        {
            SendVisualEvent(EntityVisualEvent.LEVEL_SHOW_RELIVE, actor, canMerged: false);
        }
        else
        {
            // A timer still stored for this player is destroyed before the new one replaces it, so
            // one death can't be answered by two timers. Timers of other players keep running.
            var pending = m_autoReliveTimers.GetValueOrDefault(actor.ActorID);
            Context.timerMgr.DestroyTimer(ref pending);
            m_autoReliveTimers[actor.ActorID] = Context.timerMgr.CreateOnceTimer("auto relive timer", s_autoReliveTime, () => AutoRelive(actor));
        }

        // Done in both cases, because even a player with a revival left is dead for the two
        // seconds of the delay.
        MonsterMgr.RediscoverTargetActor(actor);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        m_itemMgr.DestroyAll();
    }

    private void AutoRelive(ActorEntity actor)
    {
        // The count isn't reduced when the timer starts, and it can change during the delay, so it
        // is checked again here.
        if (actor.ActorData.AutoReliveCnt < 1)
            return;

        RelivePlayer(actor, ParamConfigMgr.Instance.GetFloatParam(FuncIdDef.SkillReliveRecoveryHpPercent), cmdReliveType: 0);
        // Reduced before the event, so that its receivers can read the new count. With a count of
        // 1, this revival leaves 0, and the next death shows the revival choice instead.
        actor.ActorData.AutoReliveCnt--;
        SendVisualEvent(EntityVisualEvent.LEVEL_MAIN_ENTITY_DECREASE_AUTORELIVE, actor);
    }

    /// <summary>
    /// Stores the new level and experience before it requests offers, so code that handles a
    /// request sees the new level. Going from level 3 to 5 makes two requests; a gain within the
    /// same level makes none.
    /// </summary>
    private void OnExpChange(ActorEntity actor, ExpParam param)
    {
        SendVisualEvent(EntityVisualEvent.LEVEL_PLAYER_LV_EXP_CHANGE, param, canMerged: false);
        actor.ActorData.ExpLevel = param.newLv;
        actor.ActorData.Exp = param.newExp;
        for (var level = param.oldLv; level < param.newLv; level++)
            TriggerRandomSkillEvent(param.roleId);
    }

    /// <summary>Returns the player only after the battle has ended: the server's data must not change anything before, because it isn't recorded.</summary>
    private PlayerEntity? FindPlayerAfterEnd(ulong roleID)
    {
        // Null means either that the battle is still running or that no player has this id.
        // Callers then do nothing, so a call made too early only leaves a log entry.
        if (Context.IsBattleFinish)
            return Context.actorMgr.FindPlayerEntityByRoleId(roleID);

        BLogger.EditorFatal("只能在关卡结束后调用");
        return null;
    }
}
