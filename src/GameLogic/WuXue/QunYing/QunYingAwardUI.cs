/*
 * Splits the result of a draw into cards and card chips, lays out the cards and opens them one
 * after another to a sound. A single card stands in the middle and grows larger; several take the
 * places in s_five. Init does all of this and adjusts the existing items, so a further draw can be
 * shown in the same window. The id of the sound is kept so that it can be stopped before the next
 * one and when the window goes.
 */
using System.Numerics;
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>Deals the cards that were drawn, and offers the same draw again.</summary>
public sealed class QunYingAwardUI : UIWindow
{
    private const float c_dealTime = 0.3f, c_dealGap = 0.12f, c_singleScale = 1.7f, c_ringScale = 1.1f;
    private const int c_oneSound = 210, c_manySound = 211;

    private static readonly Vector2[] s_five = [new(0, 240), new(200, 60), new(100, -200), new(-100, -200), new(-200, 60)];

    private readonly List<CardItem> m_cards = [];
    [Child] private CardDrawButton m_again;
    private Transform m_tfAwardNode;
    private SceneObject m_itemCard;
    private RectTransform m_rectChips;
    private Image m_imgSuipian;
    private ZorText m_textSPNum;
    private Button m_btnGet;
    private uint m_soundId;

    public void Init(CSTakeCardTakeRes res)
    {
        // Only the first AwardItemCnt entries count. A lookup gives an empty group for a kind that
        // is absent, so a draw without chips shows "X 0".
        var awards = res.AwardList.AwardItem.Take(res.AwardList.AwardItemCnt).ToLookup(static award => (BootyItemType)award.AwardItemType);
        // An award whose card has no entry drops out here, so the layout, the sound and the kind
        // of the repeated draw go by the cards that are left.
        List<CardEntry> cards = [.. awards[BootyItemType.BOOTY_ITEM_TYPE_CARD].Select(static award => QunYingDataMgr.Instance.GetCardEntryById((uint)award.AwardItemID)).OfType<CardEntry>()];
        m_textSPNum.Text = $"X {awards[BootyItemType.BOOTY_ITEM_TYPE_CARDCHIP].Sum(static award => award.AwardItemCnt)}";
        UICommonCfg.SetSprite(m_imgSuipian, UICommonCfg.GetCurrencyIconName(CurrencyType.CURRENCY_CARDCHIP));
        m_rectChips.AnchoredPosition = new(0, cards.Count == 1 ? -260 : 0);
        m_again.Init(res.TakeCardType, cards.Count > 1, G.R(TextDefine.ID_CARD_AGAIN));
        AdjustIconNum(m_cards, cards.Count, m_tfAwardNode, m_itemCard);
        for (var i = 0; i < cards.Count; i++) Deal(i, cards[i], cards.Count == 1);
        AudioSys.GameMgr.StopAudioClip(m_soundId);
        m_soundId = AudioSys.GameMgr.PlayUISoundEffect((SysEffectSoundID)(cards.Count == 1 ? c_oneSound : c_manySound));
    }

    protected override void BindMemberProperty() => m_btnGet.Clicked.Add(Close);

    protected override void OnDestroy() => AudioSys.GameMgr.StopAudioClip(m_soundId);

    private void Deal(int index, CardEntry card, bool isSingle)
    {
        var item = m_cards[index];
        item.SetIcon(card);
        item.FindChild("glow")!.SceneObject.SetActive(card.Config.Quality >= (int)ColorQuality.COLOR_ZI);
        item.FindChildComponent<Image>("glow")!.Color = UICommonCfg.GetHasOutlineQualityColor(card.Config.Quality);
        // The index wraps around the five places, so a sixth card would lie on the first.
        item.transform.AnchoredPosition = isSingle ? default : s_five[index % s_five.Length];
        // The width starts at zero while the height is already there, which makes the card seem to
        // turn open.
        item.transform.LocalScale = new(0, c_ringScale, 1);
        // The delays overlap: the third card starts after 0.24 seconds, while the first still has
        // 0.06 to go.
        Tweens.Scale(item.transform, new(isSingle ? c_singleScale : c_ringScale), c_dealTime).Eased(Ease.OutBack).After(index * c_dealGap);
    }
}
