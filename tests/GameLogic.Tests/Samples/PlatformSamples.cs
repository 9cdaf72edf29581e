/*
 * Plays the server's part for windows about channels and other apps. Several Fill overloads never
 * touch their window: they put a configuration and the player's progress into a data manager, a
 * singleton that outlives the call. Task, ClubTask and Service build the entries of the
 * configurations, and Rewards their prizes. Progress refers to an entry by its ID, so the numbers
 * in both messages must agree.
 */
using net;
using Q9Game;
using ResDef;

namespace GameLogic.Tests.UI;

/// <summary>Fills the windows of channels and other apps, for <see cref="WindowSamples"/>.</summary>
internal static class PlatformSamples
{
    /// <summary>
    /// Gives the three tasks different states: task 1 is done once of 2 times, task 2 once of 1,
    /// and task 3 has no progress entry at all.
    /// </summary>
    private static void Fill(FBActUI window)
    {
        FBActDataMgr.Instance.UpdateActData(new() { TaskList = [new() { TaskID = 1, TaskCnt = 1 }, new() { TaskID = 2, TaskCnt = 1 }] });
        FBActDataMgr.Instance.UpdateActCfg(new()
        {
            CSFbActCfgList = [Task(1, "Share the game", 2), Task(2, "Visit its page", 1), Task(3, "Join one of the groups of players", 1)],
            PortraitResource = "head_03",
        });
    }

    /// <summary>
    /// One invited player has reached chapter 1, and the other keeps the default values.
    /// </summary>
    private static void Fill(WechatInviteUI window)
    {
        WechatInviteDataMgr.Instance.NotifyWechatInviteData(new()
        {
            IsAll = 1,
            TodayShareCount = 1,
            InvitePlayerList = [new() { MaxChapter = 1 }, new()],
            InviteRewardList = [1],
        });
        // Raised only after the data is stored, so that a listener that reads the manager finds
        // the new list.
        GameEvent.Get<IWelfareUI>().OnShareActivityDataChange();
    }

    private static void Fill(StoreCommentUI window)
    {
        const string thanks = "Do you like this world?\nTell others about it, and take our thanks.";
        StoreCommentDataMgr.Instance.UpdateStoreCommentConfig(new() { AndroidRewardTextDesc = thanks, BootyAwardList = Rewards(3) });
        StoreCommentDataMgr.Instance.UpdateStoreCommentData(new() { IsOpen = 1, IsCommented = 1 });
    }

    private static void Fill(MobileBindAwardUI window)
    {
        const string why = "A phone keeps your account safe, and earns you a gift. The number doesn't leave this machine.";
        MobileBindAwardDataMgr.Instance.UpdateMobileBindCfg(new() { Desc = why, Award = Rewards(2) });
        MobileBindAwardDataMgr.Instance.UpdateMobileBindData(new() { RedDot = 1 });
    }

    /// <summary>
    /// Each task is configured with a progress of 3. Task 1 has no progress entry, task 2 has
    /// reached 3 with its reward still unclaimed, and task 3 has reached 3 and its reward is taken.
    /// </summary>
    private static void Fill(GameClubMainUI window)
    {
        var data = GameClubDataMgr.Instance;
        data.NotifyWXGameClubCfg(new()
        {
            TaskList = [ClubTask(1, "Write a post"), ClubTask(2, "Like the posts of others"), ClubTask(3, "Visit the circle")],
        });
        data.NotifyWXGameClubData(new() { TaskList = [new() { TaskID = 2, Progress = 3 }, new() { TaskID = 3, Progress = 3, IsRecvAward = 1 }] });
    }

    /// <summary>
    /// The channel takes the name of the running platform, and its services point to it by the
    /// shared ID 1.
    /// </summary>
    private static void Fill(MiniGameActivityUI window)
    {
        MiniGameActivityDataMgr.Instance.UpdateChannelServiceCfg(new()
        {
            CfgList = [new() { ID = 1, ChannelName = BaseConfigInfo.PlatformName }],
            BootyCfgList =
            [
                Service(ChannelFunctionType.CHANNELFUNCTION_TYPE_SHARE, "Share"),
                Service(ChannelFunctionType.CHANNELFUNCTION_TYPE_COLLECT, "Keep at hand"),
                Service(ChannelFunctionType.CHANNELFUNCTION_TYPE_SUBSCRIBE, "Subscribe"),
            ],
        });
        // A taken reward is named by the channel's ID and ServiceNO. Service copies the number of
        // the function type into ServiceNO, so 2 means the function type with that number.
        MiniGameActivityDataMgr.Instance.UpdateChannelServiceData(new() { AwardList = [new() { ID = 1, ServiceNO = 2 }] });
        // Comes last, when both the configuration and the progress are in the manager.
        window.Init();
    }

    private static void Fill(BrannAppUI window) => window.Init("");

    /// <summary>
    /// One number serves as ID, sort order and type, so the tasks are numbered in the order in
    /// which they are listed.
    /// </summary>
    private static CSFbActConfigEntry Task(uint id, string text, uint times) =>
        new() { TaskID = id, SortID = id, TaskType = id, TaskDesc = text, TaskMaxCnt = times, TaskBooty = Rewards((int)id) };

    private static CSWXGameCircleTaskCfg ClubTask(uint id, string text) =>
        new() { TaskID = id, TaskDesc = text, Progress = 3, BootyAwardList = Rewards((int)id) };

    private static CSChannelServiceBootyCfgEntry Service(ChannelFunctionType type, string title) => new()
    {
        ID = 1,
        ServiceNO = (uint)type,
        FunctionType = (uint)type,
        MainTitle = title,
        TitleName = title,
        IconDesc = title,
        TitleDesc = "Do it once and take the reward.",
        BootyAwardList = Rewards(3),
    };

    private static CSBootyAwardList Rewards(int count) => new()
    {
        AwardItem =
        [
            ItemSamples.Award(BootyItemType.BOOTY_ITEM_TYPE_DIAMOND, 100),
            ItemSamples.Award(BootyItemType.BOOTY_ITEM_TYPE_GOLD, 5000),
            ItemSamples.Award(BootyItemType.BOOTY_ITEM_TYPE_GOODS, 2, 1121),
        ],
    };
}
