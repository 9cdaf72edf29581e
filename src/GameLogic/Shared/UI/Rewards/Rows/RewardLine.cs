/*
 * Lists rewards as slots with text, taking name and quality from the slot so that both texts share
 * its colour.
 */
using net;

namespace Q9Game;

/// <summary>A reward with its name and count, in the colour of its quality.</summary>
public sealed class RewardLine : UIWindowWidget
{
    [Child] private RewardSlot m_reward;
    private ZorText m_textName, m_textAmount;

    public static void Fill(RowList<RewardLine> list, CSBootyAwardList? rewards) =>
        list.SetItems(rewards.Awards(), static (line, award) => line.ShowAward(award));

    private void ShowAward(CSBootyAwardItem award)
    {
        // Must come first, since quality and name are read back from the slot.
        m_reward.ShowAward(award);
        m_reward.SetTextNumState(false);
        var quality = (int)m_reward.GetQuality();
        m_textName.Text = UICommonCfg.GetColorDesc(m_reward.ShowData!.ItemName, quality);
        m_textAmount.Text = UICommonCfg.GetColorDesc($"X{award.AwardItemCnt}", quality);
    }
}
