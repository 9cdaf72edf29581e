/*
 * Tests the advice that a hero gets after a defeat. ChooseTask picks a task from the state of his
 * role, and the tests set up that state, partly through requests and partly by changing the role
 * on the server, and then compare the name of the task. They cover things left out of use, the
 * order in which pieces of advice follow each other, and what a lost battle itself changes. Task
 * numbers start at 1, so the tests subtract 1 to find the entry in DefeatHelp.All.
 */
using net;
using PracticeServer.Tests.Requests;
using ResDef;

namespace PracticeServer.Tests;

public sealed class DefeatHelpTests : ServerTest
{
    /// <summary>
    /// The number 24001 is used both for an item, as c_pages, and for an art, as c_breath.
    /// </summary>
    private const uint c_stone = 19001, c_pages = 24001, c_secretPages = 24003, c_formPill = 23010, c_pet = 22004, c_treat = 22022;

    /// <summary>A classic, and two of the three arts that it collects. Every hero knows the third.</summary>
    private const uint c_classic = 24031, c_breath = 24001, c_gale = 24022;
    private const int c_chest = 33001, c_fineChest = 33002;

    /// <summary>
    /// Checks, one for each kind of helper, whether the hero has something that could be in use but
    /// isn't. The horse has no such method, so not riding counts instead.
    /// </summary>
    private static readonly Func<Role, bool>[] s_idle =
    [
        BianShenRules.HasIdle, ArtRules.HasIdle, ChongWuRules.HasIdle, FaBaoRules.HasIdle, MenKeRules.HasIdle, SummonRules.HasIdle,
        static role => !HorseRules.IsRiding(role),
    ];

    [Fact]
    public void What_is_won_goes_into_a_free_place_and_is_named_after_a_defeat_when_taken_out()
    {
        const uint form = 1, tiger = 22003, treasure = 23101, beast = 22501, retainer = 21001;
        using var client = Enter("hero");
        OnServer(client, static player =>
        {
            player.GrowTo(20);
            foreach (var item in new[] { beast, retainer, Tables<BianShenBaseConfig>.Get(static row => row.BianShenType == form).ActivateItemID })
                player.Give(item, 20);

            player.Give(Prize.Goods(tiger), new(BootyItemType.BOOTY_ITEM_TYPE_FABAONEW, treasure, 1));
        });
        client.Call<CSActivateBianShenReq, CSActivateBianShenRes>(static req => req.BianShenType = (int)form);
        client.Call<CSActivateSummonReq, CSActivateSummonRes>(static req => req.SummonID = (int)beast);
        client.Call<CSMenKeActivateReq, CSMenKeActivateRes>(static req => req.MenKeID = (int)retainer);
        // Nothing was equipped by hand so far: what was won or activated must have taken the free
        // places by itself.
        OnServer(client, static player => Assert.DoesNotContain(s_idle, isIdle => isIdle(player.Role)));

        client.Call<CSUnWearBianShenReq, CSUnWearBianShenRes>(static req => req.BianShenType = (int)form);
        client.Call<CSUninstallWuXueReq, CSUninstallWuXueRes>(static req => req.Pos = 1);
        // The id 0 names no pet, which empties the place.
        client.Call<CSPetBattleReq, CSPetBattleRes>(static req => req.PetID = 0);
        client.Call<CSFaBaoNewBattleReq, CSFaBaoNewBattleRes>(static req => req.Slot = 1);
        client.Call<CSUnWearSummonReq, CSUnWearSummonRes>(static req => req.SummonID = (int)beast);
        client.Call<CSHorseRideOffReq, CSHorseRideOffRes>(static _ => { });
        OnServer(client, static player =>
        {
            // The retainers are released on the role directly, the other kinds through the
            // requests above.
            player.Role.Get<Retinue>().Stations.ForEach(static station => station.Holder = 0);
            // With everything taken out, each check must now respond, or the advice below could
            // rest on only some of them.
            Assert.All(s_idle, isIdle => Assert.True(isIdle(player.Role)));
            Assert.EndsWith("A form unused", DefeatHelp.All[DefeatHelp.ChooseTask(player.Role) - 1].Name);

            // His choice stands when he rises. Only a second pet has its place from this level on.
            player.GrowTo(21);
            // Delegates for the same static method are equal, so the expected list can name the
            // method itself.
            Assert.Equal([ChongWuRules.HasIdle], s_idle.Where(isIdle => !isIdle(player.Role)));
        });
    }

