/*
 * Tests the sect features against the practice server: joining, encounters, tasks, talks and
 * gifts. The constructor logs a hero in and joins him to the first sect, so every test starts with
 * a member. Tests then send requests through Net, call Settle so that replies and pushes arrive,
 * and read the outcome from the client's Data. OnServer prepares what play would take long to
 * reach, by changing the server's records directly.
 */
using GameLogic.Tests.Session;
using PracticeServer;
using Q9Game;
using ResDef;

namespace GameLogic.Tests.Sect;

public class SectTests : SessionTest
{
    private const uint c_sect = 1, c_master = 101, c_sister = 104, c_stranger = 201, c_tea = 25001, c_errand = 11;

    public SectTests()
    {
        Enter();
        Net.JoinMenPaiReq(c_sect);
        Settle();
    }

    private static MenPaiDataMgr Data => MenPaiDataMgr.Instance;

    private static MenPaiNetMsgMgr Net => MenPaiNetMsgMgr.Instance;

    /// <summary>
    /// The server's message is handed straight to the client's parser, without a trip over the
    /// network. OnServer returns only after its action has run, so the message is filled by the
    /// time it is parsed.
    /// </summary>
    [Fact]
    public void Public_hero_data_includes_sect_and_arts()
    {
        const uint art = 24021;
        var (told, seen) = (new net.CSPublicRoleData(), new OtherPlayerData());
        OnServer(player =>
        {
            player.Role.Get<PracticeServer.MartialArts>().Levels[art] = 3;
            PracticeServer.OtherPlayerRules.FillPublicData(player.Role, told);
        });
        seen.ProcessRoleData(told);
        Assert.Equal((c_sect, 3u), (seen.MenPaiID, (uint)seen.WuXueData.GetWuXueInfoByWuXueID(art)!.WuXueLevel));
    }

    [Fact]
    public void There_is_one_encounter_a_day_once_unlocked()
    {
        Assert.False(Data.CheckMenPaiEncouterEntrence());
        OnServer(static player => player.GrowTo(9));
        Settle();
        Assert.True(Data.CheckMenPaiEncouterEntrence());
        var encounter = Assert.Single(Data.GetUnFinishEncouterList());
        Net.RequestEncouterAward(encounter.QiYuID, 2);
        Settle();
        Assert.False(Data.CheckMenPaiEncouterEntrence());
    }

    [Fact]
    public void A_sect_task_is_rewarded_after_its_time_and_restarts()
    {
        // The finish is asked for right after the start, before the task's time is up, so it must
        // bring no contribution.
        Net.MenPaiStartTaskReq(c_errand);
        Net.MenPaiFinishTaskReq(c_errand);
        Settle();
        Assert.Equal((0u, false), (Data.GetCurMenPaiGongXian(), MenPaiSys.Instance.CheckTaskRedPoint()));

        OnServer(static player =>
        {
            // Puts the start 4000 seconds into the past instead of moving the clock, so nothing
            // else on the server ages. The record is changed behind the client's back, hence the
            // push.
            player.Role.Get<Membership>().Task.StartTaskTime -= 4000;
            MenPaiRules.Push(player);
        });
        Assert.True(MenPaiSys.Instance.CheckTaskRedPoint());
        Net.MenPaiFinishTaskReq(c_errand);
        Settle();
        // A second round for what the game may ask only after the first has ended, before the
        // restarted task is read.
        Settle();
        Assert.Equal((60u, c_errand, false), (Data.GetCurMenPaiGongXian(), Data.GetDoingTaskId(), Data.IsTaskComplete()));
    }

    [Fact]
    public void A_closed_sect_is_not_listed_and_cannot_be_joined()
    {
        const uint closed = 3;
        OnServer(static player => player.Give(CurrencyType.CURRENCY_MENPAI_GONGXIAN, 1000));
        Net.ChangeMenPaiReq(closed);
        Settle();
        // The hero stays in his sect. The closed one does have a base config, as the next
        // assertion shows, so its absence from OpenMenPais is not for want of data.
        Assert.Equal((c_sect, false), (Data.GetCurMenPaiId(), MenPaiCfgMgr.Instance.OpenMenPais.Any(static sect => sect.MenPaiID == closed)));
        Assert.NotNull(MenPaiCfgMgr.Instance.GetMenPaiBaseCfg(closed));
    }

