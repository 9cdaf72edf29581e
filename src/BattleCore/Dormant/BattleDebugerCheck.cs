/*
 * Decides whether two battles are in the same state and names the first mismatch with a result
 * code. CheckBattleSync compares actor snapshots, then bullets, then actors, then the players'
 * statistics, and stops at the first group that differs. For the first three groups CheckPairs
 * walks two lists side by side and passes each pair to a check, so the order of the lists counts
 * as state too. A failing code travels back up through the callers, which can add warnings on the
 * way, from the detail to the group. The class keeps no state of its own.
 */
using ZorGame;
using static BattleCore.BattleDebugerCheckResult;

namespace BattleCore;

/// <summary>Compares the state of two battles that ran the same commands, bit by bit, and logs the first difference.</summary>
public static class BattleDebugerCheck
{
    /// <summary>
    /// Both battles must have finished the same frame, because the values are compared as they
    /// stand. BattleNativeStepDebugger ensures this by comparing the frame ids and running the
    /// shadow battle's job first.
    /// </summary>
    public static BattleDebugerCheckResult CheckBattleSync(Battle battle1, Battle battle2)
    {
        BattleContext context1 = battle1.Context, context2 = battle2.Context;
        var ret = CheckActorSnapshotMgr(context1.actorSnapshotMgr, context2.actorSnapshotMgr);
        if (ret != CheckOK)
            return Warn(ret, "CheckActorSnapshotMgr failed: {0}", ret);

        ret = CheckBulletMgr(context1.bulletMgr, context2.bulletMgr);
        if (ret != CheckOK)
            return Warn(ret, "CheckBulletMgr failed: {0}", ret);

        // The player statistics are compared after the actors have matched. Both share the warning
        // below, so a "CheckActorMgr failed" with a Player code comes from CheckPlayerActor.
        ret = CheckActorMgr(context1.actorMgr, context2.actorMgr);
        if (ret == CheckOK)
            ret = CheckPlayerActor(context1.actorMgr, context2.actorMgr);

        return ret == CheckOK ? ret : Warn(ret, "CheckActorMgr failed: {0}", ret);
    }

    /// <summary>
    /// CheckPairs needs lists of equal length, so the counts are compared first. When they differ,
    /// the ids of both lists are logged to show which actor is extra or missing.
    /// </summary>
    private static BattleDebugerCheckResult CheckActorSnapshotMgr(ActorSnapshotMgr mgr1, ActorSnapshotMgr mgr2)
    {
        List<ActorSnapshot> list1 = mgr1.GetActorSnapshotForDebug(), list2 = mgr2.GetActorSnapshotForDebug();
        if (list1.Count == list2.Count)
            return CheckPairs(list1, list2, CheckActorSnapshot, snapshot => snapshot.actorId);

        BLogger.Warning("snapShotListCnt {0} vs {1} not match ret:{2}", list1.Count, list2.Count, (int)SnapshotCnt);
        DumpIds("snapShotList1", list1, snapshot => snapshot.actorId);
        DumpIds("snapShotList2", list2, snapshot => snapshot.actorId);
        return SnapshotCnt;
    }

    private static BattleDebugerCheckResult CheckActorSnapshot(ActorSnapshot s1, ActorSnapshot s2)
    {
        // MaxHP is compared before the id. If actor 5 with 100 is paired with actor 6 with 200,
        // the result is therefore SnapshotActorMaxHP, not SnapshotActorId; the ids then appear in
        // the warning of CheckPairs.
        if (s1.attrData.MaxHP != s2.attrData.MaxHP)
            return Warn(SnapshotActorMaxHP, "Snapshot attrData err: {0}, {1}", s1.attrData.MaxHP, s2.attrData.MaxHP);

        if (s1.actorId != s2.actorId)
            return Warn(SnapshotActorId, "Snapshot actorId err: {0}, {1}", s1.actorId, s2.actorId);

        if (s1.currPos != s2.currPos)
            return Warn(SnapshotPos, "Snapshot pos err: {0}, {1}. actorId:{2}", s1.currPos, s2.currPos, s1.actorId);

        if (s1.currForward != s2.currForward)
            return Warn(SnapshotForward, "Snapshot forward err: {0}, {1}. actorId:{2}", s1.currForward, s2.currForward, s1.actorId);

        if (s1.actorEntitySide != s2.actorEntitySide)
            return Warn(SnapshotActorSide, "Snapshot actorEntitySide err: {0}, {1}. actorId:{2}", s1.actorEntitySide, s2.actorEntitySide, s1.actorId);

        return CheckOK;
    }

