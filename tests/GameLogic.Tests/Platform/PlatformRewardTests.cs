/*
 * Runs the client's reward features against the practice server, with a faked desktop platform and
 * SDK. Each test sends a request or acts on the server directly, then polls with Until until the
 * client's data managers show the answer, because replies and pushes arrive later. The constructor
 * registers the fakes before it enters the game, so the login already sees them. Later steps of a
 * test often rely on the state that earlier ones left in the same session.
 */
using GameLogic.Tests.Frame;
using GameLogic.Tests.Session;
using net;
using PracticeServer;
using Q9Game;

namespace GameLogic.Tests.Platform;

/// <summary>Tests rewards for videos, shares, reviews and other platform features, against the practice server.</summary>
public sealed class PlatformRewardTests : SessionTest
{
    public PlatformRewardTests()
    {
        DPlatform.RegistImp(new Desktop());
        DZorLib.RegistImp(new Sdk());
        Enter();
    }

    private static AdDataMgr Ads => AdDataMgr.Instance;

    private PlayerData Player => Center.m_curPlayerData!;

    public override void Dispose()
    {
        // The fakes sit in static registrations and are removed before the session ends, so that
        // no later test runs with them.
        DPlatform.RegistImp(null!);
        DZorLib.RegistImp(null!);
        base.Dispose();
    }

    [Fact]
    public void A_video_is_rewarded_and_the_next_has_a_cooldown()
    {
        EventRecorder.Record<IADLogic>(Calls);
        Until(static () => Ads.GetADRemainCnt(AdType.AD_TYPE_GOLD) == 5, "the videos");
        // The gold is read before the first video, as the final check compares against it.
        var (gold, pause) = (Player.Gold, (uint)Ads.GetAdConfigDataEntry(AdType.AD_TYPE_GOLD)!.WatchInterval);
        WatchAt(1000);
        WatchAt(1000 + pause);
        // Of these three views only two can be rewarded, since the second and third are a second
        // apart and can't both be past the cooldown. The videos left go from 5 to 3, and each
        // reward is 600 gold.
        WatchAt(1000 + pause + 1);
        Until(() => Calls.Count(static call => call == "AdWatchNotify AD_TYPE_GOLD 0") == 2, "two rewards");
        Until(static () => Ads.GetADRemainCnt(AdType.AD_TYPE_GOLD) == 3, "the counts");
        Assert.Equal(gold + 1200, Player.Gold);

        static void WatchAt(uint time)
        {
            // Moving the server time makes the cooldown pass without waiting for it.
            TimeUtil.SetServerTime(time, 0);
            Ads.ShowAd(AdType.AD_TYPE_GOLD, AdDataMgr.MakeExtraParam(AdType.AD_TYPE_GOLD), true);
        }
    }

    [Fact]
    public void Watching_videos_unlocks_progress_boxes()
    {
        var welfare = WelfareDataMgr.Instance;
        Until(() => welfare.GetAdVideoPgAwardCfgList().Count > 0, "the boxes");
        var first = welfare.GetAdVideoPgAwardCfgList()[0].Progress;
        for (byte video = 1; video <= first; video++)
        {
            Ads.ReqFinWatchAD(AdType.AD_TYPE_VIDEO, [video]);
            // Waiting for each report keeps the progress in step with the loop, so the value is
            // exact when the first box is reached.
            Until(() => welfare.AdvideoProgressVal == video, "the progress");
        }

        Assert.True(AdPlatformDataMgr.Instance.IsCd(AdPlatformDataMgr.Instance.Videos.First(), false));
        // Just one box is within reach, so claiming it below must put out the red dot.
        Assert.True(welfare.AdVideoStageIsNeedRed(out var count) && count == 1);
        WelfareNetMgr.Instance.AdVideoProgressAwardReq(first);
        Until(() => welfare.AdVideoPgBoxIsGet(first), "the box");
        Assert.False(welfare.AdVideoStageIsNeedRed(out _));
    }

