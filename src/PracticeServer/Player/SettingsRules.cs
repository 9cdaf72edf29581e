using net;

namespace PracticeServer;

/// <summary>Gift codes (Player/Settings). Redeems the codes that the notices publish, once for each hero.</summary>
public sealed class SettingsRules : Feature
{
    private static readonly Dictionary<string, Prize[]> s_codes = new(StringComparer.OrdinalIgnoreCase)
    {
        ["JIANGHU"] = [Prize.Diamond(200), Prize.Gold(2000), Prize.Goods(1001)],
        ["YUNSHAN"] = [.. Enumerable.Range(1101, 6).Select(static item => Prize.Goods((uint)item))],
    };

    public SettingsRules() => On<CSGetChannelGiftReq, CSGetChannelGiftRes>(static (player, req, res) =>
    {
        if (!s_codes.TryGetValue(req.Seq, out var gifts)) throw new Refusal(RefusalReason.NoSuchCode);
        if (!player.Role.Get<Used>().Codes.Add(req.Seq.ToUpperInvariant())) throw new Refusal(RefusalReason.DoneAlready);
        player.Reward(res.BootyAwardList, gifts);
        player.CountDeed(Deed.RedeemCode);
    });

    private sealed class Used
    {
        public HashSet<string> Codes = [];
    }
}
