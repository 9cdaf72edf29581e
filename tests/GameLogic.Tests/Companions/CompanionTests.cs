/*
 * Checks what steps in raising pets and mounts cost, when they are refused and what the client
 * shows afterwards, and how spirit skills are merged. Apart from the spirit test, each test starts
 * with EnterWith, which sets the hero's level and goods on the server and waits until the client
 * knows them. Requests then go out directly through SendAndSettle or as clicks through ClickStep.
 * Results are read from the client's own data, so the server's answer must have arrived before a
 * check.
 */
using Engine;
using GameLogic.Tests.Session;
using PracticeServer;
using Q9Game;
using ResDef;

namespace GameLogic.Tests.Companions;

public class CompanionTests : SessionTest
{
    /// <summary>
    /// Item IDs. Those of the hare and the panda also serve as pet IDs, since the pets are given as
    /// goods and then looked up by the same number.
    /// </summary>
    private const uint c_hare = 22001, c_panda = 22002, c_hareShard = 22011, c_treat = 22022, c_dew = 22023;
    private const uint c_hay = 22201, c_shoe = 22202, c_woodSoul = 22211, c_bell = 22221;

    private static ChongWuDataMgr Pets => ChongWuDataMgr.Instance;

    [Fact]
    public void A_pet_upgrade_costs_the_shown_price_and_stops_at_the_heros_level()
    {
        EnterWith(2, (c_hare, 2), (c_treat, 9));
        // The second hare has turned into 20 shards, because the pet is already owned.
        Assert.Equal(20u, ActorHelper.GetItemNum(c_hareShard));
        // Read before the upgrade, since the price belongs to the current level.
        var price = Pets.GetChongWuInfo(c_hare)!.LevelPrice!.Value;
        var gold = Center.m_curPlayerData!.Gold;

        // Of the two requests only the first succeeds. The hare reaches level 2, the hero's own
        // level, and the price is paid once.
        SendAndSettle(() => ChongWuNetMgr.Instance.PetUpgradeReq(c_hare), 2);
        var hare = Pets.GetChongWuInfo(c_hare)!;
        Assert.Equal((2u, false), (hare.Level, hare.CheckCanLvUp()));
        Assert.Equal((9 - price.ItemCount, gold - price.Money), (ActorHelper.GetItemNum(c_treat), Center.m_curPlayerData.Gold));
    }

    /// <summary>Players raise many levels in a row. The next quality costs twice as much, and the button that unlocks a look then adds its stars.</summary>
    [Theory]
    [InlineData(DevelopTypePage.LvUpgrade, 2)]
    [InlineData(DevelopTypePage.LvQuality, 1)]
    [InlineData(DevelopTypePage.HuanHua, 1)]
    public void A_double_click_takes_two_steps_only_if_they_are_levels(DevelopTypePage page, int steps)
    {
        EnterWith(21, (c_hare, 1), (c_hareShard, 99), (c_treat, 99), (c_dew, 99));
        OnServer(static player => player.Give(CurrencyType.CURRENCY_GOLD, 99_999));
        Mgr.CloseWindow<LoadingUI>();
        Mgr.ShowWindow<ChongWuDevelopUI>()!.Init(c_hare);
        Scene.Find("m_tfTabs")!.Transform.Children[(int)page].Get<Button>()!.Clicked.Raise();
        Step(1);
        var before = CountSteps();
        ClickStep("ChongWuDevelopUI", 2);
        Settle();
        Assert.Equal(steps, CountSteps() - before);

        // Counts levels, qualities and looks in one number, so the same check serves all three
        // tabs. An unlocked look without stars counts 1 and with one star 2, so a second click
        // that added a star would show.
        static long CountSteps()
        {
            var hare = Pets.GetChongWuInfo(c_hare)!;
            var looks = hare.HuanHuaConfig.Where(look => hare.CheckIsActiveHuanHua(look.HuanHuaID));
            return hare.Level + hare.QualityLevel + looks.Sum(look => 1 + hare.GetHuanHuaStarLv(look.HuanHuaID));
        }
    }

