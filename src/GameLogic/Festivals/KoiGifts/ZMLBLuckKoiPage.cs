/*
 * Shows one of two panels, chosen by ZMLBDataMgr.IsDrawn: the sale with price, contents and number
 * sold, or the result with the winner and the claim button. Refresh reads everything anew from
 * ZMLBDataMgr and the shop data, and the page keeps no copy. The buttons are bound once and read
 * the data at the moment of the click. Choices are made in ZMLBDiySelectUI, payment goes through
 * Offers, and the prize is claimed through ZMLBNetMgr.
 */
using Engine;
using net;

namespace Q9Game;

/// <summary>Sells the koi pack. After the sale, it shows which buyer has won the big prize.</summary>
public sealed class ZMLBLuckKoiPage() : WelfarePage(activity: null, TextDefine.ID_LABEL_ZMLB_RULE)
{
    private const float c_winnerScale = 130;

    [Child] private RewardRow m_prizes;
    [Child] private RowList<RewardTile> m_contents;
    [Child] private UIActorWidget m_winner;
    private SceneObject m_goBuyPanel, m_goResultPanel, m_goNotMe;
    private ZorText m_textGiftTitle, m_textTips, m_textNumPeople, m_textPrice, m_textReward, m_textPlayerName;
    private Button m_btnNum, m_btnBuy, m_btnReward, m_btnRole;

    /// <summary>
    /// The shop event is needed because the name and the price of the pack come from ShopDataMgr.
    /// </summary>
    protected override int[] Events =>
    [
        IZMLBUI_Event.UpdateWeekendGiftData, IZMLBUI_Event.UpdateBuyResult, IZMLBUI_Event.GetPrize, IZMLBUI_Event.UpdateBuyNum,
        IZMLBUI_Event.UpdateWinnerData, IShopLogicEvent_Event.OnShopDataChange,
    ];

    private static ZMLBDataMgr Weekend => ZMLBDataMgr.Instance;

    protected override void BindMemberProperty()
    {
        m_btnNum.Clicked.Add(GameEvent.Get<IZMLBUI>().ShowZMLBGiftBuyNumUI);
        m_btnReward.Clicked.Add(ZMLBNetMgr.Instance.WeekendGiftGetPrizeReq);
        m_btnBuy.AddSingleClick(static () =>
        {
            // Looks at the choices saved by the server, for all contents of the pack, so a draft
            // that was not confirmed in the selection window does not count.
            if (Offers.Check(Weekend.CheckIsAllSelect(), TextDefine.ID_LABEL_TRIBAL_CARNIVAL_CHOOSE_GOOD))
                Offers.Charge((uint)Weekend.WeekendGiftCfg.GoodsID);
        });
        m_btnRole.Clicked.Add(static () =>
        {
            // RoleID 0 means that there is no winner, so there are no details to open.
            if (Weekend.WinnerData.RoleBaseData is not { RoleID: not 0 } winner)
                return;

            GameEvent.Get<IChatUI>().ShowPlayerDetail(winner.RoleID, winner.RoleName, winner.WorldID);
        });
    }

    protected override void Refresh()
    {
        var isDrawn = Weekend.IsDrawn;
        // During the sale the target is EndTime, afterwards the moment when Schedule becomes null.
        // With EndTime 1000 and DelayTime 600, the banner counts to 1000 and then to 1600.
        if (Weekend.Schedule is { } schedule)
            m_banner.CountTo(schedule.EndTime + (isDrawn ? schedule.DelayTime : 0));

        m_prizes.ShowRewards(Weekend.WeekendGiftCfg.PrizeList);
        m_goBuyPanel.SetActive(!isDrawn);
        m_goResultPanel.SetActive(isDrawn);
        if (isDrawn)
            RefreshWinner();
        else
            RefreshStageOne();
    }

    private static void ShowContent(RewardTile tile, CSWeekendGiftContentCfgEntry content)
    {
        var rewards = Weekend.GetCurSelectData(content.GiftID)?.BootyAwardList;
        var caption = rewards.FirstAward() is { } award ? BootyHelper.GetBaseShowData(award).ItemName : G.R(TextDefine.ID_BTN_CHOOSE);
        // Only choosable contents react to a touch. One without a saved choice can be touched too,
        // but is not marked as changeable.
        tile.ShowReward(caption, rewards, onTouch: content.GiftType == ZMLBDataMgr.Choosable ? () => OpenSelection(content.GiftID) : null);
        tile.IsChangeable = content.GiftType == ZMLBDataMgr.Choosable && rewards is not null;
    }

    private static void OpenSelection(int giftId)
    {
        // The window is loaded asynchronously, so Init runs in the callback, once there is a
        // window to fill.
        if (Offers.CheckOpen(ZMLBDataMgr.Gift))
            UISys.Mgr.ShowWindowAsync<ZMLBDiySelectUI>(window => window.Init(giftId));
    }

    /// <summary>Shows the pack on sale.</summary>
    private void RefreshStageOne()
    {
        // Without the goods there is no name or price to show. The panel then keeps its former
        // texts and contents until a later refresh, such as the one on OnShopDataChange.
        if (ShopDataMgr.Instance.GetGoodInfo((uint)Weekend.WeekendGiftCfg.GoodsID) is not { } goods)
            return;

        m_btnBuy.Enable(Weekend.IsWeekenGiftCanBuy);
        m_textPrice.Text = Weekend.IsWeekenGiftCanBuy ? G.R(TextDefine.ID_BTN_WEEKEND_BUY_FOR, goods.PriceText()) : G.R(TextDefine.ID_LABEL_WEEKEND_SOLD_OUT);
        m_textTips.Text = G.R(TextDefine.ID_LABEL_WEEKEND_YOU_BOUGHT, Weekend.WeekendGiftData.BuyCnt, Weekend.WeekendGiftCfg.MaxBuyCnt);
        m_textGiftTitle.Text = goods.Name;
        m_textNumPeople.Text = G.R(TextDefine.ID_LABEL_WEEKEND_PACKS_SOLD, Weekend.TotalNum);
        m_contents.SetItems(Weekend.ContenCfgList, ShowContent);
    }

    /// <summary>Shows the winner.</summary>
    private void RefreshWinner()
    {
        var role = Weekend.WinnerData.RoleBaseData;
        // A GetAwardTime of 0 means that the prize has not been claimed.
        var isClaimed = Weekend.WinnerData.GetAwardTime != 0;
        var isMe = ActorHelper.IsSelfRoleId(role.RoleID);
        // The winner sees the claim button, which is disabled after the claim, and the other
        // players see m_goNotMe in its place.
        m_btnReward.SceneObject.SetActive(isMe);
        m_goNotMe.SetActive(!isMe);
        m_btnReward.Enable(!isClaimed);
        m_textReward.Text = G.R(isClaimed ? TextDefine.ID_LABEL_FB_ALREADY_GET : TextDefine.ID_LABEL_ZMLB_GET_AWARD);
        m_textPlayerName.Text = role.RoleName is { Length: > 0 } name ? name : G.R(TextDefine.ID_LABEL_WEEKEND_NOBODY_YET);
        m_winner.Show(role.RoleID != 0);
        // Without a winner the model was hidden just above, and there is no role to build it from.
        if (role.RoleID == 0)
            return;

        m_winner.UpdatePlayerModel(role);
        m_winner.ChangeScale(c_winnerScale);
        m_winner.SetSortingOrder(1);
    }
}
