/*
 * Lets a player set off fireworks that visitors of the world map are told about, and level up a
 * box whose attributes count for the hero. Both halves keep their state in the role's RocketStore:
 * the box's level and progress, and a cooldown for each kind of firework. Requests check and pay
 * first, then change the store. Push then sends the player the whole store, as it also does at
 * login.
 */
using net;
using ResDef;

namespace PracticeServer;

/// <summary>Fireworks (WorldEvents/Fireworks). Sets off fireworks on the world map, and upgrades the hero's fireworks box, which adds attributes.</summary>
public sealed class JiangHuFireworksRules : Feature
{
    /// <summary>Number of upgrades of the button for many.</summary>
    private const int c_manySteps = 10;
    /// <summary>A firework without a text has so many rockets, which rise one after the other.</summary>
    private const byte c_salvo = 3, c_oneAfterAnother = 2;

    /// <summary>The greetings that the game offers, in both languages. Each visitor reads them in his own.</summary>
    private static readonly string[] s_greetings = ["万事如意！|May all go well!", "后会有期！|Until we meet again!"];

    public JiangHuFireworksRules()
    {
        On<CSFireFireworksReq, CSFireFireworksRes>(static (player, req, _) =>
        {
            var kind = Tables<FireworksConfig>.Get(row => row.FireworksID == req.FireworksID);
            var store = player.Role.Get<RocketStore>();
            var visitor = player.Server.WorldMap.FindVisitor(player) ?? throw new Refusal(RefusalReason.NotYet);
            // A kind never set off has no entry and reads as 0, so it is ready. The check comes
            // before the payment, so a refusal here costs nothing.
            Refusal.Unless(store.Ready.GetValueOrDefault(kind.FireworksID) <= GameServer.Now, RefusalReason.NotYet);
            player.PayStep((uint)kind.ItemID, (uint)kind.ItemNum);
            store.Ready[kind.FireworksID] = (int)GameServer.Now + kind.FireCD;
            Push(player);
            // The request holds the text in one language, so either half of a pair matches. Text
            // of the player's own matches none and leaves null, which passes it on unchanged
            // below.
            var greeting = Array.Find(s_greetings, both => both.Split('|').Contains(req.FireworksText));
            player.Server.WorldMap.Push<CSNotifyFireworkText>((reader, push) =>
            {
                push.ActorGID = visitor.Gid;
                push.FireworksID = kind.FireworksID;
                push.FireworksCnt = 1;
                push.FireworksText = kind.RandomTextID == 0 ? "" : greeting is null ? req.FireworksText : reader.Localize(greeting);
                if (kind.RandomTextID == 0)
                {
                    push.FireworksCnt = c_salvo;
                    push.FireworksMethod = c_oneAfterAnother;
                }
            });
        });
        On<CSFireworksBoxUpgradeReq, CSFireworksBoxUpgradeRes>(static (player, _, res) => UpgradeBox(player, 1, res.BootyAwardList));
        On<CSFireworksBoxTenUpgradeReq, CSFireworksBoxTenUpgradeRes>(static (player, _, res) => UpgradeBox(player, c_manySteps, res.BootyAwardList));
    }

    /// <summary>
    /// Only the current level's row counts; rows of lower levels aren't added to it.
    /// </summary>
    public override IEnumerable<ResAttrImpactData> Attributes(Role role) => role.Get<RocketStore>().Row().Attr;

    public override void OnRoleLogin(Player player) => Push(player);

    private static void UpgradeBox(Player player, int steps, CSBootyAwardList rewards)
    {
        var store = player.Role.Get<RocketStore>();
        // A row whose CurrencyNum is 0 marks the end of the upgrades.
        Refusal.Unless(store.Row().CurrencyNum > 0, RefusalReason.DoneAlready);
        Refusal.Unless(player.Role.Base.Level >= store.Row().NeedRoleLevel, RefusalReason.NotYet);
        // The row is read anew for each step because a step can raise the level, and with it price
        // and threshold. Ten steps end early at the last level.
        while (steps-- > 0 && store.Row() is { CurrencyNum: > 0 } row)
        {
            player.PayStep((uint)row.ItemID, (uint)row.ItemNum, (uint)row.CurrencyType, (uint)row.CurrencyNum);
            store.Exp += row.ItemNum * row.ItemAddExp;
            if (store.Exp < row.NextLevelNeedExp)
                continue;

            // Surplus carries over: with 90 points, a step of 20 and a threshold of 100, the next
            // level starts at 10.
            store.Exp -= row.NextLevelNeedExp;
            store.Level++;
            if (row.AwardItemID != 0)
                player.Reward(rewards, Prize.Goods((uint)row.AwardItemID, (uint)row.AwardItemNum));
        }

        player.PushStrength();
        Push(player);
    }

    private static void Push(Player player) => player.Push<CSNotifyFireworksData>(push =>
    {
        var store = player.Role.Get<RocketStore>();
        push.FireworksBoxLevel = store.Level;
        push.FireworksBoxProgress = store.Exp;
        push.FightValue = (int)Strength.FightValue(store.Row().Attr);
        foreach (var (kind, time) in store.Ready)
            push.FireworksCDList.Add(new() { FireworksID = kind, EndTime = time });
    });

    /// <summary>The hero's fireworks box, and when each kind of firework can be set off again.</summary>
    private sealed class RocketStore
    {
        /// <summary>
        /// Exp counts from the start of the current level, not in total.
        /// </summary>
        public int Level, Exp;
        public Dictionary<int, int> Ready = [];

        public FireworksBoxConfig Row() => Tables<FireworksBoxConfig>.Get(row => row.BoxLevel == Level);
    }
}