    /// <summary>Everybody asks for a talk until the hero has had the one that counts.</summary>
    [Fact]
    public void Conversations_with_sect_members_reset_daily()
    {
        uint[] people = [.. MenPaiCfgMgr.Instance.GetMenPaiNpcCfgs(c_sect).Select(static npc => npc.NpcID)];
        Assert.All(people, static npc => Assert.True(Data.CheckTalkRedPoint(npc)));
        for (var i = 0; i < MenPaiCfgMgr.Instance.MenPaiParamCfg.DailyNpcTalkCnt; i++)
        {
            // Only the master is talked to, yet afterwards nobody in the sect may show a red
            // point: the daily count is common to all members.
            MenPaiSys.Instance.RunNpcFunc(c_master, MenPaiNpcFuncType.MENPAI_NPC_FUNC_TYPE_TALK);
            Data.CountNpcTalk(c_master);
        }

        Settle();
        Assert.Equal((15u, false), (Data.GetCurMenPaiGongXian(), Data.IsCanTalk(c_master)));
        Assert.DoesNotContain(people, Data.CheckTalkRedPoint);
        // A full day crosses one daily reset whatever the hour is now.
        AdvanceTime(ServerClock.DaySeconds);
        Assert.True(Data.IsCanTalk(c_master));
        Assert.All(people, static npc => Assert.True(Data.CheckTalkRedPoint(npc)));
    }

    [Fact]
    public void All_gifts_are_given_and_the_highest_affinity_is_told()
    {
        OnServer(static player =>
        {
            player.Give(c_tea, 9);
            // The master starts close enough to the top for nine teas to reach it. All nine must
            // be used up, and the tip must be the one for the highest affinity.
            player.Role.Get<SectFriends>().Met[c_master] = new() { Level = 2, Affinity = 140 };
        });
        Net.MenPaiSendNpcGiftReq(c_tea, c_master, 9);
        Settle();
        Assert.Equal(G.R(TextDefine.ID_TIPS_MENPAI_GIFT_HAOGAN_MAX), Mgr.GetWindow<TipUI>()?.FindChildComponent<ZorText>("BgImg/Text")!.Text);
        Assert.Equal(0u, ActorHelper.GetItemNum(c_tea));
    }

    [Fact]
    public void The_gift_window_tells_what_the_next_affinity_level_adds()
    {
        OnServer(static player => player.Give(c_tea, 2));
        Net.MenPaiSendNpcGiftReq(c_tea, c_master, 1);
        Settle();
        var window = Mgr.ShowWindow<MenPaiNpcGiftUI>()!;
        window.InitUI(c_master);
        // Read between the two gifts, because the second one lifts the master to level 1. The text
        // must then equal the real rise in damage, written as a plus sign and the number.
        var promise = window.transform.FindActive("m_textChangeNext")!.Get<ZorText>()!.Text;
        var damage = Center.m_curPlayerData!.AttrData.Damage;
        Net.MenPaiSendNpcGiftReq(c_tea, c_master, 1);
        Settle();
        Assert.Equal((1u, promise), (Data.GetNcpData(c_master)!.HaoGanDuLv, $"+{Center.m_curPlayerData.AttrData.Damage - damage}"));
    }

    [Fact]
    public void Gifts_have_a_common_daily_limit_and_refused_ones_cost_nothing()
    {
        OnServer(static player => player.Give(c_tea, 20));
        // Damage without the album's share, so that the whole difference at the end must be the
        // album's new bonus.
        var damage = Center.m_curPlayerData!.AttrData.Damage - GetAlbumBonus();
        Net.MenPaiSendNpcGiftReq(c_tea, c_stranger, 1);
        Net.MenPaiSendNpcGiftReq(c_tea, c_master, 8);
        Net.MenPaiSendNpcGiftReq(c_tea, c_sister, 3);
        Settle();
        // Of 20 teas 12 are left, so only the master's 8 were taken. The stranger's gift was
        // refused, and so were the sister's 3, since just 2 gifts remained for the day; a gift
        // over the limit is refused whole, not cut down.
        Assert.Equal((12u, 2L, 2u), (ActorHelper.GetItemNum(c_tea), MenPaiSys.Instance.GetTodayGiftLeftCount(c_sister), Data.GetNcpData(c_master)!.HaoGanDuLv));

        Assert.Equal([c_master, c_stranger], GetAlbum().Select(static npc => npc.NpcID));
        Assert.Equal(Center.m_curPlayerData.AttrData.Damage - damage, GetAlbumBonus());

        static List<MenPaiNpcConfig> GetAlbum() => Data.GetAllNpcData(MenPaiYRLShaiXuanType.MENPAI_SHAIXUAN_TYPE_LEADER);

        static float GetAlbumBonus() =>
            Data.GetAllNpcAttrs(GetAlbum()).Where(static attr => attr.DataType == (short)ActorAttrDataType.Damage).Sum(static attr => attr.Value);
    }
}
