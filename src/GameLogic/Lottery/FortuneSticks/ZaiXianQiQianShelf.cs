/*
 * Shows one omen and its prizes: ShowLevel reads them from ZaiXianQiQianDataMgr and passes each
 * prize, with the omen's board picture, to a ZaiXianQiQianPrize widget.
 */
using Engine;
using net;

namespace Q9Game;

/// <summary>An omen and its prizes.</summary>
public sealed class ZaiXianQiQianShelf : UIWindowWidget
{
    private readonly List<ZaiXianQiQianPrize> m_prizes = [];
    private Image m_imgTitle;
    private ZorText m_textTitle;
    private Transform m_tfPrizes;
    private SceneObject m_itemPrize;

    public void ShowLevel(CSPrayLevelConfigEntry? level, bool isBest)
    {
        // Level is null when the config has fewer omens than the window has shelves; the shelf is
        // then hidden with its old content.
        Show(level is not null);
        if (level is null)
            return;

        UICommonCfg.SetSprite(m_imgTitle, level.LevelTitleBackground);
        m_textTitle.Text = ZaiXianQiQianDataMgr.GetPrayLevelAwardDescriptive(level.PrayLevel);
        m_textTitle.Color = UICommonCfg.ParseColor(isBest ? "bd2d22" : "a0352d");
        var prizes = ZaiXianQiQianDataMgr.Instance.PrizesOf(level);
        // The widget count must match the prizes before the loop, as Zip pairs by position and
        // stops at the shorter list.
        AdjustIconNum(m_prizes, prizes.Length, m_tfPrizes, m_itemPrize);
        foreach (var (item, prize) in m_prizes.Zip(prizes))
            item.ShowPrize(prize, level.GoodsBoardBackground);
    }
}

/// <summary>A prize on its board. A tap shows its details, unless it is already won.</summary>
public sealed class ZaiXianQiQianPrize : UIWindowWidget
{
    [Child] private RewardSlot m_reward;
    private Image m_imgBoard;

    public void ShowPrize(CSPrayEntry prize, string board)
    {
        UICommonCfg.SetSprite(m_imgBoard, board);
        m_reward.ShowAward(prize.BootyList.FirstAward(), prize.IsGet == 1);
        if (prize.IsGet == 1)
            m_reward.SetCallBack(static _ => { });
    }
}
