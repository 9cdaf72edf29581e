using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Content of a <see cref="CompanionCard"/>.</summary>
/// <param name="Badge">Text on the picture: level or stars.</param>
/// <param name="Tag">Text across the top, such as "deployed" or "worn".</param>
/// <param name="IsGray">Whether it is greyed out, as the player doesn't own it.</param>
public readonly record struct CardContent(
    string Icon, int Quality, string Caption = "", string Badge = "", string Tag = "", bool IsGray = false, bool IsRed = false, bool IsChosen = false)
{
    /// <summary>Owned and required fragments, shown as a bar below the picture.</summary>
    public (uint Have, uint? Need)? Fragments { get; init; }

    /// <summary>Whether to show the arrow for a possible upgrade.</summary>
    public bool CanGrow { get; init; }

    /// <summary>Content for an empty slot: a plus sign, or a lock while it isn't open.</summary>
    public static CardContent Empty(bool isOpen, string caption) => new(isOpen ? "icon_plus" : "icon_lock", (int)ColorQuality.COLOR_BAI, caption);
}

/// <summary>Clickable card with the picture of a companion, a look or a slot.</summary>
public class CompanionCard : UIEventItem<CompanionCard>
{
    private Image m_imgFrame, m_imgPortrait;
    private ZorText m_textCaption, m_textBadge, m_textTag;
    [Child("m_bar/text")] private ZorText m_textFragments;
    private Slider m_bar;
    private SceneObject m_goTag, m_goChosen, m_goRed, m_goCanLvUp;

    public void Init(CardContent content, Action onClick)
    {
        UICommonCfg.SetSprite(m_imgFrame, UICommonCfg.GetItemQualityImgName(content.Quality));
        UICommonCfg.SetSprite(m_imgPortrait, content.Icon);
        UISpriteHelper.Instance.SetGray(m_imgFrame, content.IsGray);
        UISpriteHelper.Instance.SetGray(m_imgPortrait, content.IsGray);
        m_textCaption.Text = content.Caption;
        m_textBadge.Text = content.Badge;
        m_textTag.Text = content.Tag;
        m_goTag.SetActive(content.Tag.Length > 0);
        m_goChosen.SetActive(content.IsChosen);
        m_goRed.SetActive(content.IsRed);
        m_goCanLvUp.SetActive(content.CanGrow);
        ShowFragments(content.Fragments);
        BindClickEvent(_ => onClick());
    }

    private void ShowFragments((uint Have, uint? Need)? fragments)
    {
        m_bar.SceneObject.SetActive(fragments is not null);
        if (fragments is not var (have, need))
            return;

        m_bar.Value = need > 0 ? (float)have / need.Value : 1;
        m_textFragments.Text = G.R(TextDefine.ID_LABEL_COMPANION_FRAGMENTS, have, need > 0 ? need : "Max");
    }
}

/// <summary>Fills rows of cards.</summary>
public static class CompanionCards
{
    /// <summary>Creates or reuses a card for each item and fills it.</summary>
    public static void ShowCards<T>(
        this UIWindowBase owner, List<CompanionCard> cards, Transform parent, IReadOnlyList<T> items, Func<T, CardContent> getContent, Action<T> onClick)
    {
        owner.AdjustIconNum(cards, items.Count, parent);
        foreach (var (card, item) in cards.Zip(items))
            card.Init(getContent(item), () => onClick(item));
    }
}
