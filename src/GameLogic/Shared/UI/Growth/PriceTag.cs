using Engine;

namespace Q9Game;

/// <summary>Shows a price, in red while the player can't pay it. Template element: <c>PriceTag</c>.</summary>
public sealed class PriceTag : UIWindowWidget
{
    private const string c_video = "shop_video";

    private Image m_imgPrice;
    private ZorText m_textPrice;
    private Outline? m_outline;
    private Color m_outlineColor;

    /// <summary>The shown price; empty while a text is shown instead.</summary>
    public Cost Cost { get; private set; }

    public bool IsFree { get; private set; }

    /// <summary>Text formats for a price that the player can pay, and for one that he can't.</summary>
    public (TextDefine Enough, TextDefine Short) Formats { get; set; } =
        (TextDefine.ID_COLOR_MENPAI_EXCHANGE_CURRENCY_ENOUGH, TextDefine.ID_COLOR_MENPAI_EXCHANGE_CURRENCY_NOT_ENOUGH);

    /// <summary>Stands before the number of a price: "x" in "x80".</summary>
    public string Sign { get; set; } = "";

    public void ShowPrice(Cost cost)
    {
        if (cost.Need == 0)
        {
            ShowFree();
            return;
        }

        var text = G.R(cost.IsMet ? Formats.Enough : Formats.Short, Sign + TextConfigMgr.Instance.GetThousandFormatStr(cost.Need));
        Show(text, ItemConfigDataMgr.Instance.GetItemConfig(cost.ShownItemId)?.IconName, cost);
    }

    public void ShowPrice(string text, string? icon = null) => Show(text, icon, default);

    public void ShowFree(bool forVideo = false)
    {
        ShowPrice(G.R(TextDefine.ID_LABEL_COMM_FREE), forVideo && AdDataMgr.HasVideos ? c_video : null);
        IsFree = true;
    }

    protected override void BindMemberProperty()
    {
        m_outline = m_textPrice.Get<Outline>();
        m_outlineColor = m_outline?.Color ?? default;
    }

    protected override void RegisterEvent() => this.OnBelongingsChange(() =>
    {
        if (Cost.Need > 0)
            ShowPrice(Cost);
    });

    private void Show(string text, string? icon, Cost cost)
    {
        m_textPrice.Text = text;
        Cost = cost;
        IsFree = false;
        m_imgPrice.SceneObject.SetActive(icon is not null);
        if (icon is not null)
            UICommonCfg.SetSprite(m_imgPrice, icon);

        // Red can be read on a button only with a light edge.
        m_outline?.Color = cost.IsMet ? m_outlineColor : Color.White with { A = m_outlineColor.A };
    }
}