    /// <summary>
    /// The hare goes left and the panda right. Sending the hare to the right must then move the
    /// panda to the left instead of leaving that slot empty.
    /// </summary>
    [Fact]
    public void Moving_a_pet_to_an_occupied_slot_swaps_both_pets()
    {
        EnterWith(21, (c_hare, 1), (c_panda, 1));
        SendAndSettle(() => ChongWuNetMgr.Instance.PetBattleReq(c_hare, ChongWuCard.Left));
        Assert.True(Pets.CheckShowBattleRed(ChongWuCard.Right));
        SendAndSettle(() => ChongWuNetMgr.Instance.PetBattleReq(c_panda, ChongWuCard.Right));
        SendAndSettle(() => ChongWuNetMgr.Instance.PetBattleReq(c_hare, ChongWuCard.Right));
        Assert.Equal((c_panda, c_hare), (Pets.GetBattlePet(ChongWuCard.Left)!.PetID, Pets.GetBattlePet(ChongWuCard.Right)!.PetID));
    }

    /// <summary>
    /// Four requests bring the hare to quality 5. The fifth must leave shards and gold as they are,
    /// and there are plenty of both, so a shortage can't be what stops it.
    /// </summary>
    [Fact]
    public void At_the_highest_quality_a_pet_has_no_red_dot_and_upgrades_cost_nothing()
    {
        EnterWith(21, (c_hare, 1), (c_hareShard, 999));
        OnServer(static player => player.Give(CurrencyType.CURRENCY_GOLD, 99_999));
        SendAndSettle(() => ChongWuNetMgr.Instance.PetUpQualityReq(c_hare), 4);
        var hare = Pets.GetChongWuInfo(c_hare)!;
        var belongings = (ActorHelper.GetItemNum(c_hareShard), Center.m_curPlayerData!.Gold);
        Assert.Equal((5u, false), (hare.QualityLevel, hare.CheckCanLvQuality()));
        SendAndSettle(() => ChongWuNetMgr.Instance.PetUpQualityReq(c_hare));
        Assert.Equal(belongings, (ActorHelper.GetItemNum(c_hareShard), Center.m_curPlayerData.Gold));
    }

    [Fact]
    public void A_mount_needs_a_breakthrough_at_the_end_of_each_stage()
    {
        // Both systems are initialised before entering, so they are ready when the server sends
        // its data.
        HorseSys.Instance.OnInit();
        SoulSys.Instance.OnInit();
        EnterWith(21, (c_hay, 99), (c_shoe, 3), (c_woodSoul, 99));
        OnServer(static player => player.Give(CurrencyType.CURRENCY_GOLD, 99_999));
        var horse = HorseSys.Instance;
        SendAndSettle(() => SoulNetMsgMgr.Instance.SoulUseAllReq((int)ResSoulType.SOUL_RES_HORSE));
        // Only 5 of 99 are used before the limit is reached. At mount level 10 more can be used
        // again.
        Assert.Equal((94u, false), (ActorHelper.GetItemNum(c_woodSoul), SoulSys.Instance.CheckAnyCanUp(ResSoulType.SOUL_RES_HORSE)));

        // The eleventh request must fail, because level 10 ends the stage.
        SendAndSettle(HorseNetMsgMgr.Instance.HorseLevelUpReq, 11);
        Assert.Equal((10u, false, true), (horse.GetDataMgr().GetHorseLv(), horse.IsCanLvUp(), horse.IsCanStageUp()));
        Assert.True(SoulSys.Instance.CheckAnyCanUp(ResSoulType.SOUL_RES_HORSE));

        var look = horse.GetCurHorseFashionId();
        SendAndSettle(HorseNetMsgMgr.Instance.HorseStageUpReq);
        Assert.True(horse.IsCanLvUp() && horse.GetCurHorseFashionId() != look);
    }