    private static BattleDebugerCheckResult CheckBulletMgr(BulletMgr mgr1, BulletMgr mgr2)
    {
        List<Bullet> list1 = mgr1.m_listBullet, list2 = mgr2.m_listBullet;
        if (list1.Count == list2.Count)
            return CheckPairs(list1, list2, CheckBullet, bullet => bullet.name);

        BLogger.Warning("listBullet1Cnt {0} vs {1} not match ret:{2}", list1.Count, list2.Count, (int)BulletCnt);
        // Unequal counts are reported with the skill ids of the bullets, while a pair that differs
        // is reported with the bullets' names.
        DumpIds("bulletList1", list1, bullet => bullet.m_skillId);
        DumpIds("bulletList2", list2, bullet => bullet.m_skillId);
        return BulletCnt;
    }

    private static BattleDebugerCheckResult CheckBullet(Bullet b1, Bullet b2)
    {
        // The skill comes first, so that the later messages can give one skill id for both
        // bullets.
        if (b1.m_skillId != b2.m_skillId)
            return Warn(BulletSkill, "bullet skillId err: {0}, {1}", b1.m_skillId, b2.m_skillId);

        if (b1.transform.position != b2.transform.position)
            return Warn(BulletPos, "bullet pos err: {0}, {1}. skillId:{2}", b1.transform.position, b2.transform.position, b1.m_skillId);

        if (b1.transform.forward != b2.transform.forward)
            return Warn(BulletForward, "bullet forward err: {0}, {1}. skillId:{2}", b1.transform.forward, b2.transform.forward, b1.m_skillId);

        return CheckOK;
    }

    private static BattleDebugerCheckResult CheckActorMgr(ActorEntityMgr mgr1, ActorEntityMgr mgr2)
    {
        List<ActorEntity> list1 = mgr1.GetAllActors(), list2 = mgr2.GetAllActors();
        return list1.Count == list2.Count
            ? CheckPairs(list1, list2, CheckActor, actor => actor.name)
            : Warn(ActorMgrActorCnt, "actorMgrActorCnt {0} vs {1} not match ret:{2}", list1.Count, list2.Count, (int)ActorMgrActorCnt);
    }

    /// <summary>
    /// Most mismatches return just their code here, and CheckPairs then logs it with the names of
    /// both actors. The id comes first, so that the later values belong to the same actor.
    /// </summary>
    private static BattleDebugerCheckResult CheckActor(ActorEntity a1, ActorEntity a2)
    {
        if (a1.ActorID != a2.ActorID)
            return ActorMgrActorId;

        if (a1.IsDied != a2.IsDied)
            return BattleDebugerCheckResult.ActorDieState;

        if (a1.IsDestroyed != a2.IsDestroyed)
            return ActorDestroyState;

        if (a1.ActorEntitySide != a2.ActorEntitySide)
            return ActorSide;

        // Both actors have the same IsDied by now, so testing one is enough. For dead actors HP,
        // position, skills and the rest are not compared.
        return a1.IsDied ? CheckOK : CheckLivingActor(a1, a2);
    }

    /// <summary>
    /// Expects two actors with the same id that are both alive. A difference in MP, for example,
    /// returns ActorMP without a message of its own, while positions and directions are logged with
    /// both values.
    /// </summary>
    private static BattleDebugerCheckResult CheckLivingActor(ActorEntity a1, ActorEntity a2)
    {
        ActorData data1 = a1.ActorData, data2 = a2.ActorData;
        if (data1.HP != data2.HP)
            return ActorHP;

        if (data1.AttrData.MaxHP != data2.AttrData.MaxHP)
            return Warn(ActorMaxHP, "hp: {0}, {1}", data1.AttrData.MaxHP, data2.AttrData.MaxHP);

        if (data1.MP != data2.MP)
            return ActorMP;

        if (data1.Exp != data2.Exp)
            return ActorExp;

        if (data1.ExpLevel != data2.ExpLevel)
            return ActorExpLevel;

        if (a1.Position != a2.Position)
            return Warn(ActorPos, "pos: {0}, {1}", a1.Position, a2.Position);

        if (a1.Forward != a2.Forward)
            return Warn(ActorForward, "forward: {0}, {1}", a1.Forward, a2.Forward);

        if (data1.InvincibleDeathNum != data2.InvincibleDeathNum)
            return Warn(ActorInvincibleDeathNum, "invincibleDeathNum: {0}, {1}", data1.InvincibleDeathNum, data2.InvincibleDeathNum);

        if (data1.TotalInvincibleDeathNum != data2.TotalInvincibleDeathNum)
            return Warn(ActorTotalInvincibleDeathNum, "totalInvincibleDeathNum: {0}, {1}", data1.TotalInvincibleDeathNum, data2.TotalInvincibleDeathNum);

        return CheckRandomSkills(a1.GetSkillData(), a2.GetSkillData());
    }

