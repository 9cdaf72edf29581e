/*
 * Draws one pack of a list and sells it. Fill and FillInOrder hand the packs to the rows through
 * ShowPack, which keeps the pack in m_pack and sets the texts, marks and price anew, so a row can
 * be given another pack later. ShowPrice picks what the price tag says. A press on the button runs
 * Buy, which reads m_pack at that moment.
 */
using Engine;

namespace Q9Game;

/// <summary>A pack on sale: what is in it, its limit and its price.</summary>
public sealed class GiftPackRow : UIWindowWidget
{
    /// <summary>Width of the ribbon, without and with a word before the percentage.</summary>
    private const float c_tag = 84, c_tagWithWord = 158;

    [Child] private RewardRow m_rewards;
    [Child] private PriceTag m_price;
    private ZorText m_textName, m_textLimit, m_textTag, m_textFormer;
    private SceneObject m_goRed;
    private Image m_imgTag;
    private Button m_btnBuy;
    /// <summary>
    /// Null until the first ShowPack; a press before that does nothing.
    /// </summary>
    private GiftPack? m_pack;

    /// <param name="giftType">1 reads the discount as tenths of a price in a currency, 2 as percent.</param>
    public static BargainTag? TagOf(int giftType, float discount, int currency) => giftType switch
    {
        1 when discount > 0 && currency > 0 => BargainTag.Discount(discount),
        2 when discount > 0 => BargainTag.Worth(discount),
        _ => null,
    };

    /// <summary>Lists sold-out packs last.</summary>
    public static void Fill(RowList<GiftPackRow> list, IEnumerable<GiftPack> packs) =>
        FillInOrder(list, packs.OrderBy(static pack => pack.IsSoldOut));

    /// <summary>
    /// Keeps the order of the sequence, for callers that have sorted it themselves.
    /// </summary>
    public static void FillInOrder(RowList<GiftPackRow> list, IEnumerable<GiftPack> packs) => list.SetItems(packs, static (row, pack) => row.ShowPack(pack));

    public void ShowPack(GiftPack pack)
    {
        m_pack = pack;
        m_textName.Text = pack.Title;
        m_textLimit.Text = pack.Note;
        m_textTag.Text = pack.Tag?.Line ?? "";
        // Only the width changes: 158 if the tag has a word, otherwise 84, also for a pack without
        // a tag.
        m_imgTag.Rect.SizeDelta = m_imgTag.Rect.SizeDelta with { X = pack.Tag is { Word.Length: > 0 } ? c_tagWithWord : c_tag };
        m_imgTag.SceneObject.SetActive(pack is { Tag: not null, IsSoldOut: false });
        m_goRed.SetActive(pack is { HasRedDot: true, IsFreeToTake: true });
        if (pack.IsSoldOut || gameObject.GetInParents<RowSkin>() is not null)
            RowSkin.SetBackground(gameObject);
        else
            UICommonCfg.SetSprite(gameObject.Get<Image>(), "panel_row_on");

        m_rewards.ShowRewards(pack.Rewards, pack.IsSoldOut);
        m_textFormer.Text = pack.FormerPrice;
        m_textFormer.SceneObject.SetActive(pack.FormerPrice.Length > 0 && !pack.IsSoldOut);
        ShowPrice(pack);
        UISpriteHelper.Instance.SetGray(m_btnBuy.SceneObject, pack.IsSoldOut);
    }

    protected override void BindMemberProperty() => m_btnBuy.AddSingleClick(Buy);

    private void ShowPrice(GiftPack pack)
    {
        // The first match wins. A sold-out pack shows no price even if it has one, and a price in
        // money hides one in currency.
        if (pack.IsSoldOut)
            m_price.ShowPrice(G.R(pack.IsFree ? TextDefine.ID_LABEL_REWARD_TAKEN : TextDefine.ID_TIPS_SHOP_GOODS_SOLDOUT));
        else if (pack.Money is not null)
            m_price.ShowPrice(pack.Money);
        else if (pack is { WantsVideo: true, IsFreeToTake: true })
            Offers.ShowFree(m_price);
        else if (pack.IsFreeToTake)
            m_price.ShowPrice(G.R(pack.FreeText));
        else
            m_price.ShowPrice(pack.Price);
    }

    private void Buy()
    {
        // The activity is checked at the press, before the sold-out tip as well. A pack without an
        // activity skips this check.
        if (m_pack is not { } pack || (pack.Activity is { } activity && !Offers.CheckOpen(activity)))
            return;

        // A sold-out pack never reaches its purchase; without a SoldOutTip the press has no
        // effect.
        if (!pack.IsSoldOut)
            pack.Buy();
        else if (pack.SoldOutTip is { } tip)
            UISys.Mgr.ShowTipMsg(tip);
    }
}