    [Fact]
    public void Social_tasks_reviews_phone_binding_and_shares_are_rewarded_once()
    {
        var tasks = FBActDataMgr.Instance;
        Until(() => tasks.FbCfgEntryList.Count == 3 && tasks.CheckFBActRedPoint(), "the tasks");
        // Viewing the activity puts out the dot for tasks that are merely open. A finished task
        // has to light it again.
        ActivitySeen.MarkViewed(ResDef.ActivityType.ACTIVITY_TYPE_FB_SHARE);
        Assert.False(tasks.CheckFBActRedPoint());
        var visit = tasks.FbCfgEntryList[1];
        tasks.GoToFBPage(visit);
        Until(tasks.CheckFBActRedPoint, "the done task");
        FBActNetMgr.Instance.ReqFBActGetAward(visit.TaskID);
        Until(() => tasks.HasTaskRecved(visit.TaskID), "its reward");

        var review = StoreCommentDataMgr.Instance;
        // The level is set on the server's own hero, under its lock, because the offer depends on
        // it and levelling up by play would take long.
        Server.RunLocked(() => Server.FindPlayer(Player.roleid)!.Role.Base.Level = 5);
        StoreCommentNetMgr.Instance.ReqStoreCommented();
        Until(() => review.HaveAwardToGet() && review.CheckFuncOpen(), "the thanks");
        StoreCommentNetMgr.Instance.ReqStoreCommentGetAward();
        Until(() => !review.CheckFuncOpen(), "the end of the offer");

        var phone = MobileBindAwardDataMgr.Instance;
        // Takes the part of the web page where a player binds a phone: it calls the configured
        // address with the hero's ID, and the client then learns the bind time from the server.
        DHttpRequest.Request(new HttpRequestUrl(phone.MobileBindCfg!.Url).AddParam("role_id", $"{Player.roleid}").UrlFullPath, null);
        Until(() => phone.BindTime != 0, "the phone");
        Assert.True(phone.CheckRedPoint());
        MobileBindAwardNetMgr.Instance.CSMobileBindAwardReq();
        Until(() => phone.IsReceivedReward, "the phone's reward");

        var shares = ShareDataMgr.Instance;
        for (var left = 3; left > 0; left--)
        {
            Until(() => shares.CheckHaveShareCount(SharePlatformType.SHARE_PLATFORM_TYPE_FACEBOOK), $"the share {left} before the last");
            // The first share has terms of its own with ShareTimes 1. The second and third both
            // show 3.
            Assert.Equal(left == 3 ? 1 : 3, shares.GetShareTextConfigEntry(SharePlatformType.SHARE_PLATFORM_TYPE_FACEBOOK)!.ShareTimes);
            // The sum is compared because a reward may be paid in either currency.
            var diamonds = Player.Diamond + Player.Gold;
            shares.OnSuccess();
            Until(() => Player.Diamond + Player.Gold > diamonds, "its reward");
            Settle(); // The next share's terms come after the money.
        }

        Until(() => !shares.CheckHaveShareCount(SharePlatformType.SHARE_PLATFORM_TYPE_FACEBOOK), "the last share");
        Assert.Empty(Errors);
    }

    [Fact]
    public void Store_reviewers_see_no_home_tabs()
    {
        Assert.DoesNotContain(HomeTab.All, static tab => tab.IsHidden);
        // The client sends no request here, so the tabs can only hide through what the server
        // pushes after the change.
        OnServer(static player =>
        {
            player.Role.Base.WorldID = Regions.ReviewWorld;
            player.CountDeed(Deed.LevelUp);
        });
        Until(static () => HomeTab.All.All(static tab => tab.IsHidden), "the server's push");
    }

    /// <summary>
    /// Overrides a single answer and leaves the rest of IPlatform to its default methods.
    /// </summary>
    private sealed class Desktop : IPlatform
    {
        public bool IsPcPlatform() => true;
    }

    private sealed class Sdk : IZorLib
    {
        public bool IsSDKVersion() => true;

        public int GetChannelId() => 1;

        /// <summary>
        /// Only this one setting is switched on. Other names get an empty string.
        /// </summary>
        public string GetSdkCfg(string cfgName) => cfgName == "isShieldCharge" ? "1" : "";
    }
}
