/*
 * Leads a battle from entry to reward. Begin admits the hero, charges him and puts an OpenBattle
 * into his Progress; Enter describes that battle to the game, also when he continues it. Relive
 * and OfferOtherSkills count against its limits, and Finish checks the report, closes the battle
 * and pays out. Without an open battle these steps refuse with BattleOver. Levels that have a Mode
 * leave admission and rewards to it.
 */
using net;
using PracticeServer.Connections;
using PracticeServer.Items;
using PracticeServer.Login;
using PracticeServer.Rules;
using PracticeServer.World;
using ResDef;

namespace PracticeServer.Levels;

/// <summary>Takes heroes into levels and rewards them for what they win there.</summary>
public sealed class LevelRules : Feature
{
    /// <summary>The last answers, by battle: a game that missed one asks again.</summary>
    private readonly Dictionary<ulong, Action<CSFinLevelRes>> m_answered = [];

    public LevelRules()
    {
        On<CSUpdateScreenRatioReq, CSUpdateScreenRatioRes>(static (player, req, _) =>
            (player.Role.Of<Progress>().ScreenWidth, player.Role.Of<Progress>().ScreenHeight) = (req.Width, req.Height));
        On<CSStartLevelReq, CSStartLevelRes>(Start);
        // Describes the open battle again without Begin, so Gid and seed stay the same and no new
        // battle is opened.
        On<CSContinueLevelReq, CSNotifyEnterLevel>(static (player, _, push) => Enter(player, push));
        // Drops the open battle, so a later report of it is refused. The LevelID is only echoed.
        On<CSRefuseReconnectLevelReq, CSRefuseReconnectLevelRes>(static (player, req, res) => (player.Role.Of<Progress>().Battle, res.LevelID) = (null, req.LevelID));
        On<CSLevelReliveReq, CSLevelReliveRes>(static (player, _, _) => Relive(player));
        On<CSReRandLearnedSkillReq, CSReRandLearnedSkillRes>(static (player, _, res) => res.ReRandNum = OfferOtherSkills(player));
        On<CSFinLevelReq, CSFinLevelRes>(Finish);
    }

    public override void OnNewDay(Player player) => player.Rest();

    public override void OnRoleLogin(Player player)
    {
        player.Rest();
        // The battle is kept in the role's Progress, so a hero who comes back is told of it and
        // can continue or refuse.
        if (player.Role.Of<Progress>().Battle is { } battle) player.Push<CSNotifyUnFinishLevelData>(push => push.LevelID = (int)battle.Level);
    }

    /// <summary>Takes the hero into a level, if he may enter it and can pay.</summary>
    public static void Begin(Player player, uint levelId)
    {
        var progress = player.Role.Of<Progress>();
        var level = Tables<LevelBaseConfig>.Rows.Find(level => level.LevelID == levelId) ?? throw new Refusal(RefusalReason.LevelClosed);
        // Counts the stamina regained so far before the price is taken from it.
        player.Rest();
        if (Mode.Of(level) is { } mode) mode.Admit(player, level);
        else if (progress.IsOpen(level)) player.Pay(CurrencyType.CURRENCY_STMA, (uint)level.OpenConsumeTiLi);
        else throw new Refusal(RefusalReason.LevelClosed);

        // Set only after admission and payment, so a refusal leaves an earlier battle in place;
        // otherwise the new one replaces it. The Gid is at least 1, and Finish later compares it,
        // the level and the seed with the report.
        progress.Battle = new() { Gid = (ulong)Random.Shared.NextInt64(1, long.MaxValue), Level = level.LevelID, Seed = Random.Shared.Next() };
        player.Push<CSNotifyEnterLevel>(push => Enter(player, push));
    }

    private static void Start(Player player, CSStartLevelReq req, CSStartLevelRes res)
    {
        Begin(player, (uint)req.LevelID);
        res.LevelID = req.LevelID;
    }

    private static void Relive(Player player)
    {
        var battle = player.Role.Of<Progress>().Battle ?? throw new Refusal(RefusalReason.BattleOver);
        if (battle.Relives >= battle.Config.MaxReliveCount) throw new Refusal(RefusalReason.TooMany);
        // Free revivals are used up before diamonds are asked for.
        if (player.Role.Base.FreeRelive > 0)
        {
            player.Role.Base.FreeRelive--;
            player.PushBase();
        }
        else
        {
            // Relives counts those already had, so the first one looks for the row with ReliveCnt
            // 1. Without a row the price is 0.
            player.Pay(CurrencyType.CURRENCY_DIAMOND, (uint)(Tables<ReliveCostConfig>.Rows.Find(cost => cost.ReliveCnt == battle.Relives + 1)?.Diamond ?? 0));
        }

        // Raised only once the payment went through, so a refused revival doesn't count.
        battle.Relives++;
    }

