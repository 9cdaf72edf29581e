/*
 * Shows the wishing tree in its states: no wish yet, a wish that can still be changed, rewards
 * ready, and rewards claimed. RefreshUI derives the state from the last wish and its claim flag,
 * and sets texts, colours and buttons to match. Clicks send a claim or open another window; the
 * page changes when the server's data comes back. A box beside the tree leads to the gifts for
 * login days.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>The wishing tree: the player chooses rewards today, and gets them tomorrow.</summary>
public sealed class SpringActivityWishPageUI : GrowthPage
{
    [Child] private RewardRow m_wished;
    private ZorText m_textTips, m_textBoxTips, m_textWish;
    private Button m_btnTree, m_btnWish, m_btnGet, m_btnBox;
    private SceneObject m_goNoWishTips;

    protected override int[] Events => [ISpringActivityUI_Event.SpringActivityDataChange];

    private static SpringActivityDataMgr Data => SpringActivityDataMgr.Instance;

    protected override void BindMemberProperty()
    {
        // The tree does what is due: it claims rewards that are ready, and otherwise opens the
        // choice.
        m_btnTree.Clicked.Add(static () =>
        {
            if (Data.CheckNeedReceive())
                SpringActivityNetMgr.Instance.SpringWishRecRewardReq();
            else
                OpenWishes();
        });
        m_btnWish.Clicked.Add(OpenWishes);
        m_btnGet.Clicked.Add(SpringActivityNetMgr.Instance.SpringWishRecRewardReq);
        m_btnBox.Clicked.Add(static () => UISys.Mgr.ShowWindowAsync<SpringWishBuyBoxUI>());
    }

    protected override void OnCreate() => SpringActivityNetMgr.Instance.XinChunWishAwardCfgReq();

    protected override void RefreshUI()
    {
        var wished = Data.GetWished();
        var isReady = Data.CheckNeedReceive();
        var gift = Data.GetCurWishGiftCfg();
        // GetWished still returns the last wish after it is claimed, so the slots are emptied
        // here.
        m_wished.SetSlots((Data.CheckHasReceived() ? [] : wished).Select(static wish => wish.BootyAwardList.FirstAward()), static (slot, award) =>
        {
            slot.GlowsFrom = ColorQuality.COLOR_ZI;
            slot.ShowAward(award);
            // Topping up doubles the rewards.
            if (award is not null && Data.WishData.IsCharge != 0)
                slot.ShowNum($"x{2 * award.AwardItemCnt}", isActive: true);
        });
        // Claimed rewards leave the last wish in place, so this hint doesn't return after a claim.
        m_goNoWishTips.SetActive(wished.Length == 0 && !isReady);
        m_textTips.Text = G.R(isReady ? TextDefine.ID_LABEL_SPRING_WISH_READY : TextDefine.ID_LABEL_SPRING_ACTIVITY_WISH_TIPS);
        // True while a wish is waiting for its day. Then the button offers to change it rather
        // than to make a new one.
        var hasWished = wished.Length > 0 && !isReady && !Data.CheckHasReceived();
        m_textWish.Text = G.R(hasWished ? TextDefine.ID_BTN_SPRING_CHANGE_WISH : TextDefine.ID_BTN_SPRING_WISH);
        UICommonCfg.SetSprite(m_btnWish.Get<Image>(), hasWished || isReady ? "common_btn_big_green" : "btn_red");
        m_btnGet.SceneObject.SetActive(isReady);
        m_btnBox.SceneObject.SetActive(gift is not null);
        // There is no gift before the gift list arrives, or when the last one bought isn't in it.
        // The box is hidden then, and its text has nothing to show.
        if (gift is null)
            return;

        // Capped at the gift's goal: for a gift at 7 days, 3 logins show as 3 and 9 show as 7.
        var loginDays = Math.Min(gift.Day, Data.WishData.LoginDay);
        m_textBoxTips.Text = G.R(TextDefine.ID_LABEL_SPRING_ACTIVITY_LEJIDENGLU, gift.Day, loginDays, gift.Day);
    }

    /// <summary>Opens the choice of rewards, except on the last day, when there is no tomorrow to get them.</summary>
    private static void OpenWishes()
    {
        // Compares calendar days, so the whole day on which the wishes end counts as the last. The
        // test for a closed activity comes first below, so that a festival that ended earlier
        // today is reported as over.
        var isLastDay = TimeUtil.CalcDiffDay((uint)Data.WishData.EndTime, (uint)TimeUtil.GetServerSeconds(), offsetZeroSecond: 0) == 0;
        if (!ActivityDataMgr.Instance.IsActivtyOpen(ActivityType.ACTIVITY_TYPE_XINCHUN_WISH))
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_SPRING_ACTIVITY_OVER);
        else if (isLastDay)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_SPRING_ACTIVITY_TIME_OUT);
        else
            UISys.Mgr.ShowWindowAsync<SpringWishChooseUI>();
    }
}
