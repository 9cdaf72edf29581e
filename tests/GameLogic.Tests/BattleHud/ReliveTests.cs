using Engine;
using GameLogic.Tests.Session;
using net;
using Q9Game;

namespace GameLogic.Tests.BattleHud;

public sealed class ReliveTests : SessionTest
{
    public override void Dispose()
    {
        Server.SimulatedFaults.Clear();
        base.Dispose();
    }

    /// <summary>A new hero has a free chance, so the server knows no battle here and refuses, which is all that counts.</summary>
    [Fact]
    public void Nobody_is_counted_out_while_the_server_takes_the_price()
    {
        Enter();
        Mgr.ShowWindowAsync<ReliveUI>(static window => window.Init());
        var left = Scene.Find("m_textLeftTime")!.Get<ZorText>()!;
        Until(() => left.Text == "1", "the last second", faster: 30);
        Server.SimulatedFaults.Delay = 0.2;
        Scene.Find("m_btnFree")!.Get<Button>()!.Clicked.Raise();
        for (var second = 0; second < 3; second++) Frame(1);
        Mgr.GetWindow<ReliveUI>()?.Dismiss();
        Assert.Equal((true, "1"), (Mgr.GetWindow<ReliveUI>() is not null, left.Text));

        Settle();
        Frame(1);
        Assert.Null(Mgr.GetWindow<ReliveUI>());
    }

    /// <summary>The second comes too soon after the first. What takes the place of videos on a desktop needs no pause.</summary>
    [Fact]
    public void Time_runs_on_when_a_video_is_refused()
    {
        Enter();
        AdDataMgr.Instance.GetAdConfigDataEntry(AdType.AD_TYPE_DEATH)!.WatchInterval = 10;
        Watch();
        Watch();
        var left = Scene.Find("m_textLeftTime")!.Get<ZorText>()!;
        var before = left.Text;
        for (var second = 0; second < 2; second++) Frame(1);
        Assert.NotEqual(before, left.Text);

        void Watch()
        {
            Mgr.ShowWindowAsync<ReliveUI>(static window => window.Init());
            Scene.Find("m_btnAdRelive")!.Get<Button>()!.Clicked.Raise();
            Settle();
            Frame(1);
        }
    }
}
