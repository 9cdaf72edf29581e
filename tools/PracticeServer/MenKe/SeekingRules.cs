/*
 * Draws cards from the pool of a box and counts the draws since the last rare one, so that a run
 * of plain cards ends at the tenth. Count and finds live in the role's RetainerFinds. After a
 * draw, OnRoleLogin is called again to send both anew.
 */
using net;
using PracticeServer.Connections;
using PracticeServer.Items;
using PracticeServer.Rules;
using PracticeServer.Shop;
using PracticeServer.World;
using ResDef;

namespace PracticeServer.MenKe;

/// <summary>Draws name cards: a rare one at least every tenth time. Rare finds are written down.</summary>
public sealed class SeekingRules : Feature
{
    private const int c_certainAfter = 10, c_mostFinds = 30;

    public override void OnRoleLogin(Player player)
    {
        player.Push<CSNotifyMenKeDrawRecord>(push =>
        {
            push.IsAll = 1;
            foreach (var find in player.Role.Of<RetainerFinds>().Finds) push.RecordList[push.RecordCnt++] = find;
        });
        // After 3 plain draws the game is told 7.
        player.Push<CSNotifyMenKeDrawEnsureCnt>(push => push.PurpleEnsureCnt = c_certainAfter - player.Role.Of<RetainerFinds>().PlainDraws);
    }

    public override Prize[]? Draw(Player player, BuyBoxConfig box)
    {
        if ((BuyBoxType)box.BoxType is not (BuyBoxType.BOX_TYPE_MENKE or BuyBoxType.BOX_TYPE_MENKE_TEN)) return null;
        var (record, cards) = (player.Role.Of<RetainerFinds>(), BoxRules.FromPool(box));
        for (var i = 0; i < cards.Length; i++)
        {
            // The count includes the present card. After nine plain ones it reaches 10, and the
            // card is drawn again until it is rare, so the pool must hold a rare one.
            record.PlainDraws++;
            while (record.PlainDraws >= c_certainAfter && !IsRare(cards[i])) cards[i] = BoxRules.FromPool(box)[0];
            if (!IsRare(cards[i])) continue;
            record.PlainDraws = 0;
            // Keeps the newest 29 and adds this one, so the list stays within 30 and the oldest
            // falls out.
            record.Finds = [.. record.Finds.TakeLast(c_mostFinds - 1), new() { RoleName = player.Role.Base.RoleName, ItemID = cards[i].Item, ItemCnt = cards[i].Count, Time = GameServer.Now }];
        }

        OnRoleLogin(player);
        return cards;
    }

    private static bool IsRare(Prize card) => Tables<GoodsConfig>.Get(row => row.ItemID == card.Item).Quality >= (int)ColorQuality.COLOR_ZI;

    private sealed class RetainerFinds
    {
        public int PlainDraws;
        public List<CSMenKeDrawRecordEntry> Finds = [];
    }
}
