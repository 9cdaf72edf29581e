using System.Numerics;
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>Shows the drawn cards, with a button for the same draw again.</summary>
public sealed class QunYingAwardUI : UIWindow
{
    /// <summary>Scales of a single card, and of several in a ring.</summary>
    private const float c_singleScale = 1.35f, c_ringScale = 1.1f;

    /// <summary>Distance from which cards fly in.</summary>
    private const float c_dealDistance = 680;

    /// <summary>Maximum number of cards that fly in.</summary>
    private const int c_maxDealt = 12;

    /// <summary>Height of the shards below a single card. Five cards lie around them.</summary>
    private const float c_belowOne = -220;

    private static readonly Vector2[] s_five = [new(0, 240), new(200, 60), new(100, -200), new(-100, -200), new(-200, 60)];

    private readonly List<QunYingAwardUIItem> m_cards = [];
    [Child] private CardDrawButton m_again;
    private Transform m_tfAwardNode;
    private SceneObject m_itemCard;
    private RectTransform m_rectChips;
    private Image m_imgSuipian;
    private ZorText m_textSPNum, m_textSPName;
    private Button m_btnGet;
    private uint m_soundId;

    public override ModalType GetModalType() => ModalType.TransparentType;

    public void Init(CSTakeCardTakeRes res)
    {
        var awards = res.AwardList.AwardItem.ToLookup(static award => (BootyItemType)award.AwardItemType);
        var drawn = awards[BootyItemType.BOOTY_ITEM_TYPE_CARD].Select(static award => QunYingDataMgr.Instance.GetCardEntryById((uint)award.AwardItemID));
        List<CardEntry> cards = [.. drawn.OfType<CardEntry>()];
        m_textSPNum.Text = $"X {awards[BootyItemType.BOOTY_ITEM_TYPE_CARDCHIP].Sum(static award => award.AwardItemCnt)}";
        UICommonCfg.SetSprite(m_imgSuipian, UICommonCfg.GetCurrencyIconName(CurrencyType.CURRENCY_CARDCHIP));
        m_textSPName.Text = UICommonCfg.GetCurrencyName(CurrencyType.CURRENCY_CARDCHIP);
        m_rectChips.AnchoredPosition = new(0, cards.Count == 1 ? c_belowOne : 0);
        m_again.Init(res.TakeCardType, cards.Count > 1, G.R(TextDefine.ID_BTN_REWARD_AGAIN));
        AdjustIconNum(m_cards, cards.Count, m_tfAwardNode, m_itemCard);
        DealCards(cards);
        AudioSys.GameMgr.StopAudioClip(m_soundId);
        var sound = cards.Count == 1 ? SysEffectSoundID.SysSoundTakeCardOneReward : SysEffectSoundID.SysSoundTakeCardFiveReward;
        m_soundId = AudioSys.GameMgr.PlayUISoundEffect(sound);
    }

    protected override void BindMemberProperty() => m_btnGet.Clicked.Add(Close);

    protected override void OnDestroy() => AudioSys.GameMgr.StopAudioClip(m_soundId);

    private void DealCards(List<CardEntry> cards)
    {
        var entrance = new CommonUIAnimationMgr(this);
        entrance.SetAnimationData(c_dealDistance, isSequence: true, singeLimitNum: 1, limitNum: c_maxDealt);
        foreach (var (i, (item, card)) in m_cards.Zip(cards).Index())
        {
            item.SetValue(card);
            item.transform.LocalScale = new(cards.Count == 1 ? c_singleScale : c_ringScale);
            item.transform.AnchoredPosition = cards.Count == 1 ? default : s_five[i % s_five.Length];
            entrance.SetAnimatioinItem(item.gameObject, UIANIMATIONTYPE.ANIMAT_TORIGHT);
        }

        entrance.StartAnimation();
    }
}

/// <summary>Cell of a drawn card, with an effect for purple, orange and red ones.</summary>
public sealed class QunYingAwardUIItem : UIWindowWidget
{
    private const uint c_purpleEffect = 122;

    [Child] private CardItem m_card;
    [Child] private EffectSpot m_effect;
    private Image m_imgGlow;

    public void SetValue(CardEntry card)
    {
        var quality = (ColorQuality)card.Config.Quality;
        var shines = quality is >= ColorQuality.COLOR_ZI and <= ColorQuality.COLOR_HONG;
        m_card.SetIcon(card);
        m_imgGlow.SceneObject.SetActive(shines);
        m_imgGlow.Color = UICommonCfg.GetHasOutlineQualityColor(card.Config.Quality);
        // The effects of orange and red cards have the ids below that of purple ones.
        m_effect.Play(shines ? c_purpleEffect - (uint)(quality - ColorQuality.COLOR_ZI) : 0);
    }
}
