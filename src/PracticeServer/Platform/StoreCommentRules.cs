/*
 * Leads a player through a review in three steps: open at level 5, reviewed, rewarded. The last
 * two are flags kept in the role. The first isn't stored but worked out from the level at each
 * push. The client hears of the same offer through two pairs of messages, one configuration and
 * one state each, so PushState sends both states together.
 */
using net;
using ResDef;

namespace PracticeServer;

/// <summary>Review (Platform/Review). Asks players who have played for a while for a review, and rewards it.</summary>
public sealed class StoreCommentRules : Feature
{
    /// <summary>Level from which a hero is asked.</summary>
    private const int c_openLevel = 5;
    private const string c_text = "喜欢这片江湖吗？写下你的评价，领取谢礼。"
        + "|Do you like this world? Tell others about it, and take our thanks.";

    private static readonly Prize[] s_thanks = [Prize.Diamond(100), Prize.Gold(5000), Prize.Goods(DrawGoods.BronzeKey, 3)];

    public StoreCommentRules()
    {
        On<CSStoreCommentGuideCommentedReq, CSStoreCommentGuideCommentedRes>(static (player, _, _) =>
        {
            // The role keeps an object of the message's own type as its record. The code here uses
            // just IsCommented and IsGetAward of it.
            player.Role.Get<CSStoreCommentGuideDataNotify>().IsCommented = 1;
            PushState(player);
        });
        On<CSStoreCommentGuideGetAwardReq, CSStoreCommentGuideGetAwardRes>(static (player, _, res) =>
        {
            var review = player.Role.Get<CSStoreCommentGuideDataNotify>();
            Refusal.Unless(review.IsCommented != 0, RefusalReason.NotYet);
            Refusal.Unless(review.IsGetAward == 0, RefusalReason.DoneAlready);
            // The flag and the time are set before PushState, which reads both back from the role.
            review.IsGetAward = 1;
            player.Role.Get<Thanks>().Time = GameServer.Now;
            player.Reward(res.BootyAwardList, s_thanks);
            PushState(player);
        });
    }

    public override ActivityType[] Activities => [ActivityType.ACTIVITY_TYPE_STORE_COMMENT_GUIDE];

    public override bool IsFor(Player player) => player.Edition.HasChannel;

    public override void OnRoleLogin(Player player)
    {
        player.Push<CSStoreCommentGuideConfigNotify>(push =>
        {
            push.IOSTextDesc = push.AndroidRewardTextDesc = player.Localize(c_text);
            push.AndroidDisplay = 1;
            push.BootyAwardList.AddPrizes(s_thanks);
        });
        // Describes the offer a second time in another message. Both take their prizes from
        // s_thanks, which is also what a claim pays.
        player.Push<CSNotifyPingLunActCfg>(static push =>
        {
            push.IsOpen = 1;
            push.OpenLv = c_openLevel;
            push.BootyLists.AddPrizes(s_thanks);
        });
        PushState(player);
    }

    public override void OnDeed(Player player, Deed deed, int amount)
    {
        // The level opens the offer during play, so the state is sent again without a new login.
        // IsFor keeps this push from players without a channel.
        if (deed == Deed.LevelUp && player.Role.HasJustReached(c_openLevel, amount) && IsFor(player))
            PushState(player);
    }

    private static void PushState(Player player)
    {
        var review = player.Role.Get<CSStoreCommentGuideDataNotify>();
        // The kept record isn't sent itself: its flags are copied into a new message, and IsOpen
        // is added, which is 0 at level 4 and 1 at level 5.
        player.Push<CSStoreCommentGuideDataNotify>(push =>
        {
            push.IsOpen = (byte)(player.Role.Base.Level >= c_openLevel ? 1 : 0);
            push.IsCommented = review.IsCommented;
            push.IsGetAward = review.IsGetAward;
        });
        player.Push<CSNotifyPingLunActData>(push => push.AwardTime = (int)player.Role.Get<Thanks>().Time);
    }

    private sealed class Thanks
    {
        public uint Time;
    }
}
