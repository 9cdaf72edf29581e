/*
 * Applies a reported HP value to the world boss on the defending side. Merge folds several reports
 * into the runner that is already held, and OnRun then looks up the boss by its id and passes both
 * HP values on in one event. The actor given to OnRun plays no part.
 */
using ZorGame;

namespace BattleCore;

/// <summary>Reduces a world boss's HP to the value that the server last reported.</summary>
public sealed class BattleCmdSetWorldBossHP : BattleCmdRunTemplate<BattleCmdSetWorldBossHP>
{
    private FrameCmdSetWorldBossHP Data => CmdData.Data.SetWorldBossHP!;

    /// <summary>At most one such command runs per frame, with the lowest HP.</summary>
    public override bool Merge(BattleCmdRun cmdRun)
    {
        if (cmdRun is not BattleCmdSetWorldBossHP newer)
            return false;

        // The whole record is copied, so CurrHP and CurrHPCount come from the same report. With
        // 500 and 3 held, a report of 400 and 3 replaces both values, while one of 600 and 3
        // changes nothing.
        if (newer.Data.CurrHP < Data.CurrHP || newer.Data.CurrHPCount < Data.CurrHPCount)
            newer.Data.CopyTo(ref CmdData.Data.SetWorldBossHP!);

        // True even if nothing was copied: the newer report is then not lower in either value, so
        // it can be dropped.
        return true;
    }

    protected override void OnRun(ActorEntity? entity)
    {
        var boss = FindBoss(Data.CurBossId);
        if (!ActorEntityHelper.Exists(boss))
            return;

        ActorEntityEventHelper.SetWorldBossHp(boss, Data.CurrHP, Data.CurrHPCount);
        BLogger.Info("set world boss hp: {0}, new hp:{1}", Data.CurrHP, boss.ActorData.HP);
    }

    private MonsterEntity? FindBoss(uint bossId)
    {
        foreach (var actor in Context.actorMgr.GetAllActorsBySide(ActorEntitySide.SideDef))
        {
            if (actor.ActorType != ActorEntityType.eMonster)
                continue;

            // An actor whose type says monster but whose class differs is logged and skipped, and
            // the search goes on.
            if (actor is not MonsterEntity monster)
                BLogger.EditorFatal("invalid actor type");
            else if (monster.Cfg.MonsterID == bossId && monster.IsWorldBoss())
                return monster;
        }

        return null;
    }
}
