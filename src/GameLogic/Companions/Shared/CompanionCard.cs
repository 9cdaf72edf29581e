using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Content of a <see cref="CompanionCard"/>.</summary>
/// <param name="Badge">Text on the picture: level or stars.</param>
/// <param name="Tag">Text across the top, such as "deployed" or "worn".</param>
/// <param name="IsGray">Whether it is greyed out, as the player doesn't own it.</param>
public readonly record struct CardFace(
    string Icon, int Quality, string Caption = "", string Badge = "", string Tag = "", bool IsGray = false, bool IsRed = false, bool IsChosen = false)
{
    /// <summary>Owned and required fragments, shown as a bar below the picture.</summary>
    public (uint Have, uint? Need)? Fragments { get; init; }

    /// <summary>Whether to show the arrow for a possible upgrade.</summary>
    public bool CanGrow { get; init; }

    public static CardFace Empty(bool isOpen, string caption) => new(isOpen ? "icon_plus" : "icon_lock", (int)ColorQuality.COLOR_BAI, caption);
}

/// <summary>Clickable card with the picture of a companion, a look or a slot.</summary>
public class CompanionCard : UIEventItem<CompanionCard>
{
    private Image m_imgFrame, m_imgPortrait;
    private ZorText m_textCaption, m_textBadge, m_textTag;
    [Child("m_bar/text")] private ZorText m_textFragments;
    private Slider m_bar;
    private SceneObject m_goTag, m_goChosen, m_goRed, m_goCanLvUp;

    public void Init(CardFace face, Action onClick)
    {
        UICommonCfg.SetSprite(m_imgFrame, UICommonCfg.GetItemQualityImgName(face.Quality));
        UICommonCfg.SetSprite(m_imgPortrait, face.Icon);
        UISpriteHelper.Instance.SetGray(m_imgFrame, face.IsGray);
        UISpriteHelper.Instance.SetGray(m_imgPortrait, face.IsGray);
        m_textCaption.Text = face.Caption;
        m_textBadge.Text = face.Badge;
        m_textTag.Text = face.Tag;
        m_goTag.SetActive(face.Tag.Length > 0);
        m_goChosen.SetActive(face.IsChosen);
        m_goRed.SetActive(face.IsRed);
        m_goCanLvUp.SetActive(face.CanGrow);
        ShowFragments(face.Fragments);
        BindClickEvent(_ => onClick());
    }

    private void ShowFragments((uint Have, uint? Need)? fragments)
    {
        m_bar.SceneObject.SetActive(fragments is not null);
        if (fragments is not var (have, need)) return;

        m_bar.Value = need > 0 ? (float)have / need.Value : 1;
        m_textFragments.Text = G.R(TextDefine.ID_LABEL_COMPANION_FRAGMENTS, have, need > 0 ? need : "Max");
    }
}

public static class CompanionCards
{
    /// <summary>Creates or reuses a card for each item and fills it.</summary>
    public static void ShowCards<T>(
        this UIWindowBase owner, List<CompanionCard> cards, Transform parent, IReadOnlyList<T> items, Func<T, CardFace> faceOf, Action<T> onClick)
    {
        owner.AdjustIconNum(cards, items.Count, parent);
        foreach (var (card, item) in cards.Zip(items)) card.Init(faceOf(item), () => onClick(item));
    }
}
