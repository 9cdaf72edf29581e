using net;

namespace PracticeServer;

/// <summary>Gift codes (Player/Settings). Redeems the codes that the notices and the steward tell, once for each hero.</summary>
public sealed class SettingsRules : Feature
{
    public const string StewardsCode = "STEWARD";

    private const uint c_renamingCard = 1001;

    /// <summary>The first of the items that unlock frames, a portrait and titles, and their number.</summary>
    private const int c_firstLook = 1101, c_looks = 6;

    private static readonly Dictionary<string, Prize[]> s_codes = new(StringComparer.OrdinalIgnoreCase)
    {
        ["JIANGHU"] = [Prize.Diamond(200), Prize.Gold(2000), Prize.Goods(c_renamingCard)],
        [StewardsCode] = [Prize.Diamond(100), Prize.Gold(5000)],
        ["YUNSHAN"] = [.. Enumerable.Range(c_firstLook, c_looks).Select(static item => Prize.Goods((uint)item))],
    };

    public SettingsRules() => On<CSGetChannelGiftReq, CSGetChannelGiftRes>(static (player, req, res) =>
    {
        if (!s_codes.TryGetValue(req.Seq, out var gifts))
            throw new Refusal(RefusalReason.NoSuchCode);

        if (!player.Role.Get<Used>().Codes.Add(req.Seq.ToUpperInvariant()))
            throw new Refusal(RefusalReason.DoneAlready);

        player.Reward(res.BootyAwardList, gifts);
        player.CountDeed(Deed.RedeemCode);
    });

    /// <summary>The gift codes that the hero has redeemed.</summary>
    private sealed class Used
    {
        public HashSet<string> Codes = [];
    }
}
