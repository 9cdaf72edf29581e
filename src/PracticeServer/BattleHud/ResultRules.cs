using net;
using ResDef;

namespace PracticeServer;

/// <summary>Battle results (BattleHud/Results). Has each submitted battle verified, and gives its rewards once.</summary>
public sealed class ResultRules : Feature
{
    /// <summary>Maximum size of a serialized record in bytes.</summary>
    private const int c_largestRecord = 307_200;

    public ResultRules() => On<CSFinLevelReq, CSFinLevelRes>(static (player, req, res) =>
    {
        var known = player.Server.Arena.SubmittedBattles.GetValueOrDefault(player.RoleId);
        var submitted = known?.Battle.Gid == req.BattleGID ? known : player.Server.Arena.SubmittedBattles[player.RoleId] = SubmitBattle(player, req);
        player.ReplyAfter(submitted.Check, () => GiveRewards(player, submitted)(res));
    });

    /// <summary>Gives the result of a battle that was still being checked when the player disconnected or the server stopped.</summary>
    public static void SettleAfterReconnect(Player player)
    {
        var battles = player.Server.Arena.SubmittedBattles;
        if (player.Role.Get<Progress>().Battle is { Record: not [] and var record } battle && !battles.ContainsKey(player.RoleId))
        {
            // Cleared first: if the record can't be read, or an earlier version has made it, the battle counts as not submitted.
            battle.Record = [];
            RequestDispatcher.RunOrRollBack(player, (IReply?)null, () =>
            {
                var req = RecordSerializer.Deserialize(new CSFinLevelReq(), record);
                if (BattleVerifier.IsOfThisVersion(req.ClientData))
                    battles[player.RoleId] = SubmitBattle(player, req);
                else
                    player.Server.ResetPayments(player.Role, battle);
            });
        }

        if (battles.GetValueOrDefault(player.RoleId) is not { Answer: null } submitted)
            return;

        var visit = player.SessionNumber;
        if (submitted.Check.IsCompleted)
            Finish();
        else
            player.Server.Watch(FinishLater());

        async Task FinishLater()
        {
            await submitted.Check;
            player.Server.RunLockedAndSave(Finish);
        }

        void Finish()
        {
            // Another hero may be on the connection now. This one gets his reward at his next login.
            if (player.SessionNumber != visit)
                return;

            // As for any delayed reply, midnight may have passed meanwhile.
            FeatureGuard.Run(player.UpdateDay);
            RequestDispatcher.RunOrRollBack(player, (IReply?)null, () => GiveRewards(player, submitted));
        }
    }

    /// <summary>
    /// Stores the submitted record and starts the check. A hero who quits leaves the battle's party at once. After a finished battle he stays until
    /// it is checked, because his client plays on until it has the result.
    /// </summary>
    private static SubmittedBattle SubmitBattle(Player player, CSFinLevelReq req)
    {
        var battle = player.OpenBattle();
        var arena = player.Server.Arena;
        Refusal.Unless(battle.Gid == req.BattleGID, RefusalReason.BattleOver);
        player.ReturnUnusedRevive();
        battle.Record = RecordSerializer.Serialize(req, c_largestRecord);
        var party = arena.PartyOf(battle);
        var time = party is not null && req.IsFin != 0 ? party.EndTime ??= GameServer.Now : GameServer.Now;
        var isAlive = req.ClientData.PlayerRunCheckData.PlayerRunData.Any(run => run.RoleID == player.RoleId && run.HP > 0);
        var check = BattleVerifier.Check(battle, player.RoleId, req, player.Server.AllowsGmCommands, arena.FramesOf(battle));
        if (req.IsFin == 0)
            arena.LeaveParty(battle, player.RoleId, runsAway: isAlive);
        else if (battle.Mates.Length > 0)
            player.Server.Watch(LeaveWhenChecked(player.Server, player.RoleId));

        return new(battle, party, req, check, time, arena.Pace.BeginOf(player.RoleId, battle.Gid));

        async Task LeaveWhenChecked(GameServer server, ulong roleId)
        {
            await check;
            server.RunLocked(() => arena.LeaveParty(battle, roleId, runsAway: false));
        }
    }

    /// <summary>Gives the rewards of a checked battle, once. After a failure they can be claimed again.</summary>
    private static Action<CSFinLevelRes> GiveRewards(Player player, SubmittedBattle submitted)
    {
        if (submitted.Answer is { } known)
            return known;

        Rollback.Add(() => submitted.Answer = null);
        return submitted.Answer = FinishBattle(player, submitted);
    }

