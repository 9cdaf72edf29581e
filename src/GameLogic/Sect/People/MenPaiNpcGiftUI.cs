/*
 * Runs two panels for one NPC: one sends gifts, the other collects the rewards of affinity levels.
 * InitUI has to come first, because it sets the NPC, the reward levels and the selected gift that
 * the refreshes and clicks read. Sending a gift or claiming a reward only sends a request; the
 * result shows when the event for changed NPC data calls Refresh, which redraws gifts, attributes
 * and rewards. RefreshRewardPanel alone moves m_rewardIndex, the position in the list of reward
 * levels.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Gives gifts to an NPC, and collects the rewards of his affinity levels.</summary>
public sealed class MenPaiNpcGiftUI : MenPaiWindow
{
    private const uint c_batchSize = 10;

    private readonly List<RewardItemEx> m_gifts = [];
    private readonly List<MenPaiGiftUILevelPointItem> m_itemLevelPointList = [];
    [Child] private MenPaiNpcHead m_head;
    [Child] private AttrChangeList m_attrs;
    [Child] private RewardRow m_rewards;
    private ZorText m_textGiftDesc, m_textAttrPanelCurName, m_textAttrPanelNextName, m_textRewardPanelCurName, m_textBtnReceive;
    private Toggle m_toggleGift, m_toggleReward;
    private Button m_btnDetails, m_btnSendOne, m_btnSendTen, m_btnReceive, m_btnArrowLeft, m_btnArrowRight;
    private SceneObject m_goGiftPanel, m_goRewardPanel, m_goRewardRed, m_goReceiveRedNote, m_goMaxLevelTip, m_goHasReceive, m_itemGift, m_itemLevelPoint;
    private Transform m_rectGiftRoot, m_tfLevelPointRoot;
    private List<MenPaiNpcHaoGanConfig> m_haoGanRewardConfigList = [];
    private uint m_npcId, m_selectItemId;
    private int m_rewardIndex;

    /// <summary>
    /// Zero for an NPC without data, so that level 1 then counts as the next one.
    /// </summary>
    private uint Level => Data.GetNcpData(m_npcId)?.HaoGanDuLv ?? 0;

    public void InitUI(uint npcId)
    {
        if (Cfg.GetNpcCfg(npcId) is not { } npc)
            return;

        m_npcId = npcId;
        m_haoGanRewardConfigList = Data.GetHasRewardHaoGanConfigList(npcId);
        // Starts with the lowest ID, which is also the first icon because RefreshGiftList sorts by
        // ID. Without gifts it is 0, which SendGift takes as nothing selected.
        m_selectItemId = Cfg.OfferedGifts.MinBy(static gift => gift.ItemID)?.ItemID ?? 0;
        m_head.ShowNpc(npc);
        Refresh();
    }

    protected override void RegisterEvent()
    {
        AddUIEvent(IMenPaiLogic_Event.OnMenPaiNpcDataChange, Refresh);
        AddUIEvent(IActorLogicEvent_Event.OnMainPlayerEquipChange, RefreshGiftList);
    }

    protected override void OnCreate()
    {
        m_btnDetails.Clicked.Add(() => GameEvent.Get<IMenPaiUI>().ShowMenpaiYourenluAttrUI(m_npcId));
        m_btnSendOne.Clicked.Add(() => SendGift(1));
        m_btnSendTen.AddSingleClick(() => SendGift(c_batchSize));
        m_btnReceive.Clicked.Add(() => Net.MenPaiNpcGetHaoGanDuRewardReq(m_npcId, m_haoGanRewardConfigList[m_rewardIndex].HaoGanDuLv));
        // At either end the arrows pass -1 or the list's length, which RefreshRewardPanel ignores.
        m_btnArrowLeft.Clicked.Add(() => RefreshRewardPanel(m_rewardIndex - 1));
        m_btnArrowRight.Clicked.Add(() => RefreshRewardPanel(m_rewardIndex + 1));
        m_toggleReward.Changed.Add(isOn =>
        {
            if (isOn && !FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_MEN_PAI_YOURENLU, showTips: true))
                m_toggleGift.IsOn = true;

            // The panels follow the toggle's state after the check, not isOn, which is outdated if
            // turning on the gift toggle has turned this one off.
            m_goRewardPanel.SetActive(m_toggleReward.IsOn);
            m_goGiftPanel.SetActive(!m_toggleReward.IsOn);
            // Needed because the mark on the chosen gift may be outdated after a selection in the
            // gift panel.
            RefreshRewardPanel(m_rewardIndex);
        });
    }

    private void Refresh()
    {
        m_goRewardRed.SetActive(Data.IsShowGiftRewardRed(m_npcId));
        RefreshGiftList();
        RefreshAttributePanel();

        // Selects a reward that can be collected; else that of the next level, of the current one, or the first.
        var levels = m_haoGanRewardConfigList;
        // FindIndex gives -1 where nothing matches, and the final 0 makes sure that First finds a
        // choice. Example: at level 2, with rewards for levels 1, 3 and 5 and none to collect, the
        // choices are -1, 1, -1 and 0, so level 3 at index 1 is shown.
        int[] choices =
        [
            levels.FindIndex(level => Data.GetNpcHaoGanDuRewardState(m_npcId, level.HaoGanDuLv) == NpcHaoGanDuRewardState.CanReceive),
            levels.FindIndex(level => level.HaoGanDuLv == Level + 1), levels.FindIndex(level => level.HaoGanDuLv == Level), 0,
        ];
        RefreshRewardPanel(choices.First(static index => index >= 0));
    }

    private void RefreshGiftList()
    {
        var gifts = Cfg.OfferedGifts.OrderBy(static gift => gift.ItemID).ToList();
        AdjustIconNum(m_gifts, gifts.Count, m_rectGiftRoot, m_itemGift);
        foreach (var (icon, gift) in m_gifts.Zip(gifts))
        {
            var held = ActorHelper.GetItemNum(gift.ItemID);
            icon.InitItem(gift.ItemID, (int)held);
            icon.ShowNum($"{held}", isActive: true);
            icon.ShowHideSelect(gift.ItemID == m_selectItemId);
            // The icons are reused, so each refresh binds the gift that the icon shows now. A
            // click redraws the list to move the selection and update the description.
            icon.SetCallBack(_ =>
            {
                m_selectItemId = gift.ItemID;
                RefreshGiftList();
            });
        }

        m_textGiftDesc.Text = G.R(TextDefine.ID_LABEL_MENPAI_GIFT_DESC, Cfg.GetNpcGiftConfig(m_selectItemId)?.HaoGanDu ?? 0);
    }

    private void RefreshAttributePanel()
    {
        var now = Cfg.GetHaoGanCfg(m_npcId, Level);
        var next = Cfg.GetHaoGanCfg(m_npcId, Level + 1);
        if (now is not null)
            MenPaiHaoGanBar.ShowName(m_textAttrPanelCurName, now);

        if (next is not null)
            MenPaiHaoGanBar.ShowName(m_textAttrPanelNextName, next);

        m_textAttrPanelNextName.SetActive(next is not null);
        m_goMaxLevelTip.SetActive(next is null);

        // The next level adds its attributes to those of the levels before.
        m_attrs.Next = NextAttr.Gain;
        // Without a row for the current level only the next level's attributes are passed. At the
        // highest level the second argument is null.
        m_attrs.ShowAttrs(now?.Attr, next?.Attr.Concat(now?.Attr ?? []), hasPlus: true);
    }

    private void RefreshRewardPanel(int index)
    {
        // Returns before anything changes, so an index out of range keeps the reward that is
        // shown. This also covers an empty list, for which Refresh passes 0.
        if (index < 0 || m_haoGanRewardConfigList.ElementAtOrDefault(index) is not { } level)
            return;

        m_rewardIndex = index;
        MenPaiHaoGanBar.ShowName(m_textRewardPanelCurName, level);
        AdjustIconNum(m_itemLevelPointList, m_haoGanRewardConfigList.Count, m_tfLevelPointRoot, m_itemLevelPoint);
        foreach (var (at, point) in m_itemLevelPointList.Index())
        {
            point.SetActive(at == index);
            point.BindClickEvent(_ => RefreshRewardPanel(at));
        }

        var state = Data.GetNpcHaoGanDuRewardState(m_npcId, level.HaoGanDuLv);
        m_rewards.SetSlots(LevelRewards.OfBooty(level.HaoGanBootyID).Awards(), (slot, award) =>
        {
            slot.ShowAward(award);
            // Marks the gift that the player has chosen to give, if it is among the rewards.
            slot.ShowHideSelect(award.AwardItemID == m_selectItemId);
        });
        m_goHasReceive.SetActive(state == NpcHaoGanDuRewardState.HasReceived);
        m_btnReceive.SceneObject.SetActive(state != NpcHaoGanDuRewardState.HasReceived);
        // The next two lines read Interactable back, so this has to come first. A reward that is
        // neither collected nor ready keeps its button visible, but disabled and with the "not
        // yet" text.
        m_btnReceive.Enable(state == NpcHaoGanDuRewardState.CanReceive);
        m_goReceiveRedNote.SetActive(m_btnReceive.Interactable);
        m_textBtnReceive.Text = G.R(m_btnReceive.Interactable ? TextDefine.ID_BTN_REWARD_CLAIM : TextDefine.ID_LABEL_MENPAI_GIFT_NOT_YET);
    }

    private void SendGift(uint count)
    {
        if (m_selectItemId == 0)
            return;

        var held = ActorHelper.GetItemNum(m_selectItemId);
        var left = MenPaiSys.Instance.GetTodayGiftLeftCount(m_npcId);
        // Comes before the daily limit counts, so a player without the gift is offered the missing
        // item even when no gifts are left for today.
        if (held == 0)
        {
            Cost.Item(m_selectItemId, 1).CheckOrOfferMissing(TextDefine.ID_TIPS_MENPAI_NO_GIFT_NUM);
            return;
        }

        // Sends the smallest of the wanted, held and remaining counts. With 10 wanted, 7 held and
        // 4 left, it sends 4 and shows the limit tip below; with 12 left it sends 7 and shows no
        // tip.
        if (left > 0)
            Net.MenPaiSendNpcGiftReq(m_selectItemId, m_npcId, (uint)Math.Min(left, Math.Min(count, held)));

        if (left < count)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_MENPAI_GIFT_CNT_LIMIT);
    }
}
