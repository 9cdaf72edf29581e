using Engine;

namespace Q9Game;

/// <summary>Goods on sale, in a <see cref="GoodsGrid{T}"/>. A tap on the card buys them.</summary>
public class GoodsCard : UIEventItem<GoodsCard>
{
    /// <summary>Size of the picture, alone and above a badge.</summary>
    private const float c_picture = 136, c_pictureOverBadge = 100;

    /// <summary>Gap between two cards, and how far the shelf reaches beyond the last.</summary>
    private const float c_gap = 8, c_shelfEnd = 4.5f;

    [Child] private RewardItemEx m_reward;
    [Child] private PriceTag m_price;
    private ZorText m_textName, m_textNote, m_textTag, m_textBadge, m_textSoldOut;
    private Image m_imgPicture;
    private Button m_btnBuy;
    private RectTransform m_tfShelf;
    private SceneObject m_goTag, m_goSoldOut, m_goRed, m_goBadge;
    private Action? m_buy;
    private bool m_isSoldOut;

    public PriceTag Price => m_price;

    /// <summary>
    /// Shown when sold-out goods are tapped. Null sends the purchase, which the server refuses with its own message. Set it after the goods are shown:
    /// each time it begins with "Sold out".
    /// </summary>
    public TextDefine? SoldOutTip { get; set; }

    /// <summary>Whether a tap on the icon shows the item's details, instead of buying it.</summary>
    public bool IconDescribes { get; set; } = true;

    /// <summary>Length of the shelf under the row, in cards. Only the first card of a row draws it; 0 for the others.</summary>
    public int ShelfWidth
    {
        set
        {
            m_tfShelf.SceneObject.SetActive(value > 0);
            m_tfShelf.OffsetMax = m_tfShelf.OffsetMax with { X = c_shelfEnd + ((value - 1) * (transform.Width + c_gap)) };
        }
    }

    /// <summary>Text above the price.</summary>
    public string Note
    {
        set => m_textNote.Text = value;
    }

    /// <summary>Text on a ribbon below the picture, which shrinks to make room.</summary>
    public string Badge
    {
        set
        {
            m_textBadge.Text = value;
            m_goBadge.SetActive(value.Length > 0);
            m_imgPicture.Rect.SizeDelta = new(value.Length > 0 ? c_pictureOverBadge : c_picture);
        }
    }

    public void ShowItem(BootyBaseShowData item, Action buy)
    {
        ShowCard(item.ItemName, isItem: true, buy);
        m_reward.InitItem(item);
    }

    public void ShowPicture(string title, string picture, Action buy)
    {
        ShowCard(title, isItem: false, buy);
        UICommonCfg.SetSprite(m_imgPicture, picture);
    }

    /// <param name="tag">Short text in the corner.</param>
    /// <param name="hasStamp">Whether a stamp tells that the goods are sold out, besides the grey button.</param>
    public void SetMarks(bool isSoldOut, string tag = "", bool isRed = false, bool hasStamp = true)
    {
        m_isSoldOut = isSoldOut;
        m_goSoldOut.SetActive(isSoldOut && hasStamp);
        m_textSoldOut.Text = G.R(m_price.IsFree ? TextDefine.ID_LABEL_REWARD_TAKEN : TextDefine.ID_TIPS_SHOP_GOODS_SOLDOUT);
        m_btnBuy.SetGray(isSoldOut); // it can still be pressed, and then says why
        m_goTag.SetActive(tag.Length > 0);
        m_textTag.Text = tag;
        m_goRed.SetActive(isRed && !isSoldOut);
    }

    protected override void BindMemberProperty()
    {
        BindClickEvent(_ => Buy());
        Touchable.MakeButton(gameObject).IsSingle = static () => true;
        m_btnBuy.AddSingleClick(Buy);
        m_reward.SetCallBack(_ =>
        {
            if (IconDescribes)
                ShowItemDetails();
            else
                Buy();
        });
    }

    protected void ShowItemDetails()
    {
        if (m_reward.ShowData is { ItemId: not 0 } item)
            EquipItem.SimpleClickFunc((uint)item.ItemId, count: (uint)item.Num);
    }

    private void ShowCard(string title, bool isItem, Action buy)
    {
        m_textName.Text = title;
        m_buy = buy;
        SoldOutTip = TextDefine.ID_TIPS_SHOP_GOODS_SOLDOUT;
        Note = "";
        Badge = "";
        m_reward.Show(isItem);
        m_imgPicture.SceneObject.SetActive(!isItem);
        SetMarks(isSoldOut: false);
    }

    private void Buy()
    {
        if (m_isSoldOut && SoldOutTip is { } tip)
            UISys.Mgr.ShowTipMsg(tip);
        else
            m_buy?.Invoke();
    }
}

/// <summary>A grid of goods cards. Bound to a <c>GoodsGrid</c> node of the template, or on <c>m_goods</c> of a <c>GoodsScroll</c>.</summary>
public class GoodsGrid<T> : UIWindowWidget where T : GoodsCard, new()
{
    private readonly List<T> m_cards = [];
    private SceneObject m_itemGoods;

    public void SetItems(int count, Action<T, int> fill)
    {
        AdjustIconNum(m_cards, count, transform, m_itemGoods);
        var columns = gameObject.Get<GridLayout>()!.Columns;
        for (var i = 0; i < count; i++)
        {
            m_cards[i].ShelfWidth = i % columns == 0 ? Math.Min(columns, count) : 0;
            fill(m_cards[i], i);
        }
    }
}
