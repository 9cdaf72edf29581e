using Engine;

namespace Q9Game;

/// <summary>Cell of a hero card. A click opens its details.</summary>
public sealed class CardItem : UIEventItem<CardItem>
{
    /// <summary>Font sizes of the owned number alone, and of owned and needed number.</summary>
    private const int c_ownedSize = 21, c_neededSize = 26;

    private Image m_imgDikuang, m_imgBiankuang, m_imgIcon;
    private ZorText m_textName, m_textNum;
    private SceneObject m_goNum;

    /// <summary>Shows a card with the owned number, greyed out if that is 0.</summary>
    public void SetValue(CardEntry card) => ShowCard(card, card.isHave ? $"X {card.HadNum}" : "", c_ownedSize, !card.isHave);

    /// <param name="num">0 shows no count.</param>
    public void SetIcon(CardEntry card, uint num = 0) => ShowCard(card, num > 0 ? $"X{num}" : "", c_ownedSize, false);

    /// <summary>Shows a card with the owned and the needed number.</summary>
    public void SetHadNum(CardEntry card, uint needNum)
    {
        var color = card.isHave ? "#50da87" : "#ffffff";
        ShowCard(card, $"<color={color}>{card.HadNum}</color>/{needNum}", c_neededSize, !card.isHave);
    }

    private void ShowCard(CardEntry card, string count, int countSize, bool isGray)
    {
        UICommonCfg.SetSprite(m_imgDikuang, UICommonCfg.GetCardQualityImgBgName(card.Config.Quality));
        UICommonCfg.SetSprite(m_imgBiankuang, UICommonCfg.GetCardQualityBKName(card.Config.Quality));
        UICommonCfg.SetSprite(m_imgIcon, card.Config.CardIcon);
        UISpriteHelper.Instance.SetGray(m_imgDikuang, isGray);
        UISpriteHelper.Instance.SetGray(m_imgIcon, isGray);
        m_textName.Text = card.Config.CardName;
        m_textNum.Text = count;
        m_textNum.FontSize = countSize;
        m_goNum.SetActive(count.Length > 0);
        BindClickEvent(_ => GameEvent.Get<IQunYingLuUI>().ShowCardInfoTipUI(card.CardId, showResolve: true));
    }
}
