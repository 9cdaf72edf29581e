/*
 * Opens windows of friends, chat, sects, errands and rankings, mostly by calling a method of the
 * window with a tab or an ID. Chat goes through its static Open, and two of the rankings through
 * event interfaces, so there the parameter only picks the overload.
 */
using net;
using Q9Game;

namespace GameLogic.Tests.UI;

/// <summary>Opens the windows of friends, chat, sects, rankings and the world map.</summary>
internal static class TownSamples
{
    /// <summary>
    /// IDs shared by several samples: c_person serves the gift, talk and attribute windows, and
    /// c_errand all four errand windows. A new value must suit each of them.
    /// </summary>
    private const uint c_sect = 1, c_person = 102, c_errand = 27001;

    private static void Fill(FriendUI window) => window.Init(FriendUITabType.MyFriend);

    private static void Fill(ChatUI window) => ChatUI.Open(new(CS_CHAT_TYPE.CS_CHAT_WORLD));

    /// <summary>
    /// Takes the send time from the server's clock, so the mail is always as new as the game's
    /// present time.
    /// </summary>
    private static void Fill(MailContentUI window) => window.RefreshData(new()
    {
        Title = "Reward of the great tournament",
        Content = "You have won against every champion of the land.\nTake these with our thanks, and come again next year!",
        SendTime = (uint)TimeUtil.GetServerSeconds(),
        AttachData = ShopSamples.Rewards,
    });

    private static void Fill(PlayerSelectPage window) => window.Init(default, default);

    private static void Fill(MenPaiGongFaUI window) => window.InitUI(c_sect);

    private static void Fill(MenPaiNpcGiftUI window) => window.InitUI(c_person);

    private static void Fill(MenPaiNpcTalkUI window) => window.InitUI(c_person);

    private static void Fill(MenpaiYourenluAttrUI window) => window.Init(c_person);

    private static void Fill(MenPaiEncouterUI window) => window.ShowEncouter();

    private static void Fill(JiangHuTaskGetUI window) => window.Init(c_errand);

    private static void Fill(JiangHuTaskFinishUI window) => window.Init(c_errand);

    private static void Fill(JiangHuTaskCommitThingUI window) => window.Init(c_errand);

    private static void Fill(JiangHuTaskTalkUI window) => window.Init(c_errand);

    /// <summary>
    /// Asks for the ranking through an event, which relies on GameEvent.Init having run; SampleGame
    /// calls it when it starts the client.
    /// </summary>
    private static void Fill(PlayerRankUI window) => GameEvent.Get<IPlayerRankUI>().ShowPlayerRankUI((int)CSRankIDCommonList.RANKID_PLAYER_CONSUME_ACT, true);

    private static void Fill(CrossServerAllRankUI window) =>
        GameEvent.Get<ICrossServerAllRankUI>().ShowPlayerRankUI((int)CSRankIDCommonList.RANKID_PLAYER_CROSS_SVR_JIANGHU_BOSS, true);

    private static void Fill(JiangHuBossPage window) => window.InitBoss();

    private static void Fill(ConsumptionRankUI window) => window.InitRankType(0);

    private static void Fill(CrossServerRankUI window) => window.Init(CSRankIDCommonList.RANKID_PLAYER_CROSS_SVR_WEALTH);
}
