/*
 * Runs one battle with the hero's moves and choices switched off and compares three snapshots of
 * him, each a list of strings. Read advances the battle before it takes a snapshot, so the order
 * matters: one second of play, then the calls and another second, then the long wait. Since the
 * snapshots are text, later frames can't alter them.
 */
using BattleCore;
using PracticeServer.Tests.Requests;
using PracticeServer.Tests.Story;

namespace PracticeServer.Tests.Trial;

/// <summary>Checks that temporary companions and forms disappear again and leave the hero unchanged.</summary>
public sealed class PassingTests : ServerTest
{
    // Enemies keep coming in this level, so that nobody wins it in that time.
    private const uint c_stage = 502, c_sword = 10001;
    /// <summary>
    /// The wait must outlast whatever Call starts, and the hero must survive it, hence the factor
    /// on his health.
    /// </summary>
    private const int c_seconds = 40, c_sturdy = 1000;

    [Fact]
    public async Task A_form_a_retainer_and_a_machine_leave_the_hero_as_he_was()
    {
        var (before, during, after) = await BattleHost.Run(() =>
        {
            var battle = new StoryBattle(c_stage, TrialHero.Grown(Server, c_sword).Player.Role, seed: 5, moves: false, chooses: false, static fighter =>
                fighter.PlayerData.ActorRunData.Hp = fighter.PlayerData.AttrData.MaxHP *= c_sturdy);
            return (Read(battle, 1), Call(battle), Read(battle, c_seconds));
        });
        // Except keeps lines whose text is new, so an attack going from 100 to 120 leaves "Attack
        // 120", cut to "Attack". Health and Speed aren't in the list, so they must stay the same
        // even while the effects last.
        Assert.Equal(["Attack", "Buff", "eMenKe", "eShenJi"], during.Except(before).Select(static sign => sign.Split(' ')[0]).Distinct().Order());
        Assert.Equal(before, after);
    }

    private static List<string> Call(StoryBattle battle)
    {
        var (hero, level) = (battle.Hero, battle.Battle.Context.logic!);
        var own = hero.CreateData.m_playerParam!;
        ActorEntityEventHelper.SetActorBianShenStart(hero, (uint)hero.ActorData.BianShenEntrys[0]!.m_bianShenType);
        foreach (var retainer in own.m_allMenKeList) level.HandelCreateMenKeOperate(hero, (uint)retainer.m_menKeID);
        foreach (var machine in own.m_allShenJiList) level.HandelCreateShenJiOperate(hero, machine.ShenJiID);
        return Read(battle, 1);
    }

    /// <summary>The hero's companions and effects after some seconds.</summary>
    private static List<string> Read(StoryBattle battle, int seconds)
    {
        for (var i = 0; i < StoryBattle.Fps * seconds; i++) battle.Step();
        // Checked after the steps, so that no snapshot comes from a battle that has ended.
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
