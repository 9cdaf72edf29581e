using net;
using ResDef;

namespace PracticeServer;

/// <summary>
/// Stages (Story/Chapters, BattleFlow/Levels). Takes heroes into levels and rewards them for what they win there. The fights of stages are a
/// <see cref="BattleCore.NormalLevelLogic"/>.
/// </summary>
public sealed class LevelRules : Feature
{
    /// <summary>Largest accepted screen side in pixels, and largest aspect ratio. The client's screen size is part of the battle data.</summary>
    private const int c_largestScreen = 32_768, c_longestScreen = 10;

    /// <summary>Jade that a hero is mailed for winning the last chapter.</summary>
    private const uint c_thanks = 500;

    /// <summary>Jade for winning the last stage of an Elite chapter for the first time.</summary>
    private const uint c_eliteThanks = 200;

    /// <summary>Fifths of a level's stamina that a defeat gives back, rounded up.</summary>
    private const int c_returnedFifths = 3;

    public LevelRules()
    {
        On<CSUpdateScreenRatioReq, CSUpdateScreenRatioRes>(static (player, req, _) =>
        {
            var (small, large) = (Math.Min(req.Width, req.Height), Math.Max(req.Width, req.Height));
            Refusal.Unless(small > 0 && large <= c_largestScreen && large / small < c_longestScreen, RefusalReason.NoSuchThing);
            player.Role.Get<Progress>().ScreenWidth = req.Width;
            player.Role.Get<Progress>().ScreenHeight = req.Height;
        });
        On<CSStartLevelReq, CSStartLevelRes>(Start);
        On<CSContinueLevelReq, CSNotifyEnterLevel>(static (player, _, push) => player.ResumeBattle(push));
        On<CSForceEnterLevelReq, CSNotifyEnterLevel>(static (player, _, push) => player.ResumeBattle(push));
        On<CSQueryUnFinishLevelData>(static (player, _) => OfferToResume(player));
        On<CSRefuseReconnectLevelReq, CSRefuseReconnectLevelRes>(static (player, req, res) =>
        {
            res.LevelID = req.LevelID;
            if (player.Role.Get<Progress>().Battle is not { } battle || battle.Level != req.LevelID)
                return;

            player.GiveUpBattle();

            // Bots have joined him again only for the interrupted battle. A client that has only reconnected has shown them all the time.
            if (player.Server.TeamOf(player.RoleId) is { ReturnsTo: not 0 } && !player.IsReconnecting && player.GetTeammates().All(RoleLookup.IsBot))
                player.Server.LeaveTeam(player.RoleId);
        });
        On<CSLevelReliveReq, CSLevelReliveRes>(static (player, _, _) => Revive(player));

        // Only for statistics: the record of the battle holds all of it.
        On<CSReportLevelRunDataReq>(static (_, _) => { });
        On<CSReRandLearnedSkillReq, CSReRandLearnedSkillRes>(static (player, _, res) => res.ReRandNum = OfferOtherSkills(player));
    }

    public override void OnNewDay(Player player) => player.RecoverStamina();

    public override void OnHeartbeat(Player player) => player.RecoverStamina();

    public override void OnRoleLogin(Player player)
    {
        player.RecoverStamina();
        var progress = player.Role.Get<Progress>();
        var arena = player.Server.Arena;

        // A battle that was saved by an older version may not be playable any more.
        if (progress.Battle is { Entry: [] } or { Config: null })
            player.GiveUpBattle();

        ResultRules.SettleAfterReconnect(player);
        if (player.Role.Get<Progress>().Battle is not { Record: [] } battle)
            return;

        // A game that is closed logs out. Without that it has crashed, and what he has paid in a solo battle comes back.
        if (battle.Mates is [] && !player.IsReconnecting && player.Role.LastLogout < battle.StartTime)
            player.Server.ResetPayments(player.Role, battle);

        player.Server.RestoreTeam(player.RoleId, battle);
        if (arena.PartyOf(battle) is { } party)
        {
            // Only the connection to this server was lost. The one to the relay still works, so the battle goes on.
            if (player.IsReconnecting && arena.Relay.IsResponding(party.RoomId, player.RoleId))
                return;

            player.Push<CSNotifyLevelRoomStatus>(push => (push.LevelID, push.BattleStatus) = ((int)battle.Level, (int)BattleStatus.BATTLE_STATUS_START_LEVEL));
        }

        OfferToResume(player);
    }

    /// <summary>Tells the client of the hero's open battle. It asks whether he returns to his team's, and gives up a solo one that he has left.</summary>
    private static void OfferToResume(Player player)
    {
        if (player.Role.Get<Progress>().Battle is not { Record: [] } battle)
            return;

        battle.IsOffered = true;
        player.Push<CSNotifyUnFinishLevelData>(push => (push.LevelID, push.IsMultilPlayerLevel) = ((int)battle.Level, Convert.ToByte(battle.Mates is not [])));
    }

    private static void Start(Player player, CSStartLevelReq req, CSStartLevelRes res)
    {
        player.StartBattle((uint)req.LevelID);
        res.LevelID = req.LevelID;
    }

    private static void Revive(Player player)
    {
        // If his client hasn't heard that he has paid, he asks again.
        player.ReturnUnusedRevive();
        var revives = CountRevive(player);
        (CurrencyType Currency, uint Amount) price = player.Role.Base.FreeRelive > 0
            ? (CurrencyType.CURRENCY_FREERELIVE, 1)
            : (CurrencyType.CURRENCY_DIAMOND, (uint)(Tables<ReliveCostConfig>.Rows.Find(cost => cost.ReliveCnt == revives)?.Diamond ?? 0));
        player.PayInBattle(price.Currency, price.Amount);
        player.OpenBattle().RevivePrice = price;
    }