    /// <summary>For a token; without one, for diamonds.</summary>
    private static int OfferOtherSkills(Player player)
    {
        var battle = player.Role.Of<Progress>().Battle ?? throw new Refusal(RefusalReason.BattleOver);
        if (battle.SkillOffers >= battle.Config.MaxRerandSkillCount) throw new Refusal(RefusalReason.TooMany);
        var token = Params.Of(FuncIdDef.RerandomSkillCostItemID);
        // Looking at the count first avoids the refusal that Pay would throw for a missing token.
        // The diamond price asks for step 1 each time, so it doesn't climb with the offers.
        if (player.Find(token).Count > 0) player.Pay(token, 1);
        else player.Pay(FuncIdDef.RerandomSkillLadderPriceID, 1);

        return ++battle.SkillOffers;
    }

    private static void Enter(Player player, CSNotifyEnterLevel push)
    {
        var battle = player.Role.Of<Progress>().Battle ?? throw new Refusal(RefusalReason.BattleOver);
        (push.LevelID, push.LevelDiffcult, push.BattleGID, push.RandSeed) = ((int)battle.Level, 1, battle.Gid, battle.Seed);
        (push.SkipFrameMode, push.BattleStatus, push.StartTime) = (1, (int)BattleStatus.BATTLE_STATUS_START_LEVEL, GameServer.Now);
        push.PlayerCnt = 1;
        player.Role.Tell(push.PlayerData[0]);
        // Sent along so that a continued battle knows the revivals already used.
        push.PlayerData[0].ReliveCnt = battle.Relives;
        // Comes last, so the mode finds the message filled in and can add to it or change it.
        Mode.Of(battle.Config)?.Enter(player, push);
    }

    private void Finish(Player player, CSFinLevelReq req, CSFinLevelRes res)
    {
        // A battle already answered skips this whole block, so a repeated request gets its answer
        // again but no second reward.
        if (!m_answered.TryGetValue(req.BattleGID, out var answer))
        {
            var progress = player.Role.Of<Progress>();
            if (progress.Battle is not { } battle || battle.Gid != req.BattleGID) throw new Refusal(RefusalReason.BattleOver);
            // Checked before the battle is closed: a refused report leaves it open.
            if (!BattleCheck.IsSound(battle, player.Role, req)) throw new Refusal(RefusalReason.BattleUnsound);
            // From here on only the local variable holds the battle; the role is free for another.
            progress.Battle = null;
            var mode = Mode.Of(battle.Config);
            // Wins in levels without a mode are rewarded here. With a mode the list stays empty,
            // and what the mode's Finish returns adds to the answer.
            var prizes = mode is null && req.IsWin != 0 ? Reward(player, battle.Config) : [];
            if (mode is null && req.IsWin == 0) player.Did(Deed.LoseLevel);
            var ofMode = mode?.Finish(player, battle.Config, req);
            // Taken out as plain values, so the stored answer doesn't hold on to the request.
            var (isWin, seconds, killed) = (req.IsWin, req.ClientData.LastTime, (int)req.ClientData.PlayerRunCheckData.PlayerRunData[0].KillMonsterNum);
            player.Did(Deed.KillMonster, killed);

            // Who asks again comes by another connection.
            var hero = player.Role.Base;
            // Outcome and prizes are fixed now, while the hero's name and looks are read whenever
            // the answer is written.
            m_answered[req.BattleGID] = answer = res =>
            {
                (res.LevelID, res.IsWin, res.BattleDurationTime, res.PlayerCount) = (battle.Level, isWin, seconds, 1);
                Tell(hero, killed, res.PlayerStatDataList[0]);
                res.BootyList.Show(prizes);
                ofMode?.Invoke(res);
            };
        }

        answer(res);
    }

    private static void Tell(CSRoleBaseData hero, int killed, CSFinLevelStatDataEntry own)
    {
        (own.RoleID, own.RoleName, own.BodyType, own.WorldID) = (hero.RoleID, hero.RoleName, (byte)hero.BodyType, hero.WorldID);
        (own.Head, own.HeadSex, own.HeadURL, own.HeadFrame, own.KillMonsterNum) = (hero.Head, hero.HeadSex, hero.HeadURL, hero.HeadFrame, killed);
    }

    /// <summary>Experience, and what lies in the level.</summary>
    public static Prize[] Reward(Player player, LevelBaseConfig level)
    {
        var (progress, exp) = (player.Role.Of<Progress>(), (uint)level.AddExp);
        // Must come before the level data is pushed below, since a first win opens the level that
        // follows.
        progress.Won[level.LevelID] = progress.Won.GetValueOrDefault(level.LevelID) + 1;
        var prizes = Prize.Booty((uint)level.BaseBooty);
        // A full bag costs the hero just this extra find; the level's own booty is given
        // regardless.
        if (!player.Role.Of<Bag>().IsFull) prizes = [.. prizes, Prize.Find()];
        // The list filled here is thrown away. Finish shows the returned prizes instead.
        player.Reward(new(), prizes);
        player.Did(Deed.WinLevel);

        // The game shows how the experience grew with the last push that it gets of the hero.
        player.Learn(exp);
        player.Push<CSNotifyRoleDataDirty>(push =>
        {
            push.RoleData.HaveLevelData = 1;
            progress.Tell(push.RoleData.LevelData);
        });
        // Experience is listed for show only; Learn has already given it.
        return [new(BootyItemType.BOOTY_ITEM_TYPE_EXP, 0, exp), .. prizes];
    }
}
