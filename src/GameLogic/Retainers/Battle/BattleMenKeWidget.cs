/*
 * Connects a MenKeHand, which holds the cards and their timing, with the battle and the screen.
 * BindMemberProperty builds the hand and must run before the other methods use it. The
 * TriggerEventRule event deals a card, which OnDealt animates; a click or the key goes through
 * PlayNewestCard. OnUpdate feeds logged orders to the hand, advances it and shows the countdown.
 * RefreshUI redraws the fan after a card is dealt or played.
 */
using System.Numerics;
using Engine;
using ResDef;
using ActorOperateType = BattleCore.ActorOperateType;

namespace Q9Game;

/// <summary>Shows the hand of retainers' cards in a battle. A tap plays the newest. Its cooldowns run by the battle's clock.</summary>
public sealed class BattleMenKeWidget : UIEventItem<BattleMenKeWidget>
{
    /// <summary>Seconds in which a dealt card drops into the hand, and the height from which it does.</summary>
    private const float c_dealTime = 0.7f, c_dealHeight = 280;

    /// <summary>Angle in degrees between two cards in the hand.</summary>
    private const float c_fanAngle = -25;

    /// <summary>Seconds for which a retainer fights whose stars aren't in the tables.</summary>
    private const float c_defaultStay = 30;

    private readonly List<BattleMenKeCardItem> m_cardItems = [];
    private readonly OrderLog m_orders = new(ActorOperateType.CreateMenKe);
    private MenKeHand m_hand = null!;
    private RectTransform m_tfItemRoot;
    private SceneObject m_itemMenKeCard, m_goCD;
    [Child] private BattleMenKeCardItem m_goGainMenKe;
    private ZorText m_textMenKe, m_textCD, m_textKey;

    /// <summary>Seconds that the countdown shows; -1 while none runs. The initial value makes the first update refresh it.</summary>
    private int m_shownSeconds = int.MinValue;

    private static float Now => BattleCoreSys.Instance.GetBattleTime();

    private static MenKeDataMgr Data => MenKeDataMgr.Instance;

    private static float GetStay(int id) => Data.GetMenKeInfo(id)?.Star?.DurationTime ?? c_defaultStay;

    protected override void BindMemberProperty()
    {
        var config = MenKeConfigMgr.Instance;
        var suit = config.GetStationQualitySuitConfig(Data.QualitySuitId);
        var retainers = Data.GetAllMenKeListInBattle();
        // Without a suit config, a limit of 1 card and the native cooldown parameter take the
        // place of the suit's values.
        m_hand = new(
            retainers.Select(static info => info.ID),
            (int)config.GetParam(MEN_KE_FUNC_PARAM_DEF.EN_MEN_KE_MENKE_NUM_MAX),
            suit?.LimitCardNum ?? 1,
            suit?.LimitTime ?? config.GetParam(MEN_KE_FUNC_PARAM_DEF.EN_MEN_KE_BATTLE_NATIVE_CD),
            config.GetParam(MEN_KE_FUNC_PARAM_DEF.EN_MEN_KE_BATTLE_RELEASE_CD));
        m_hand.Dealt += OnDealt;
        // The active state of this text doubles as a flag: OnUpdate does nothing while it is
        // shown, that is, when no retainer was in battle at binding.
        m_textMenKe.SetActive(retainers.Count == 0);
        m_textKey.Text = Input.NameOf(BattleKeys.Retainer);
        BindClickEvent(_ => PlayNewestCard());
    }

    protected override void RegisterEvent() => AddUIEvent<bool>(IMenKe_Event.TriggerEventRule, isPickedUp => m_hand.DealCard(Now, isPickedUp));

    protected override void OnUpdate()
    {
        if (m_textMenKe.SceneObject.ActiveSelf)
            return;

        // Drains all waiting orders before Update, so that the hand advances with these calls
        // already known. Each keeps its own logged time rather than the time of this frame.
        while (m_orders.TryRead(out var id, out var time))
            m_hand.OnCalled((int)id, time, GetStay((int)id));

        m_hand.Update(Now);
        if (BattleKeys.WasPressed(this, BattleKeys.Retainer))
            PlayNewestCard();

        var left = m_hand.WaitEnd - Now;
        // The cast drops the fraction: 3.9 seconds left show as 3, and 0.4 as 0 with the countdown
        // still visible. Only at 0 or less does -1 hide it.
        var seconds = left > 0 ? (int)left : -1;
        if (seconds == m_shownSeconds)
            return;

        m_shownSeconds = seconds;
        m_goCD.SetActive(seconds >= 0);
        m_textCD.Text = $"{seconds}";
    }

    private void PlayNewestCard()
    {
        if (!m_hand.CanPlay(Now) || ActorManager.Instance.CtrlActor is null)
            return;

        // The card stays in the hand while the same retainer is still fighting; the player only
        // gets a tip.
        if (m_hand.IsNewestOnField(Now))
        {
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_MENKE_STILL_IN_FIGHT);
            return;
        }

        var id = m_hand.Cards[^1];
        // The order goes out before the hand changes. If it is refused, the card isn't used up and
        // no sound is played.
        if (!BattleCoreSys.Instance.ActorOperateOrder((uint)id, (byte)ActorOperateType.CreateMenKe, 0))
            return;

        AudioSys.GameMgr.PlayUISoundEffect(SysEffectSoundID.SysSoundShenJiBuild);
        m_hand.PlayNewest(Now, GetStay(id));
        RefreshUI();
    }

    private void OnDealt(int id)
    {
        var card = m_goGainMenKe.transform;
        // A card dealt less than c_dealTime ago may still be moving on this same node. Its tweens
        // would pull against the new ones, and their end would hide the new card too early.
        Tweens.CancelAll(card.SceneObject);
        m_goGainMenKe.Init(id, 0);
        m_goGainMenKe.Show(true);
        card.AnchoredPosition = new(0, c_dealHeight);
        card.LocalScale = new(2);
        Tweens.MoveAnchored(card, Vector2.Zero, c_dealTime).Eased(Ease.InOutQuad).Unscaled();
        Tweens.Scale(card, Vector3.One, c_dealTime).Eased(Ease.InOutQuad).Unscaled().Then(() => m_goGainMenKe.Show(false));
        RefreshUI();
    }

    private void RefreshUI()
    {
        var cards = m_hand.Cards;
        AdjustIconNum(m_cardItems, cards.Count, m_tfItemRoot, m_itemMenKeCard);
        // The newest card is last in the list and stands upright; older ones lean further. Three
        // cards get -50, -25 and 0 degrees.
        for (var i = 0; i < cards.Count; i++)
            m_cardItems[i].Init(cards[i], c_fanAngle * (cards.Count - 1 - i));
    }
}