    /// <summary>Counts one more revive in this battle. Refuses the request beyond the level's limit, or when the hero has submitted the battle.</summary>
    public static int CountRevive(Player player)
    {
        var battle = player.OpenBattle();
        Refusal.Unless(battle.Record is [], RefusalReason.BattleOver);
        Refusal.Unless(battle.Relives < battle.Config.MaxReliveCount, RefusalReason.TooMany);
        player.Server.Arena.AllowRevive(battle, player.RoleId);
        battle.RevivePrice = null;
        return ++battle.Relives;
    }

    /// <summary>Pays for a reroll of the offered skills with a token, or with diamonds if the hero has none.</summary>
    private static int OfferOtherSkills(Player player)
    {
        var battle = player.OpenBattle();
        var most = battle.Config.MaxRerandSkillCount + RequestDispatcher.Privilege(player.Role, PrivilegeType.PRIVILEGE_SKILL_RERAND);
        Refusal.Unless(battle.SkillOffers < most, RefusalReason.TooMany);
        var token = Params.Of(FuncIdDef.RerandomSkillCostItemID);
        if (player.GetOrAddStack(token).Count > 0)
            player.PayInBattle(token);
        else
            player.PayInBattle(FuncIdDef.RerandomSkillLadderPriceID, 1);

        return ++battle.SkillOffers;
    }

    /// <summary>Charges the level's stamina. It counts as spent when the battle ends, as a defeat gives some of it back.</summary>
    public static void PayStamina(Player player, LevelBaseConfig level) => player.Charge(CurrencyType.CURRENCY_STMA, (uint)level.OpenConsumeTiLi);

    /// <summary>Counts the level's stamina as spent. After a defeat some of it is given back instead.</summary>
    /// <returns>What has been given back.</returns>
    public static Prize[] SettleStamina(Player player, LevelBaseConfig level, bool isWon)
    {
        var returned = isWon ? 0 : (uint)((level.OpenConsumeTiLi * c_returnedFifths) + 4) / 5;
        if (level.OpenConsumeTiLi > 0)
            player.CountSpending(CurrencyType.CURRENCY_STMA, (uint)level.OpenConsumeTiLi - returned);

        if (returned == 0)
            return [];

        player.Give(CurrencyType.CURRENCY_STMA, returned);
        return [new(BootyItemType.BOOTY_ITEM_TYPE_STMA, 0, returned)];
    }

    /// <summary>Gives the experience and the items of a won level. Gear comes by letter when the bag is full.</summary>
    /// <returns>All of them, for the result.</returns>
    public static Prize[] Reward(Player player, LevelBaseConfig level)
    {
        var progress = player.Role.Get<Progress>();
        var isKnown = progress.Won.ContainsKey(level.LevelID);
        var exp = (uint)(isKnown ? level.AddExpAgain : level.AddExp);
        progress.Won[level.LevelID] = progress.Won.GetValueOrDefault(level.LevelID) + 1;
        var prizes = Array.ConvertAll(Prize.Booty((uint)level.BaseBooty), prize =>
            isKnown && prize.Type == BootyItemType.BOOTY_ITEM_TYPE_GOLD ? prize with { Count = (uint)LevelBaseConfig.GoldAgain((int)prize.Count) } : prize);
        var isChapterWon = progress.Won[level.LevelID] == 1 && level == Progress.EndOfChapter(level);
        if (isChapterWon && level.ChapterID >= Progress.FirstElite.ChapterID)
            prizes = [.. prizes, Prize.Diamond(c_eliteThanks)];

        var gear = Prize.RandomEquipment((uint)level.ChapterID, player.Role.Get<Bag>(), isChapterWon);
        GiveFoundGear(player, gear);
        player.Give(prizes);
        player.CountDeed(BattleMode.Of(level) is null ? Deed.WinLevel : Deed.BeatLord);
        if (progress.Won[level.LevelID] == 1 && level == Progress.LastOfStory)
        {
            TitleRules.Push(player);
            player.Mail("钟声又起|The bell rings again", "古刹的灯稳了，镇上也亮了，众人称你“点灯人”。精英关、四象塔与武馆都在等你。|"
                + "The temple's lamps burn steady, and the town has lit its own. They call you Lamplighter now. "
                + "Elite stages, the four towers and the martial hall wait for you.",
                Prize.Diamond(c_thanks));
        }

        if (isChapterWon && level == Progress.Story[^1])
        {
            player.Mail("灯影之外|Beyond the lamplight", "灯影之外的黑，也被你逼退了。精英关到此为止，往后的路由你自己选。镇上每间铺子都为你留着一盏灯、一壶热茶。|"
                + "You have driven back what waited beyond the lamplight. The Elite stages end here, and from now on you choose your own road. "
                + "Every shop in town keeps a lamp lit and a pot of tea warm for you.");
        }

        // The client reads the experience gain from the last push of the hero's data, so the experience comes after the other rewards.
        player.AddExperience(exp);

        // With new progress the client selects the story's next level. Whoever wins a level again stays in its chapter.
        if (!isKnown)
        {
            player.LeadTeamOn(level);
            player.PushProgress();
        }

        return [new(BootyItemType.BOOTY_ITEM_TYPE_EXP, 0, exp), .. prizes, gear];
    }

    /// <summary>Gives gear, by letter when the bag is full.</summary>
    private static void GiveFoundGear(Player player, Prize gear)
    {
        if (!player.Role.Get<Bag>().IsFull)
        {
            player.Give(gear);
            return;
        }

        player.AddToMail(
            "背包装不下了|No room in your bag",
            "战后拾得的装备收在信里，背包有空位时方可取出。|The gear you found after your fights waits here until your bag has room.",
            gear);
    }
}
