using net;
using ResDef;

namespace PracticeServer;

/// <summary>
/// Emotes (BattleFlow/Emotes, BattleHud/Emotes). Sends emotes to the other players of a battle, and sells some of them. Bots answer with the same
/// one.
/// </summary>
public sealed class EmojiRules : Feature
{
    /// <summary>How an emote is unlocked: from the start, for a currency, or with any other value for an item.</summary>
    private const byte c_free = 0, c_forMoney = 1;

    public EmojiRules()
    {
        On<CSLevelSendGifReq, CSLevelSendGifRes>(static (player, req, _) =>
        {
            Refusal.Unless(Has(player.Role, Find(req.GifID)), RefusalReason.NotOwned);
            var mates = player.OpenBattle().Mates;
            foreach (var sender in mates.Where(Bots.IsBot).Prepend(player.RoleId))
            {
                foreach (var id in mates.Append(player.RoleId))
                    player.Server.FindPlayer(id)?.Push<CSLevelNotifyGif>(push => (push.GifID, push.RoleID) = (req.GifID, sender));
            }
        });
        On<CSUnlockGifReq, CSUnlockGifRes>(static (player, req, _) =>
        {
            var emoji = Find((long)req.GifID);
            Refusal.Unless(!Has(player.Role, emoji), RefusalReason.DoneAlready);
            var (what, amount) = (emoji.ActiveParam.ArrParam[0], (uint)emoji.ActiveParam.ArrParam[1]);
            if (emoji.ActiveType == c_forMoney)
                player.Pay((CurrencyType)what, amount);
            else
                player.Pay((uint)what, amount);

            player.Role.Get<Emojis>().Bought[emoji.GifID] = GameServer.Now;
            Push(player);
        });
    }

    public override void OnRoleLogin(Player player) => Push(player);

    private static MultiplayerExpressionConfig Find(long id) => Tables<MultiplayerExpressionConfig>.Get(row => row.GifID == id);

    public static bool Has(Role role, MultiplayerExpressionConfig emoji) => emoji.ActiveType == c_free || role.Get<Emojis>().Bought.ContainsKey(emoji.GifID);

    private static void Push(Player player) => player.Push<CSNotifyGifData>(push =>
    {
        foreach (var (id, time) in player.Role.Get<Emojis>().Bought)
            push.GifList.Add(new() { GifID = (uint)id, IsActive = 1, ActiveTime = time });
    });

    private sealed class Emojis
    {
        /// <summary>Time of purchase by emote id.</summary>
        public Dictionary<int, uint> Bought = [];
    }
}
