/*
 * Checks how ClientGm parses command lines, keeps their history and registers cheats. Cheats are
 * observed through the list of commands that BattleSys collects.
 */
using Q9Game;
using ZorGame;

namespace GameLogic.Tests.Frame;

public class ClientGmTests : FrameTest
{
    private readonly ClientGm m_gm = new();

    [Fact]
    public void A_command_line_is_split_into_command_and_arguments()
    {
        m_gm.RegGmCmd("say", args => Calls.AddRange(args));
        // The first handler of a name stays and this one is ignored.
        m_gm.RegGmCmd("say", _ => Calls.Add("taken already"));

        // Names are case-sensitive, so "Say c" reaches no handler, and blank lines do nothing.
        foreach (var line in new[] { "  say a   b\t ", "Say c", "", " " })
            m_gm.HandleClientGM(line);

        Assert.Equal(["a", "b"], Calls);
    }

    [Fact]
    public void The_command_history_goes_from_newest_to_oldest_and_wraps_around()
    {
        Assert.Equal((false, ""), Line(0));
        m_gm.AddCommend("old");
        m_gm.AddCommend("new");
        // Index 2 is past the end: it returns false but still hands out the newest line.
        Assert.Equal([(true, "new"), (true, "old"), (false, "new"), (false, "")], [Line(0), Line(1), Line(2), Line(-1)]);

        (bool, string) Line(int index) => (m_gm.GetCommendByIndex(index, out var line), line);
    }

    [Fact]
    public void Cheats_need_the_developer_tools()
    {
        var battle = BattleSys.Instance.BattleGms;
        battle.Clear();
        ClientGm.Instance.Init();
        ClientGm.Instance.HandleClientGM("setgod 1");
        Assert.Empty(battle);

        GameCoreConfig.DeveloperTools = true;
        ClientGm.Instance.Init();
        // Init alone reads the switch, so the cheats registered above keep working after it is
        // off.
        GameCoreConfig.DeveloperTools = false;
        foreach (var line in new[] { "setgod 1", "maxhp", "setskillspeed 0.29 2", "setskillspeed fast", "unknown 3" })
            ClientGm.Instance.HandleClientGM(line);

        // The speed is passed on in hundredths, 0.29 as 29. Cutting off the double product 28.999…
        // would give 28. Lines with an unreadable number or an unknown command leave no entry.
        Assert.Equal(["setgod 1", "maxhp", "setskillspeed 29 2"], battle);
    }
}