    private static Action<CSFinLevelRes> FinishBattle(Player player, SubmittedBattle submitted)
    {
        var progress = player.Role.Get<Progress>();
        if (progress.Battle?.Gid == submitted.Battle.Gid)
            progress.Battle = null;

        if (submitted.Check.Result is not CSBattleCheckResult.CS_BATTLE_CHECK_OK and var code)
            return RejectBattle(player, submitted, code);

        if (!player.Server.Arena.Pace.Allows(player.RoleId, submitted.Begin, submitted.Request.ClientData.LastTime))
            return RejectBattle(player, submitted, CSBattleCheckResult.CS_BATTLE_CHECK_FRAMECOUNT_ERR);

        var req = submitted.Request;
        var level = submitted.Battle.Config;
        var kills = ListKills(player, submitted);
        var own = PutOwnRunFirst(req.ClientData.PlayerRunCheckData, player.RoleId);
        var forLeading = req.IsWin != 0 ? MentorBonus.Reward(player, submitted.Battle) : [];
        var ofMode = BattleMode.Of(level) is { } mode ? mode.Finish(player, level, req) : FinishStory(player, level, req.IsWin != 0);
        Prize[] found = [.. GivePickups(player, own), .. LevelRules.SettleStamina(player, level, req.IsWin != 0)];

        // When the relay has lost a team's battle, its players can only give it up.
        if (req is { IsFin: 0, IsWin: 0 } && submitted is { Party: null, Battle.Mates: not [] })
            player.Server.ReturnPayments(player.Role, submitted.Battle);
        else
            player.CountPayments(submitted.Battle);

        player.CountDeed(Deed.KillMonster, (int)own.KillMonsterNum);
        if (req.IsWin == 0 && BattleMode.Of(level) is null)
        {
            progress.LostChapter = level.ChapterID;
            player.CountDeed(Deed.LoseLevel);
        }

        return res =>
        {
            res.LevelID = level.LevelID;
            res.IsWin = req.IsWin;
            res.BattleDurationTime = req.ClientData.LastTime;
            res.PlayerStatDataList.AddRange(kills);
            ofMode(res);
            res.BootyList.AddPrizes(forLeading);
            foreach (var prize in found)
                AddPrize(res.BootyList, prize);
        };
    }

    /// <summary>Gives the items that the hero picked up during the battle.</summary>
    private static Prize[] GivePickups(Player player, CSBattlePlayerRunData own)
    {
        Prize[] finds =
        [
            .. from item in own.BootyAwardList.AwardItem
               select new Prize((BootyItemType)item.AwardItemType, (uint)item.AwardItemID, (uint)item.AwardItemCnt),
        ];
        foreach (var find in finds)
            player.Give(find);

        return finds;
    }

    /// <summary>Adds a prize to the list. Amounts of the same currency are added up.</summary>
    private static void AddPrize(CSBootyAwardList list, Prize prize)
    {
        var sum = prize.Currency is null ? null : list.AwardItem.FirstOrDefault(item => item.AwardItemType == (int)prize.Type);
        if (sum is null)
            list.AddPrizes(prize);
        else
            sum.AwardItemCnt += (int)prize.Count;
    }

    private static Action<CSFinLevelRes> RejectBattle(Player player, SubmittedBattle submitted, CSBattleCheckResult code)
    {
        player.Server.Arena.RefusedCount++;
        LevelRules.SettleStamina(player, submitted.Battle.Config, isWon: false);
        player.Server.ReturnPayments(player.Role, submitted.Battle);
        Console.Error.WriteLine($"a battle of level {submitted.Battle.Level} is refused: {code}");
        return res => new Refusal(RefusalReason.BattleUnsound, (int)code).FillResult(res.Result);
    }

    /// <summary>Gives the rewards of a story level.</summary>
    private static Action<CSFinLevelRes> FinishStory(Player player, LevelBaseConfig level, bool isWon)
    {
        var prizes = isWon ? LevelRules.Reward(player, level) : [];
        return res => res.BootyList.AddPrizes(prizes);
    }

    /// <summary>Moves the player's own run data to the front, where the modes expect it.</summary>
    private static CSBattlePlayerRunData PutOwnRunFirst(CSBattlePlayerRunCheckData result, ulong roleId) =>
        (result.PlayerRunData = [.. result.PlayerRunData.OrderBy(run => run.RoleID != roleId)])[0];

    /// <summary>Lists the kills of each hero in the battle. The client knows a teammate who ran away by role id 0.</summary>
    private static CSFinLevelStatDataEntry[] ListKills(Player player, SubmittedBattle submitted)
    {
        var start = submitted.Request.ClientData.StartParam;
        var result = submitted.Request.ClientData.PlayerRunCheckData;
        return
        [
            .. from fighter in start.PlayerData.Take(start.PlayerCount)
               let hero = fighter.BaseData
               select new CSFinLevelStatDataEntry
               {
                   RoleID = hero.RoleID != player.RoleId && submitted.Party?.RanAway.Contains(hero.RoleID) == true ? 0 : hero.RoleID,
                   RoleName = hero.RoleName,
                   BodyType = hero.BodyType,
                   WorldID = hero.WorldID,

                   // The result shows only drawn portraits. A hero who wears a photo has none, and gets the first one.
                   Head = hero.Head == 0 ? NewHero.Head : hero.Head,
                   HeadSex = hero.HeadSex,
                   HeadURL = hero.HeadURL,
                   HeadFrame = hero.HeadFrame,
                   KillMonsterNum = (int)(result.PlayerRunData.Find(run => run.RoleID == hero.RoleID)?.KillMonsterNum ?? 0),
               },
        ];
    }
}
