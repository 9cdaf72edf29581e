/*
 * Passes calls between the battle simulation and the client. In one direction, OnEntityEvent takes
 * the parameter that the owning BattleLevelLogic holds for the current event and hands it to the
 * UI, the level manager, the players' run data or the current lineup mode. In the other, the
 * getters and Sync methods forward to that owner. SetOwner has to come before a battle's events
 * and Destroy ends the link; without an owner the getters give 0 or null and the Sync methods do
 * nothing. m_isVisitMode keeps skill choices, the revive window and reports to the server out of
 * replays.
 */
using System.Numerics;
using BattleCore;
using net;

namespace Q9Game;

/// <summary>Shows the player what happens in the level's simulation, and reads its state. One instance serves all battles.</summary>
public sealed class LevelLogicVisual : IEntityVisual
{
    /// <summary>Ids of the common effects on a revived hero.</summary>
    private static readonly uint[] s_reviveEffects = [1, 36];

    /// <summary>
    /// Runs parallel to s_reviveEffects: slot i holds the id of the effect last created from config
    /// i, and 0 before the first. There is one set for all heroes, so a second revival ends the
    /// effects of the one before, even on another hero.
    /// </summary>
    private readonly ulong[] m_reviveEffectIds = new ulong[s_reviveEffects.Length];
    private BattleLevelLogic? m_owner;

    /// <summary>A replay is running, in which the player has no choices.</summary>
    public bool m_isVisitMode { get; set; }

    private static IBattleUI UI => GameEvent.Get<IBattleUI>();

    public void SetOwner(BattleLevelLogic entity) => m_owner = entity;

    public void Destroy()
    {
        // From here on an event finds no parameter, so no case that asks for a parameter type can
        // match.
        m_owner = null;
        Array.ForEach(m_reviveEffectIds, static id => EffectSys.Instance.DestroyEffect(id));
    }

    /// <summary>Seconds since monsters began to appear.</summary>
    public float GetRefreshMonsterTime() => m_owner?.GetRefreshMonsterTime().AsFloat() ?? 0;

    /// <summary>Seconds from then until the last ones appear; 0 if unknown.</summary>
    public float GetMaxRefreshMonsterTime() => m_owner?.GetMaxRefreshMonsterTime().AsFloat() ?? 0;

    /// <summary>Seconds left until the time limit.</summary>
    public float GetCurBattleLimitTime() => m_owner?.GetCurBattleLimitTime().AsFloat() ?? 0;

    public float GetCurBattleRunTime() => m_owner?.GetCurBattleRunTime().AsFloat() ?? 0;

    /// <summary>The whole time limit of a bounty, in seconds.</summary>
    public float GetEscortBattleEndTime() => m_owner?.GetEscortBattleEndTime().AsFloat() ?? 0;

    public int GetPlayerSkillLevel(ulong roleID, uint skillID) => m_owner?.GetPlayerSkillLevel(roleID, skillID) ?? 0;

    /// <summary>
    /// Without an owner the result is null, not an empty list, so callers have to tell the two
    /// apart.
    /// </summary>
    public List<int>? GetPlayerSkillLibraryList(ulong roleId) => m_owner?.GetPlayerSkillLibraryList(roleId);

    public void SyncPlayerAttr(ulong roleID, ActorAttrData attrData) => m_owner?.SyncPlayerEntityAttr(roleID, attrData);

    public void SyncPlayerSkill(ulong roleID, uint skillID) => m_owner?.SyncPlayerSkill(roleID, skillID);

    /// <summary>Takes over values from a message of the server, which has only zeros if it is about other things.</summary>
    public void SyncPlayerData(ulong roleID, CSLevelActorRunData data)
    {
        // The OR is 0 only if all six values are 0. With Shield 5 and the rest 0 it is 5, so the
        // message is taken over whole, including its HP of 0.
        if ((data.AutoReliveNum | data.Hp | data.NoDeathCount | data.Shield | data.InvincibleDeathNum | data.TotalInvincibleDeathNum) == 0)
            return;

        m_owner?.SyncPlayerEntityData(
            roleID, data.Hp, data.AutoReliveNum, data.NoDeathCount, data.Shield, data.InvincibleDeathNum, data.TotalInvincibleDeathNum);
    }