    /// <summary>The break-through costs more, and comes under the finger after ten levels. Who goes on behind it means the next levels.</summary>
    [Fact]
    public void Quick_clicks_that_raise_a_mounts_levels_dont_break_through()
    {
        HorseSys.Instance.OnInit();
        EnterWith(21, (c_hay, 99), (c_shoe, 3));
        OnServer(static player => player.Give(CurrencyType.CURRENCY_GOLD, 99_999));
        Mgr.CloseWindow<LoadingUI>();
        Mgr.ShowWindow<HorseMainUI>()!.Init(default);
        Step(1);
        // Ten of the 15 clicks raise levels, and the other five must not set off the breakthrough.
        // After a pause a single click does, and two more lead to level 12, so the breakthrough
        // itself adds no level.
        ClickStep("HorseMainUI", 15);
        Assert.Equal((10u, true), (HorseSys.Instance.GetDataMgr().GetHorseLv(), HorseSys.Instance.IsCanStageUp()));
        Step(1);
        ClickStep("HorseMainUI", 1);
        Settle();
        Step(1);
        ClickStep("HorseMainUI", 2);
        Settle();
        Assert.Equal(12u, HorseSys.Instance.GetDataMgr().GetHorseLv());
    }

    [Fact]
    public void Composing_needs_three_different_bells()
    {
        EnterWith(21, (c_bell, 2));
        var gid = HorseSys.GetSkillBooks().Single().ItemGID;
        // Names the same stack three times while it holds only two bells, so nothing may be used
        // up.
        SendAndSettle(() => HorseNetMsgMgr.Instance.HorseSkillComposeReq([gid, gid, gid]));
        Assert.Equal(2u, ActorHelper.GetItemNum(c_bell));

        OnServer(static player => player.Give(c_bell, 1));
        SendAndSettle(() => HorseNetMsgMgr.Instance.HorseSkillComposeReq([gid, gid, gid, gid]));
        // Single and a count of 1 together mean that the three bells have become one book,
        // although the request named the stack four times.
        Assert.Equal(1u, ActorHelper.GetItemNum(HorseSys.GetSkillBooks().Single().ItemID));
    }

    /// <summary>
    /// Skill 7 is both added and listed for deletion. A partial push (0) applies the deletion and
    /// the skill is gone, while a full one (1) ignores that list and keeps it.
    /// </summary>
    [Theory]
    [InlineData(0, false)]
    [InlineData(1, true)]
    public void Only_a_partial_push_deletes_spirit_skills(byte isAll, bool isKept)
    {
        var spirits = new SpiritData(new("player"));
        spirits.UpdateSpiritSkillBagData(new() { IsAll = isAll, SkillList = [new() { SkillID = 7 }], DelSkillList = [new() { SkillID = 7 }] });
        Assert.Equal(isKept, spirits.GetSpiritSkillBagEntry(7) is not null);
    }

    private void EnterWith(ushort level, params (uint Item, uint Count)[] goods)
    {
        Enter();
        OnServer(player =>
        {
            player.Role.Base.Level = level;
            foreach (var (item, count) in goods)
                player.Give(Prize.Goods(item, count));

            // Comes after the level and the goods, so that what is pushed takes both into account.
            player.PushStrength();
        });
        Settle();
    }

    /// <summary>Clicks a window's upgrade button several times in a row, each time as soon as the server has replied.</summary>
    private void ClickStep(string window, int times)
    {
        // Found once for all clicks, so the button has to be on screen already and stay in its
        // place.
        var pixel = InputSimulator.PixelOf((RectTransform)InputSimulator.Find($"{window}/m_btnStep")!.Transform)!.Value;
        for (var click = 0; click < times; click++)
        {
            InputSimulator.Press(pixel);
            InputSimulator.Release(pixel);
            // The clicks follow one another after about 0.1 s, but not before the reply, so each
            // meets the state that the last one left.
            Step(0.1f);
            Until(static () => !Client.IsAwaitingReply, "the reply", faster: 0.01f);
        }
    }

    /// <summary>
    /// Waits after each request, so the next one is judged by the result of the one before.
    /// </summary>
    private void SendAndSettle(Action request, int times = 1)
    {
        for (var i = 0; i < times; i++)
        {
            request();
            Settle();
        }
    }
}