    /// <summary>
    /// Compares the skills by index, so the same skills in another order count as a difference. If
    /// either list is null, there is nothing to compare and the result is CheckOK.
    /// </summary>
    private static BattleDebugerCheckResult CheckRandomSkills(List<SkillData>? skills1, List<SkillData>? skills2)
    {
        if (skills1 is null || skills2 is null)
            return CheckOK;

        if (skills1.Count != skills2.Count)
            return Warn(ActorRandomSkillData, "RandomSkill Count: {0}, {1}", skills1.Count, skills2.Count);

        for (var i = 0; i < skills1.Count; i++)
        {
            SkillData skill1 = skills1[i], skill2 = skills2[i];
            if (skill1 != skill2)
            {
                return Warn(
                    ActorRandomSkillData, "RandomSkill id1:{0} level{1},and id2:{2} level{3}  ",
                    skill1.SkillID, skill1.SkillLv, skill2.SkillID, skill2.SkillLv);
            }
        }

        return CheckOK;
    }

    /// <summary>
    /// Compares kills and damage totals of the players by index. It logs its own messages with the
    /// actor id, because it doesn't go through CheckPairs.
    /// </summary>
    private static BattleDebugerCheckResult CheckPlayerActor(ActorEntityMgr mgr1, ActorEntityMgr mgr2)
    {
        List<ActorEntity> list1 = mgr1.GetPlayerEntityList(), list2 = mgr2.GetPlayerEntityList();
        for (var i = 0; i < list1.Count; i++)
        {
            // The index test must stay first, because it keeps list2[i] from being read past its
            // end. With two players in list1 and one in list2, the pass with i = 1 returns
            // ActorMgrActorCnt.
            if (i >= list2.Count || list1[i] is not PlayerEntity p1 || list2[i] is not PlayerEntity p2)
                return Warn(ActorMgrActorCnt, "player is null");

            if (p1.killMonsterNumber != p2.killMonsterNumber)
                return Warn(PlayerKillMonster, "player kill monster err: {0}, {1}. actorId:{2}", p1.killMonsterNumber, p2.killMonsterNumber, p1.ActorID);

            if (p1.RealTotalDamage != p2.RealTotalDamage)
                return Warn(PlayerDamage, "player RealTotalDamage err: {0}, {1}. actorId:{2}", p1.RealTotalDamage, p2.RealTotalDamage, p1.ActorID);

            if (p1.RealTotalDamageCnt != p2.RealTotalDamageCnt)
                return Warn(PlayerDamageCnt, "player RealTotalDamageCnt err: {0}, {1}. actorId:{2}", p1.RealTotalDamageCnt, p2.RealTotalDamageCnt, p1.ActorID);
        }

        return CheckOK;
    }

    /// <summary>
    /// The caller must have checked that both lists have the same length, since the index runs to
    /// list1.Count and is used for both. The name function supplies what identifies an entry in the
    /// log.
    /// </summary>
    private static BattleDebugerCheckResult CheckPairs<T>(
        List<T> list1, List<T> list2, Func<T, T, BattleDebugerCheckResult> check, Func<T, object> name)
    {
        for (var i = 0; i < list1.Count; i++)
        {
            var ret = check(list1[i], list2[i]);
            // The first failing pair ends the loop. Its check may already have logged the values,
            // and this warning adds which entries they belong to.
            if (ret != CheckOK)
                return Warn(ret, "actor {0} vs {1} not match ret:{2}", name(list1[i]), name(list2[i]), ret);
        }

        return CheckOK;
    }

    /// <summary>
    /// Writes the ids in one line: for the ids 3 and 7 of snapShotList1 it logs
    /// "snapShotList1:[3|7|]". The finished text is passed as an argument, not as the format.
    /// </summary>
    private static void DumpIds<T>(string listName, List<T> list, Func<T, uint> id) =>
        BLogger.Warning("{0}", $"{listName}:[{string.Concat(list.Select(entry => id(entry) + "|"))}]");

    /// <summary>
    /// Returns the given result unchanged, so that a check can log and return in one statement.
    /// </summary>
    private static BattleDebugerCheckResult Warn(BattleDebugerCheckResult result, string format, params object?[] args)
    {
        BLogger.Warning(format, args);
        return result;
    }
}
