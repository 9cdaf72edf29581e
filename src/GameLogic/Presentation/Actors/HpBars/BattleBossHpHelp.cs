using BattleCore;
using Engine;

namespace Q9Game;

/// <summary>Queues of HP changes for the HP bars of bosses, the oldest first.</summary>
public static class BattleBossHpHelp
{
    private static readonly PerRun<Dictionary<uint, List<BattleBossHpData>>> s_bossHpDatas = new(static () => []);

    /// <summary>Queues a change of a boss's HP, or merges it into the last one. Other actors are ignored.</summary>
    public static void Add(GameActor actor, DamageInfo info)
    {
        if (actor is not GameMonster { BindEntity.ActorData: { } boss } || !actor.IsBoss())
            return;

        var hp = ((long)boss.AttrData.MaxHP * (boss.HpCount - 1)) + boss.HP; // over all bars
        var isFirst = !s_bossHpDatas.Value.TryGetValue(actor.ActorID, out var datas);
        if (isFirst)
            s_bossHpDatas.Value.Add(actor.ActorID, datas = []);

        if (datas is [.., var last] && last.CanMerge(actor, info.damage))
        {
            last.Merge(info.damage, hp);
            return;
        }

        var data = GameMemPool<BattleBossHpData>.Instance.Alloc();
        data.OnCreate(actor);
        data.Merge(info.damage, hp);
        datas!.Add(data);
        if (isFirst)
            GameEvent.Get<IBattleLogic>().BossHpChange(actor);
    }

    public static List<BattleBossHpData>? GetBattleBossHpDatas(uint actorId) => s_bossHpDatas.Value.GetValueOrDefault(actorId);

    /// <summary>Removes the queue of a boss, and hides the HP bar.</summary>
    public static void Remove(uint actorId)
    {
        if (s_bossHpDatas.Value.Remove(actorId, out var datas))
            datas.ForEach(GameMemPool<BattleBossHpData>.Instance.Free);

        GameEvent.Get<IBattleLogic>().HideBossHpNode();
    }

    /// <summary>Removes all queues, as the level is left.</summary>
    public static void Clear()
    {
        foreach (var datas in s_bossHpDatas.Value.Values)
            datas.ForEach(GameMemPool<BattleBossHpData>.Instance.Free);

        s_bossHpDatas.Value.Clear();
    }
}
