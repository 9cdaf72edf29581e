/*
 * Shows a page about the herald and mails its gift along with the first configuration push. The
 * all-time tally remembers the gift, so later pushes only show the page.
 */
using net;
using ResDef;
using static PracticeServer.Gifts;

namespace PracticeServer;

/// <summary>The herald (Gifts/Herald). There is no public account to follow here, so its gift comes by mail when the page opens to the hero.</summary>
public sealed class OfficialRules() : Festival(FuncType.FUNC_TYPE_GONGZHONGHAO)
{
    private const string c_name = "江湖快报|The Herald";

    /// <summary>
    /// Both mailed and displayed, so the page and the letter name the same gift.
    /// </summary>
    private static readonly Prize[] s_gift = [Jade(50), Pills(2), Gold(3000)];

    public override ActivityType[] Activities => [ActivityType.ACTIVITY_TYPE_OFFICIAL_WELFARE, ActivityType.ACTIVITY_TYPE_GONGZHONGHAO];

    public override string SavedAs => "HeraldRules";

    public override bool IsFor(Player player) => player.Edition.HasChannel;

    protected override void PushConfig(Player player)
    {
        // Key 0 marks the gift as taken. Take runs before Mail, as its argument, and the mark
        // stops a second letter at the next push.
        if (!AllTime(player.Role).Has(0))
            player.Mail(c_name, "感谢订阅，薄礼奉上。|A small gift for our newest reader.", AllTime(player.Role).Take(0, s_gift));

        player.Push<CSNotifyGongZhongHaoCfg>(push =>
        {
            push.TitleDesc = player.Localize(c_name);
            push.EquityDesc = player.Localize("江湖新鲜事，飞鸽先送到|Fresh news by pigeon post");
            push.AttentionDesc = player.Localize(
                "江湖中人人收得到快报。\n见面礼在你的信箱里："
                + "|The Herald flies to every hero.\nYour mailbox holds this gift:");
            push.QRcodeSrc = Pictures.Address(player, Pictures.Seal);
            push.BootyList.AddPrizes(s_gift);
        });
    }
}
