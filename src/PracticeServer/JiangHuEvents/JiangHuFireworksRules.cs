/*
 * Lets a hero set off fireworks on the world map and feed the fireworks box, whose level gives
 * attributes. The role's RocketStore holds the box's level and experience, and the time at which
 * each kind of fireworks is ready again. Firing announces the fireworks through the world map,
 * whereas both upgrade requests share Feed and differ only in their number of steps.
 */
using net;
using ResDef;

namespace PracticeServer;

/// <summary>Fireworks (JiangHuEvents/Fireworks). Sets off fireworks on the world map, and upgrades the hero's fireworks box, which adds attributes.</summary>
public sealed class JiangHuFireworksRules : Feature
{
    private const int c_manySteps = 10;
    private const byte c_salvo = 3, c_oneAfterAnother = 2;

    public JiangHuFireworksRules()
    {
        On<CSFireFireworksReq, CSFireFireworksRes>(static (player, req, _) =>
        {
            var (kind, store) = (Tables<FireworksConfig>.Get(row => row.FireworksID == req.FireworksID), player.Role.Get<RocketStore>());
            // A player who isn't found on the world map is refused here, before anything is paid.
            var visitor = player.Server.WorldMap.FindVisitor(player) ?? throw new Refusal(RefusalReason.NotYet);
            // A kind that was never fired has no entry and counts as 0, so it is ready.
            Refusal.Unless(store.Ready.GetValueOrDefault(kind.FireworksID) <= GameServer.Now, RefusalReason.NotYet);
            player.PayStep((uint)kind.ItemID, (uint)kind.ItemNum);
            store.Ready[kind.FireworksID] = (int)GameServer.Now + kind.FireCD;
            Push(player);
            player.Server.WorldMap.Push<CSNotifyFireworkText>(push =>
            {
                (push.ActorGID, push.FireworksID) = (visitor.Gid, kind.FireworksID);
                (push.FireworksText, push.FireworksCnt) = (kind.RandomTextID == 0 ? "" : req.FireworksText, 1);
                // Kinds without a random text id go off as a salvo and carry no text. The others
                // go off once, with the text from the request.
                if (kind.RandomTextID == 0) (push.FireworksCnt, push.FireworksMethod) = (c_salvo, c_oneAfterAnother);
            });
        });
        On<CSFireworksBoxUpgradeReq, CSFireworksBoxUpgradeRes>(static (player, _, res) => Feed(player, 1, res.BootyAwardList));
        On<CSFireworksBoxTenUpgradeReq, CSFireworksBoxTenUpgradeRes>(static (player, _, res) => Feed(player, c_manySteps, res.BootyAwardList));
    }

    public override IEnumerable<ResAttrImpactData> Attributes(Role role) => role.Get<RocketStore>().Row().Attr;

    public override void OnRoleLogin(Player player) => Push(player);

    private static void Feed(Player player, int steps, CSBootyAwardList rewards)
    {
        var store = player.Role.Get<RocketStore>();
        // A price of 0 in CurrencyNum marks the last level of the box.
        Refusal.Unless(store.Row().CurrencyNum > 0, RefusalReason.DoneAlready);
        Refusal.Unless(player.Role.Base.Level >= store.Row().NeedRoleLevel, RefusalReason.NotYet);
        // The row is fetched anew for each step, so a level gained halfway changes the price of
        // the rest. Ten steps end early at the last level.
        while (steps-- > 0 && store.Row() is { CurrencyNum: > 0 } row)
        {
            player.PayStep((uint)row.ItemID, (uint)row.ItemNum, (uint)row.CurrencyType, (uint)row.CurrencyNum);
            store.Exp += row.ItemNum * row.ItemAddExp;
            // The surplus carries over: 95 experience plus 10, with 100 needed, gives the next
            // level and 5. A step gains one level at most.
            if (store.Exp < row.NextLevelNeedExp) continue;
            (store.Exp, store.Level) = (store.Exp - row.NextLevelNeedExp, store.Level + 1);
            // The row is still that of the level just completed, so its award is the one given.
            if (row.AwardItemID != 0) player.Reward(rewards, Prize.Goods((uint)row.AwardItemID, (uint)row.AwardItemNum));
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
        foreach (var (kind, time) in store.Ready) push.FireworksCDList[push.FireworksCDCnt++] = new() { FireworksID = kind, EndTime = time };
    });

    private sealed class RocketStore
    {
        public int Level, Exp;
        public Dictionary<int, int> Ready = [];

        public FireworksBoxConfig Row() => Tables<FireworksBoxConfig>.Get(row => row.BoxLevel == Level);
    }
}
