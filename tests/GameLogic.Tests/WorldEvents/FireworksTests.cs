/*
 * Raises the fireworks box until the player's level is all that stops it. The upgrade then still
 * counts as affordable, but a tap on its button brings a message and takes no saltpetre.
 */
using Engine;
using GameLogic.Tests.Session;
using PracticeServer;
using Q9Game;

namespace GameLogic.Tests.WorldEvents;

public class FireworksTests : SessionTest
{
    [Fact]
    public void An_affordable_upgrade_has_a_red_dot_and_a_too_low_level_a_message()
    {
        const uint saltpetre = 28024;
        const int young = 4;
        Enter();
        OnServer(static player =>
        {
            player.GrowTo(12);
            player.Give(saltpetre, 40);
            player.Give(Prize.Gold(9000));
        });
        Settle();
        var works = JiangHuFireworkDataMgr.Instance;
        // Three upgrades bring the box to level 4 and use 30 of the 40 saltpetre, which leaves the
        // 10 checked at the end.
        for (var i = 0; i < 3; i++)
        {
            JiangHuFireworkNetMgr.Instance.FireworksBoxTenUpgradeReq();
            Settle();
        }

        Assert.Equal((young, true, false), (works.Box.FireworksBoxLevel, works.CheckIsCanUp(), works.CheckRoleLevel()));

        var box = Mgr.ShowWindow<JiangHuYanHuoBaoKuUI>()!;
        box.transform.FindDeep("m_btnUpOne")!.Get<Button>()!.Clicked.Raise();
        Settle();
        Assert.Equal((G.R(TextDefine.ID_TIPS_FIREWORKS_LEVEL_TOO_LOW), 10u),
            (Mgr.GetWindow<TipUI>()?.FindChildComponent<ZorText>("BgImg/Text")!.Text, ActorHelper.GetItemNum(saltpetre)));
    }
}
