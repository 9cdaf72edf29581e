/*
 * Pays a prize for each of the first three shares and describes the tiers to the client. The
 * number of paid shares, kept in the role, is the whole state: a claim picks its tier by that
 * number, raises it and sends it back. Login sends the platforms and the tiers before the number.
 */
using net;

namespace PracticeServer;

/// <summary>Sharing (Platform/Share). Rewards the first shares of the game.</summary>
public sealed class ShareRules : Feature
{
    /// <summary>Id of the only sharing event.</summary>
    private const int c_activity = 1;
    /// <summary>The prizes of the shares up to each number. Later ones bring none.</summary>
    private static readonly (int Times, Prize Prize)[] s_tiers = [(1, Prize.Diamond(50)), (3, Prize.Gold(5000))];

    public ShareRules() => On<CSShareAwardReq, CSShareAwardRes>(static (player, req, res) =>
    {
        var kept = player.Role.Get<Shares>();
        // Picks the first tier whose limit is above the shares paid so far, so s_tiers must stay
        // in rising order. A count of 0 gives diamonds, 1 and 2 give gold. At 3 nothing matches,
        // and Find returns a default tuple whose Times is 0.
        var tier = Array.Find(s_tiers, tier => kept.Times < tier.Times);
        if (tier.Times == 0)
            throw new Refusal(RefusalReason.TooMany);

        kept.Times++;
        res.PlatformID = req.PlatformID;
        player.Reward(res.BootyList, tier.Prize);
        PushState(player);
    });

    public override bool IsFor(Player player) => player.Edition.HasChannel;

    public override void OnRoleLogin(Player player)
    {
        player.Push<CSSharePlatformConfigData>(static push =>
        {
            foreach (var type in Enum.GetValues<SharePlatformType>())
                push.SharePlantformConfigList.Add(new() { PlatformID = (int)type, PlatformName = $"{type}" });
        });
        player.Push<CSShareTextConfigData>(static push =>
        {
            foreach (var (times, prize) in s_tiers)
            {
                var tier = push.CfgList.AddNew();
                tier.ActivityID = c_activity;
                tier.ShareTimes = times;
                // Fills slots that the entry already holds. Zip stops at the shorter side, so
                // surplus slots or platforms are left out.
                foreach (var (slot, type) in tier.PlatformList.Zip(Enum.GetValues<SharePlatformType>()))
                {
                    slot.PlatformID = (int)type;
                    slot.BootyList.AddPrizes(prize);
                }
            }
        });
        PushState(player);
    }

    private static void PushState(Player player) =>
        player.Push<CSSharedData>(push => (push.ActivityID, push.SharedTimes) = (c_activity, player.Role.Get<Shares>().Times));

    private sealed class Shares
    {
        public int Times;
    }
}
