/*
 * Wins levels one after another on the server and checks after which one the channel library is
 * told of the milestone. A fake library writes its messages into the session's call list.
 */
using GameLogic.Tests.Session;
using PracticeServer;
using Q9Game;

namespace GameLogic.Tests.Trial;

public class ChapterTests : SessionTest
{
    /// <summary>
    /// The registered library and the area type are static and would otherwise carry over into
    /// later tests.
    /// </summary>
    public override void Dispose()
    {
        DZorLib.RegistImp(null!);
        BaseConfigInfo.LocalAreaType = LocalAreaType.CN;
        base.Dispose();
    }

    [Theory]
    [InlineData(LocalAreaType.KR, "Q9KRPreReg", 101)]
    [InlineData(LocalAreaType.VN, "Day1_Pass1_2", 103)]
    public void First_level_milestones_are_reported_once_to_the_channel(LocalAreaType region, string told, int after)
    {
        Enter();
        DZorLib.RegistImp(new Sdk(Calls));
        BaseConfigInfo.LocalAreaType = region;
        var heard = new[] { 101u, 102u, 103u, 201u }.Where(level =>
        {
            // Clearing here ties a message to this level. Wins add up, so a milestone repeated at
            // a later level would put that level into the result.
            Calls.Clear();
            OnServer(player =>
            {
                player.Role.Get<Progress>().Won[level] = 1;
                player.PushProgress();
            });
            return Calls.Exists(call => call.Contains(told));
        });
        Assert.Equal([(uint)after], heard);
    }

    private sealed class Sdk(List<string> calls) : IZorLib
    {
        public void DealMessage(int type, string mess) => calls.Add(mess);
    }
}
