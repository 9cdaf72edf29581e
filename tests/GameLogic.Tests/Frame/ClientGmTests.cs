/*
 * Checks the developer console: how a line becomes a command, how its history is browsed, and when
 * cheats are available. Handlers write to Calls or BattleGms, which the tests compare with the
 * lines sent.
 */
using Q9Game;
using ZorGame;

namespace GameLogic.Tests.Frame;

public class ClientGmTests : FrameTest
{
    private readonly ClientGm m_gm = new();

    [Fact]
    public void A_line_is_a_command_and_its_words()
    {
        m_gm.RegGmCmd("say", args => Calls.AddRange(args));
        // The first handler of a name stays and this one is ignored.
        m_gm.RegGmCmd("say", _ => Calls.Add("taken already"));

        // "Say c" finds no command because case matters, and blank lines do nothing.
        foreach (var line in new[] { "  say a   b\t ", "Say c", "", " " }) m_gm.HandleClientGM(line);

        Assert.Equal(["a", "b"], Calls);
    }

    [Fact]
    public void The_history_goes_back_from_the_newest_line_and_begins_again()
    {
        Assert.Equal((false, ""), Line(0));
        m_gm.AddCommend("old");
        m_gm.AddCommend("new");
        // Index 0 is the newest line. Past the oldest, the result is false but carries the newest
        // line again.
        Assert.Equal([(true, "new"), (true, "old"), (false, "new"), (false, "")], [Line(0), Line(1), Line(2), Line(-1)]);

        (bool, string) Line(int index) => (m_gm.GetCommendByIndex(index, out var line), line);
    }

    [Fact]
    public void Cheats_are_there_only_for_who_makes_the_game()
    {
        var battle = BattleSys.Instance.BattleGms;
        battle.Clear();
        ClientGm.Instance.Init();
        ClientGm.Instance.HandleClientGM("setgod 1");
        Assert.Empty(battle);

        GameCoreConfig.DeveloperTools = true;
        ClientGm.Instance.Init();
        // The flag matters during Init; the cheats registered there go on working without it.
        GameCoreConfig.DeveloperTools = false;
        foreach (var line in new[] { "setgod 1", "maxhp", "setskillspeed 0.29 2", "setskillspeed fast", "unknown 3" }) ClientGm.Instance.HandleClientGM(line);
        // 0.29 becomes 29 hundredths. As a double, 0.29 * 100 is slightly below 29, so cutting off
        // decimals would give 28.
        Assert.Equal(["setgod 1", "maxhp", "setskillspeed 29 2"], battle);
    }
}
