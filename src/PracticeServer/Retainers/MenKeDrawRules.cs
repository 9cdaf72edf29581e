/*
 * Answers draws from the two retainer boxes and tells the client how many draws are left until a
 * rare card is certain. Draw takes cards from the box's pool, swaps plain ones once the count of
 * plain draws is used up, and keeps the rare ones in the role's RetainerFinds. That record carries
 * the count from one call to the next, so single and tenfold draws share it. OnRoleLogin sends the
 * joined list of bot finds and own finds, while Draw sends just the new ones.
 */
using net;
using ResDef;

namespace PracticeServer;

/// <summary>Search for retainers (Retainers/Draw). Draws name cards, of which at least every tenth is rare. Rare ones are listed.</summary>
public sealed class MenKeDrawRules : Feature
{
    /// <summary>Number of draws of which at least the last is rare, and number of rare ones that are listed.</summary>
    private const int c_certainAfter = 10, c_mostFinds = 30;

    public override void OnRoleLogin(Player player)
    {
        // The player's own finds come last, so the cut to 30 drops bot finds first: with 25 own
        // finds, at most 5 of the bots' remain.
        PushRareDraws(player, true, [.. BotFinds(player.Server).Concat(player.Role.Get<RetainerFinds>().Finds).TakeLast(c_mostFinds)]);
        PushDrawsUntilRare(player);
    }

    public override Prize[]? Draw(Player player, BuyBoxConfig box)
    {
        if ((BuyBoxType)box.BoxType is not (BuyBoxType.BOX_TYPE_MENKE or BuyBoxType.BOX_TYPE_MENKE_TEN))
            return null;

        var record = player.Role.Get<RetainerFinds>();
        var cards = BoxRules.FromPool(box);
        var finds = new List<CSMenKeDrawRecordEntry>();
        for (var i = 0; i < cards.Length; i++)
        {
            record.PlainDraws++;
            // The count already includes this card. After 9 plain draws it is 10 here, so a plain
            // card is redrawn until a rare one comes, which the pool must be able to yield.
            while (record.PlainDraws >= c_certainAfter && !IsRare(cards[i].Item))
                cards[i] = BoxRules.FromPool(box)[0];

            if (!IsRare(cards[i].Item))
                continue;

            record.PlainDraws = 0;
            finds.Add(new() { RoleName = player.Role.Base.RoleName, ItemID = cards[i].Item, ItemCnt = cards[i].Count, Time = GameServer.Now });
        }

        record.Finds = [.. record.Finds.Concat(finds).TakeLast(c_mostFinds)];
        PushRareDraws(player, false, finds);
        PushDrawsUntilRare(player);
        return cards;
    }

    private static void PushRareDraws(Player player, bool isAll, List<CSMenKeDrawRecordEntry> finds) => player.Push<CSNotifyMenKeDrawRecord>(push =>
    {
        push.IsAll = (byte)(isAll ? 1 : 0);
        push.RecordList.AddRange(finds);
    });

    private static void PushDrawsUntilRare(Player player) =>
        player.Push<CSNotifyMenKeDrawEnsureCnt>(push => push.PurpleEnsureCnt = c_certainAfter - player.Role.Get<RetainerFinds>().PlainDraws);

    /// <summary>Rare draws of the bots, from before the hero was created.</summary>
    private static IEnumerable<CSMenKeDrawRecordEntry> BotFinds(GameServer server)
    {
        var pool = Tables<BuyBoxConfig>.Get(static box => box.BoxType == (int)BuyBoxType.BOX_TYPE_MENKE).BootyID;
        var cards = Tables<BootyConfig>.Rows.Where(row => row.BootyID == pool).Select(static row => (uint)row.ItemID).Where(IsRare);
        var finders = server.Bots.Where(static bot => FuncOpenRules.IsOpenAt(bot.Base.Level, FuncType.FUNC_TYPE_MEN_KE));
        // Zip pairs finders and rare cards in order and stops at the shorter list, so a bot gets
        // one find at most.
        return finders.Zip(cards, static (finder, card) => new CSMenKeDrawRecordEntry
        {
            RoleName = finder.Base.RoleName,
            ItemID = card,
            ItemCnt = 1,
        });
    }

    private static bool IsRare(uint card) => Tables<GoodsConfig>.Get(row => row.ItemID == card).Quality >= (int)ColorQuality.COLOR_ZI;

    private sealed class RetainerFinds
    {
        /// <summary>Number of draws since the last rare one.</summary>
        public int PlainDraws;
        public List<CSMenKeDrawRecordEntry> Finds = [];
    }
}
