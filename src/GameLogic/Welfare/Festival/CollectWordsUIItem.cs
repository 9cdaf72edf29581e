/*
 * Shows one exchange tier and sends the request to trade it. SetValue has to run before Left or
 * HasWords is read, because both use the stored entry.
 */
using Engine;
using net;

namespace Q9Game;

/// <summary>A set of words, and what it is traded for.</summary>
public sealed class CollectWordsUIItem : UIWindowWidget
{
    [Child] private CostRow m_words;
    [Child] private RewardRow m_rewards;
    private ZorText m_textLeft;
    private Button m_btnGet;
    private CSFestivalExchangeCfgEntry? m_entry;

    private uint Left => WelfareDataMgr.Instance.ExchangesLeft(m_entry!);

    private bool HasWords => WelfareDataMgr.WordsOf(m_entry!).All(static word => word.IsMet);

    public void SetValue(CSFestivalExchangeCfgEntry entry)
    {
        m_entry = entry;
        m_words.ShowCosts(WelfareDataMgr.WordsOf(entry));
        m_rewards.ShowRewards(entry.BootyAwardList);
        // Both texts get the trades left and the limit: 3 made of 5 gives 2 and 5.
        m_textLeft.Text = G.R(Left > 0 ? TextDefine.LabelId21180532 : TextDefine.LabelId21180533, Left, entry.ExchangeCnt);
        UISpriteHelper.Instance.SetGray(m_btnGet.SceneObject, Left == 0 || !HasWords);
    }

    protected override void BindMemberProperty() => m_btnGet.Clicked.Add(() =>
    {
        // The null test has to stay first, since Left reads m_entry. Left already has the trades
        // made taken off, so the count passed as bought is 0.
        if (m_entry is null || !Offers.CheckStock(0, Left) || !Offers.Check(HasWords, TextDefine.ID_TIP_WELFARE_WORDS_LACKING)) return;
        WelfareNetMgr.Instance.SendFestivalExchangeExchangeReq(m_entry.DangWei);
    });
}
