/*
 * Drives the opening of a box from one clock, m_time. RefreshUI stores the offer, fills the
 * rewards and sets the clock to the start, or to the end if the animation is skipped. From then on
 * OnUpdate advances it through SetAnimationTime, which sets the box, the rays, the buttons and the
 * place of each reward by the time, until m_endTime is reached. Another opening is bought through
 * the stored offer.
 */
using System.Numerics;
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>Plays the opening of a box, shows the rewards, and offers to open another.</summary>
public sealed class ShopOpenBoxUI : UIWindow
{
    /// <summary>Seconds until the box opens, between two rewards, and of a reward's flight to its cell.</summary>
    private const float c_rattleTime = 1.2f, c_gap = 0.2f, c_flightTime = 0.5f;

    /// <summary>Seconds until the buttons appear.</summary>
    private const float c_waitForOne = 2, c_waitForTen = 4;

    /// <summary>Distance between two rewards.</summary>
    private const float c_cell = 140;
    private const float c_singleScale = 1.5f;

    /// <summary>How far and fast the box shakes before it opens, in radians. The shaking grows with the time.</summary>
    private const float c_shakeAngle = 0.12f, c_shakeSpeed = 26;

    private const int c_columns = 5;

    private const uint c_raysEffect = 90;
    private readonly List<ShopOpenBoxUIItem> m_itemList = [];
    [Child] private PriceTag m_price;
    private Image m_imgBox, m_imgBg;
    private Transform m_tfRewards, m_tfRays;
    private SceneObject m_itemReward, m_goButtons;
    private ZorText m_textName, m_textDesc, m_textAgain, m_textFullPrice;
    private Button m_btnAgain;
    private Toggle m_toggleSkip;
    private BoxOffer? m_offer;
    /// <summary>
    /// Both are 0 until RefreshUI runs, so OnUpdate does nothing before that.
    /// </summary>
    private float m_time, m_endTime;

    public override ModalType GetModalType() => ModalType.NormalType;

    public void RefreshUI(CSBootyAwardList rewards, BuyBoxConfig box, int alreadyBuyNum)
    {
        var offer = new BoxOffer(box, alreadyBuyNum);
        var isTen = offer.Type == BuyBoxType.BOX_TYPE_TEN_BOOTY;
        m_offer = offer;
        // The last of ten rewards lands at 1.2 + 9 * 0.2 + 0.5 = 3.5 seconds. It has to land
        // before the end time, since OnUpdate moves nothing afterwards.
        m_endTime = isTen ? c_waitForTen : c_waitForOne;
        m_toggleSkip.IsOn = offer.SkipsAnim;
        m_textAgain.Text = G.R(isTen ? TextDefine.ID_BTN_SHOP_TEN_MORE : TextDefine.ID_BTN_SHOP_ONCE_MORE);
        ShowRewards(rewards, offer.SkipsAnim);
        RefreshBtn();
        UICommonCfg.SetSprite(m_imgBox, offer.Picture);
        UICommonCfg.SetSprite(m_imgBg, offer.Background);
        var sound = isTen ? SysEffectSoundID.SysSoundTakeCardFiveReward : SysEffectSoundID.SysSoundTakeCardOneReward;
        if (!offer.SkipsAnim)
            AudioSys.GameMgr.PlayUISoundEffect(sound);

        // SetAnimationTime swaps in the open picture only when the time crosses c_rattleTime, so a
        // time left from an earlier opening would keep the box shut.
        m_time = 0;
        SetAnimationTime(offer.SkipsAnim ? m_endTime : 0);
        // SetAnimationTime has just shown the rays, so this must follow it.
        if (offer.SkipsAnim)
            m_tfRays.SceneObject.SetActive(false);
    }

    protected override void BindMemberProperty()
    {
        m_btnAgain.AddSingleClick(() => m_offer?.Buy());
        m_toggleSkip.Changed.Add(isOn =>
        {
            // The offer is a copy, but its setter writes to the set in ShopDataMgr, so the choice
            // isn't lost.
            if (m_offer is { } offer)
                offer.SkipsAnim = isOn;
        });
        CreateUIEffect(c_raysEffect, m_tfRays);
    }