    /// <summary>
    /// A case needs both the event id and the parameter's type to match, and cases are tried from
    /// top to bottom. An event that fits none, or whose condition fails, is dropped silently.
    /// </summary>
    public void OnEntityEvent(EntityVisualEvent eventId)
    {
        var battle = BattleSys.Instance;
        switch (eventId, m_owner?.EventParam.m_currEventParam)
        {
            case (EntityVisualEvent.ACTOR_TEAM_GAIN_EFFECT, BattleTeamGainParam gain):
                UI.OnActorTeamGainStateChg(gain.roleid, gain.needChange);
                break;
            case (EntityVisualEvent.LEVEL_SHOW_MONSTER_WAVE, LevelMonsterWaveParam wave):
                GameEvent.Get<IBattleLogic>().ShowMonsterWaveInfo(wave);
                break;
            // A teammate's offer arrives here too, but only the local player's may open a choice.
            case (EntityVisualEvent.LEVEL_START_LEVEL_EVENT, LevelEventParam offer) when CanChoose(offer.RoleId):
                battle.m_levelMgr.LearnSkillCtrl.OnLearnRandomSkillEvent(offer);
                break;
            case (EntityVisualEvent.LEVEL_PLAYER_LEARN_BOX_SKILL, LevelBoxEventParam offer) when CanChoose(offer.RoleId):
                battle.m_levelMgr.LearnSkillCtrl.OnLearnBoxSkillEvent(offer);
                break;
            case (EntityVisualEvent.LEVEL_XIANDAOXUNDAN_BUY_SKILL_SHOP, LevelSkillShopEventParam offer) when CanChoose(offer.RoleId):
                battle.m_levelMgr.LearnSkillCtrl.OnRandomSkillShopEvent(offer);
                break;
            // The same event has a second case at the end of the switch. This one comes first, so
            // an endless battle gets its own window even if a lineup mode is set.
            case (EntityVisualEvent.LEVEL_START_ROLL_SKILL, BattleRollSkillEventParam offer) when battle.IsEndless() && !m_isVisitMode:
                UI.ShowEndlessStartSkillUI(offer);
                break;
            case (EntityVisualEvent.LEVEL_ELEMENTTOWER_WAVE, List<uint> waves):
                ElementTowerDataMgr.Instance.SetCurElementTowerWaveConfigs(waves);
                break;
            // The window doesn't open at once: LevelMgr starts a timer and checks again whether
            // the hero is still dead.
            case (EntityVisualEvent.LEVEL_SHOW_RELIVE, PlayerEntity player) when IsLocalPlayer(player.m_roleId):
                battle.m_levelMgr.ShowReliveUI();
                break;
            case (EntityVisualEvent.LEVEL_END, BattleEndReasonParam end):
                // This doesn't leave the battle at once. It sends the request for the result or
                // puts leaving off by a frame, so the lines below still run within the battle.
                battle.m_levelMgr.OnLevelEnd(end.m_endReason);
                if (end.m_endReason == BattleEndReason.Reason_KillAllMonster)
                    GameEvent.Get<IBattleLogic>().OnKillAny();

                break;
            // Reports the hero's state after an automatic revival is used up. The condition also
            // keeps a replay from sending anything to the server.
            case (EntityVisualEvent.LEVEL_MAIN_ENTITY_DECREASE_AUTORELIVE, PlayerEntity player) when IsLocalPlayer(player.m_roleId):
                LevelNetMsgMgr.Instance.ReportLevelRunDataReq(player.ActorData);
                break;
            case (EntityVisualEvent.LEVEL_PLAYER_ENTITY_RELIVE, PlayerEntity player):
                // Applies to teammates and replays as well; only the closing of the revive window
                // below is limited to the main player.
                if (player.visual is GamePlayer hero)
                {
                    // A transformation that ended while he lay dead has left its model.
                    if (!player.IsBianShenState())
                        hero.RefreshDisplay();

                    ShowRevival(hero);
                }

                if (player == battle.GetMainPlayerEntity())
                    UI.CloseReliveUI();

                break;
            case (EntityVisualEvent.PVP_BATTLE_PLAYER_KDDATE_CHANGE, BattlePvpPlayerInfo duelist):
                GameEvent.Get<IPvpUI>().SendBattlePvpPlayerInfo(duelist);
                break;
            case (EntityVisualEvent.LEVEL_PLAYER_LV_EXP_CHANGE, ExpParam exp):
                battle.GetRunData(exp.roleId)?.OnLevelResult(exp.newLv, (uint)exp.newExp);
                break;
            // A count of 0 matches no case, so no countdown is shown.
            case (EntityVisualEvent.LEVEL_SHOW_BEGIN_COUNT_DOWN, int seconds and not 0):
                UI.OnEnterStageLeftTime((uint)seconds, false);
                break;
            case (EntityVisualEvent.LEVEL_PLAYER_LEARN_SKILL, LearnSkillParam learned):
                learned.SkillList.ForEach(skill => battle.GetRunData(learned.RoleId)?.AddSkill((uint)skill, false));
                break;

            // Against the world boss they are known from the start.
            case (EntityVisualEvent.LEVEL_PLAYER_LEARN_SKILLS, LearnSkillsParam learned) when battle.IsEndless():
                learned.SkillList.ForEach(skill => battle.GetRunData(learned.RoleId)?.AddSkill(skill.SkillID, false));
                break;
            // Shares its parameter type with learning, but here SkillList names the skills to take
            // away.
            case (EntityVisualEvent.LEVEL_PLAYER_REMOVE_LEARN_SKILL, LearnSkillParam forgotten):
                forgotten.SkillList.ForEach(skill => battle.GetRunData(forgotten.RoleId)?.RemoveSkill((uint)skill));
                break;
            // Accepts any parameter, even null. A monster that gets through ends the battle with
            // the same reason as the hero's death.
            case (EntityVisualEvent.LEVEL_MONSTER_GOTO_END_POS, _):
                battle.StopBattle(BattleEndReason.Reason_Player_Dead);
                break;
            // Normal battles show no wave count, except in the mystical grotto. Without a lineup
            // mode only the UI is updated.
            case (EntityVisualEvent.LEVEL_WAVE_COUNT_REFRESH, int count) when !battle.IsNormal() || battle.IsMysticalGrotto():
                LineupMode.CurrentBattleMode?.Battle.CurrBattleWave = count;
                UI.RefreshWaveCount(count);
                break;
            // The list must have exactly two entries, the actor's id and the damage: [7, 250] adds
            // 250 damage for actor 7, provided that it exists and is a world boss.
            case (EntityVisualEvent.LEVEL_WORLD_BOSS_SYNC_HP, List<int> and [var bossId, var loss]):
                if (ActorManager.Instance.GetActorByID((uint)bossId) is { } boss && boss.IsWorldBoss())
                    BattleBossHpHelp.Add(boss, new() { damage = loss });

                break;
            case (EntityVisualEvent.LEVEL_WUGUANZHENGBA_SET_RANDOM_WAVE or EntityVisualEvent.LEVEL_ROYAL_BATTLE_SET_RANDOM_WAVE, List<int> unitIds):
                LineupMode.CurrentBattleMode?.Battle.SetWaves(unitIds);
                break;
            // Reached only when the endless case above hasn't matched. The roll is stored before
            // the window opens, as the window isn't handed it here.
            case (EntityVisualEvent.LEVEL_START_ROLL_SKILL, BattleRollSkillEventParam roll) when !m_isVisitMode && LineupMode.CurrentBattleMode is { } lineup:
                lineup.Battle.SetBattleSkillList(roll);
                lineup.Windows.Open<LineupStartUI>(static window => window.RefreshUI());
                break;
        }
    }