    /// <summary>A beaten hero who has everything at hand does what he is told, until nothing is left.</summary>
    [Fact]
    public void Each_advice_is_true_and_ends_once_it_is_followed()
    {
        using var client = Enter("hero");
        // Prepares a cause for nearly all the advice at once. What ChooseTask returns then shows
        // its order of preference, and removing one cause after another brings up the next.
        OnServer(client, static player =>
        {
            player.GrowTo(16);
            player.Role.Get<Progress>().Won[Progress.Story[0].LevelID] = 1;
            player.Give(c_pages, 4);
            player.Give(c_secretPages, 3);
            player.Give(c_stone, 1);
            player.Give(c_formPill, 1);
            player.Give(c_treat, 1);
            player.Give(Prize.Goods(c_pet));
            player.Give(CurrencyType.CURRENCY_GOLD, 10_000);
            ArtRules.Teach(player, c_breath);
            ArtRules.Teach(player, c_gale);
        });
        (string Task, Action Follow)[] advice =
        [
            ("Wear your best", () => Change(static role => role.Get<Bag>().Pieces.ForEach(static piece => piece.IsWorn = true))),
            ("A form to unlock", () => client.Call<CSActivateBianShenReq, CSActivateBianShenRes>(static req => req.BianShenType = 1)),
            ("A classic to learn", () => client.Call<CSStudyWuXueReq, CSStudyWuXueRes>(static req => req.WuXueID = c_classic)),
            ("Back to the anvil", () => Change(static role =>
            {
                // The pieces are raised, but 1000 gold must remain: "A hungry pet" is still to
                // come, and its step ends that advice by taking the gold.
                role.Get<Bag>().Pieces.ForEach(static piece => piece.Level = 15);
                role.Base.Gold = 1000;
            })),
            ("A stronger form", () => Spend(c_formPill)),
            ("A stone unset", () => Spend(c_stone)),
            ("Ready to rise", () => Change(static role => role.Money(CurrencyType.CURRENCY_XIUWEI) = 0)),
            ("A hungry pet", () => Change(static role => role.Base.Gold = 0)),
            ("Back to training", () => Spend(c_secretPages)),
            ("Back to training", () => Spend(c_pages)),
            ("A free chest", OpenChests),
            ("Gold for the forge", () => Change(static role => role.Base.Stma = 0)),
        ];
        foreach (var (task, follow) in advice)
        {
            // Checked before the step is followed, so advice that doesn't end shows up as a wrong
            // name in the next row. "Back to training" comes twice because two kinds of pages
            // cause it, and each has to be spent.
            Change(role => Assert.EndsWith(task, DefeatHelp.All[DefeatHelp.ChooseTask(role) - 1].Name));
            follow();
        }

        // With the last cause gone, the text must put the hero off until tomorrow.
        Change(static role => Assert.Contains("Tomorrow", DefeatHelp.AdviceFor(role, DefeatHelp.ChooseTask(role))));

        void Change(Action<Role> change) => OnServer(client, player => change(player.Role));

        // Removes the item's stacks outright, as if it had been used up, without the effects of
        // using it.
        void Spend(uint item) => Change(role => role.Get<Bag>().Stacks.RemoveAll(stack => stack.ItemId == item));

        void OpenChests()
        {
            foreach (var chest in new[] { c_chest, c_fineChest })
                client.Call<CSBuyBoxReq, CSBuyBoxRes>(req => req.BoxID = chest);

            // Pieces from the chests would otherwise lie unworn in the bag and could bring back
            // "Wear your best", the first advice in the list.
            Change(static role => role.Get<Bag>().Pieces.RemoveAll(static piece => !piece.IsWorn));
        }
    }

    /// <summary>He has entered with the stamina for one fight, and no gold.</summary>
    [Theory]
    [InlineData(100, 1, "Gold for the forge")]
    [InlineData(500, 1, "Back to the anvil")]
    [InlineData(500, 15, "Back to the anvil")]
    public void Advice_considers_what_a_defeat_leaves_to_the_hero(uint found, uint swordLevel, string task)
    {
        using var client = Enter("hero");
        OnServer(client, player =>
        {
            var (role, level) = (player.Role, Progress.Story[0]);
            // Rules out "Wear your best", which would come before the advice expected here.
            role.Get<Bag>().Pieces.ForEach(static piece => piece.IsWorn = true);
            // Only the first piece gets the level of the row. At 15 the others keep theirs, and
            // the anvil is still the right advice.
            role.Get<Bag>().Pieces[0].Level = swordLevel;
            role.Get<Progress>().Won[level.LevelID] = 1;
            (role.Base.Gold, role.Base.Stma) = (0, (uint)level.OpenConsumeTiLi + 2);
            player.StartBattle(level.LevelID);
            var run = new CSBattlePlayerRunData { RoleID = player.RoleId };
            // The hero has no gold of his own, so what he found in the lost battle decides: 100
            // leads to "Gold for the forge", 500 to the anvil.
            run.BootyAwardList.AddPrizes(Prize.Gold(found));
            var defeat = new CSFinLevelReq { ClientData = { PlayerRunCheckData = { PlayerRunData = [run] } } };
            // Puts the report where the server keeps submitted battles, with a check that has
            // already finished as OK, so that settling has nothing to wait for.
            Server.Arena.SubmittedBattles[player.RoleId] = new(player.OpenBattle(), null, defeat, Task.FromResult(CSBattleCheckResult.CS_BATTLE_CHECK_OK), 0);
            ResultRules.SettleAfterReconnect(player);
            // Reads the task that settling stored, instead of choosing again, so the loot must
            // have been added before the choice was made.
            Assert.EndsWith(task, DefeatHelp.All[role.Get<GuideTasks>().Help - 1].Name);
        });
    }
}