    protected override void RegisterEvent() => AddUIEvent(IActorLogicEvent_Event.OnMainPlayerEquipChange, RefreshBtn); // raised for the bag, too

    protected override void OnUpdate()
    {
        if (m_time < m_endTime)
            SetAnimationTime(m_time + GameTime.deltaTime);
    }

    /// <summary>Refreshes the shop's boxes, which show the same skip toggle.</summary>
    protected override void OnDestroy() => GameEvent.Get<IShopLogicEvent>().OnBuyBoxSrvDataChange();

    private void ShowRewards(CSBootyAwardList rewards, bool isAtOnce)
    {
        AdjustIconNum(m_itemList, rewards.AwardItemCnt, m_tfRewards, m_itemReward);
        foreach (var (item, reward) in m_itemList.Zip(rewards.AwardItem))
            item.RefreshUI(reward, isAtOnce);

        var only = m_itemList is [var one] ? one.ShowData : null;
        m_textName.Text = only is null ? "" : UICommonCfg.GetColorDesc(only.ItemName, (int)only.Quality);
        m_textDesc.Text = only?.Des ?? "";
    }

    private void RefreshBtn()
    {
        if (m_offer is not { } offer)
            return;

        offer.ShowPrice(m_price);
        // After 2 paid draws the tag shows step 3 of the ladder, and this text shows the price of
        // step 1.
        var fullPrice = offer is { HasKey: false, PaidDraws: > 0 } ? new BoxOffer(offer.Box).PriceStep : null;
        m_textFullPrice.Text = fullPrice is null ? "" : G.R(TextDefine.ID_LABEL_SHOP_FULL_PRICE, fullPrice.CurrencyNum);
    }

    private void SetAnimationTime(float time)
    {
        var isOpen = time >= c_rattleTime;
        // Compares with the previous time, so m_time may only be set below.
        if (isOpen && m_time < c_rattleTime)
            UICommonCfg.SetSprite(m_imgBox, $"{m_offer?.Picture}_open");

        m_time = time;
        m_imgBox.Transform.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, isOpen ? 0 : c_shakeAngle * time * MathF.Sin(c_shakeSpeed * time));
        m_tfRays.SceneObject.SetActive(isOpen);
        m_goButtons.SetActive(time >= m_endTime);
        // Reward 3 starts at 1.2 + 3 * 0.2 = 1.8 seconds and lands at 2.3. Clamping gives exactly
        // 1 from then on, which MoveReward tests for.
        for (var i = 0; i < m_itemList.Count; i++)
            MoveReward(m_itemList[i], i, Math.Clamp((time - c_rattleTime - (i * c_gap)) / c_flightTime, 0, 1));
    }

    /// <summary>Moves a reward from the box to its cell.</summary>
    /// <param name="progress">0 in the box, 1 at the cell.</param>
    private void MoveReward(ShopOpenBoxUIItem item, int index, float progress)
    {
        var isAlone = m_itemList.Count == 1;
        // Reward 7 is in column 2 of row 1, so it goes to x = (2 - 2) * 140 = 0 and y = -140.
        var place = isAlone ? Vector3.Zero : new Vector3(((index % c_columns) - (c_columns / 2)) * c_cell, -(index / c_columns) * c_cell, 0);
        var eased = 1 - ((1 - progress) * (1 - progress));
        // The subtraction makes the box's position relative to m_tfRewards. That holds while both
        // have the same parent and m_tfRewards is neither scaled nor turned.
        item.transform.LocalPosition = Vector3.Lerp(m_imgBox.Transform.LocalPosition - m_tfRewards.LocalPosition, place, eased);
        item.transform.LocalScale = new(eased * (isAlone ? c_singleScale : 1));
        if (progress == 1)
            item.PlayArrival();
    }
}