    private void ShowRevival(GameActor actor)
    {
        for (var i = 0; i < s_reviveEffects.Length; i++)
        {
            // A missing config skips just this effect, and its slot keeps the old id.
            if (CommonEffectConfigMgr.Instance.GetCommonEffectConfig(s_reviveEffects[i]) is not { } cfg)
                continue;

            // Has to precede the assignment below, which overwrites the only record of the old id.
            EffectSys.Instance.DestroyEffect(m_reviveEffectIds[i]);
            var place = new EffectPos();
            place.Init(actor, new EffectVisualDummyParam(DummyPoint.DM_ACTOR_S_ROOT, Vector3.Zero));
            m_reviveEffectIds[i] = EffectSys.Instance.CreateFollowingEffect(
                cfg.EffectPath, place, actor.Forward, cfg.Scale, cfg.DurTime, cfg.DelayDestroyTime, syncRot: true,
                SkillEffectSortlayer.SORTLAYER_ACTOR_TOP, default);
        }
    }

    /// <summary>
    /// Replays are already ruled out by IsLocalPlayer, which is also false while there is no player
    /// data, as no id equals null.
    /// </summary>
    private bool CanChoose(ulong roleId) => IsLocalPlayer(roleId) && BattleSys.Instance.IsInBattle();

    /// <summary>Whether the role is that of the local player; never in a replay.</summary>
    private bool IsLocalPlayer(ulong roleId) => !m_isVisitMode && roleId == DataCenterSys.Instance.m_curPlayerData?.roleid;
}
