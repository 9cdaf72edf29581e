/*
 * Takes the hero's state as text before, shortly after and long after his form, retainers and
 * machines are started directly through the battle's logic, without player input. DescribeHero
 * both steps the battle and builds the list, and SummonAll ends with such a call, so all three
 * results come from one continuous battle.
 */
using BattleCore;
using PracticeServer.Tests.Requests;
using PracticeServer.Tests.Story;

namespace PracticeServer.Tests.Trial;

/// <summary>Checks that temporary companions and forms disappear again and leave the hero unchanged.</summary>
public sealed class TemporaryEffectTests : ServerTest
{
    // Monsters keep spawning in this level, so that the battle doesn't end early.
    private const uint c_stage = 502, c_sword = 10001;
    private const int c_seconds = 40, c_healthFactor = 1000;

    [Fact]
    public async Task Transformations_retainers_and_machines_leave_no_lasting_effect()
    {
        var (before, during, after) = await BattleHost.Run(() =>
        {
            // The multiplication runs first and its result goes to both fields: a maximum of 500
            // becomes 500,000, and he starts with full health.
            var battle = new StoryBattle(c_stage, TrialHero.CreateEvening(Server, c_sword).Player.Role, seed: 5, moves: false, chooses: false, static fighter =>
                fighter.PlayerData.ActorRunData.Hp = fighter.PlayerData.AttrData.MaxHP *= c_healthFactor);
            // The tuple is evaluated from left to right, which puts the summoning between the two
            // descriptions.
            return (DescribeHero(battle, 1), SummonAll(battle), DescribeHero(battle, c_seconds));
        });
        Assert.Equal(["Attack", "Buff", "eMenKe", "eShenJi"], during.Except(before).Select(static sign => sign.Split(' ')[0]).Distinct().Order());
        // Lists are compared element by element, so companions and buffs must also be back in the
        // same order, with the same stacks.
        Assert.Equal(before, after);
    }

    private static List<string> SummonAll(StoryBattle battle)
    {
        var (hero, level) = (battle.Hero, battle.Battle.Context.logic!);
        var own = hero.CreateData.m_playerParam!;
        ActorEntityEventHelper.SetActorBianShenStart(hero, (uint)hero.ActorData.BianShenEntrys[0]!.m_bianShenType);
        foreach (var retainer in own.m_allMenKeList)
            level.HandelCreateMenKeOperate(hero, (uint)retainer.m_menKeID);

        foreach (var machine in own.m_allShenJiList)
            level.HandelCreateShenJiOperate(hero, machine.ShenJiID);

        // One second is short enough to find the effects still active, which the test requires.
        return DescribeHero(battle, 1);
    }

    /// <summary>The hero's companions and effects after some seconds.</summary>
    private static List<string> DescribeHero(StoryBattle battle, int seconds)
    {
        for (var i = 0; i < StoryBattle.Fps * seconds; i++)
            battle.Step();

        Assert.False(battle.IsOver);
        var (hero, attrs) = (battle.Hero, battle.Hero.ActorData.AttrData);
        return
        [
            .. hero.Context.actorMgr.GetAllActorsBySide(hero.ActorEntitySide).Select(static friend => $"{friend.ActorType} {friend.ActorID}"),
            .. hero.BuffMgr!.Buffs.Select(static buff => $"Buff {buff.BuffID} {buff.BuffStackNum}"),
            $"Attack {attrs.Damage}", $"Health {attrs.MaxHP}", $"Speed {attrs.MoveSpeed}",
        ];
    }
}
