/*
 * Turns the selected item into a choice of visible buttons, and their clicks into requests to the
 * server. ShowButtons works out whether the item is worn, owned, usable or unlockable and applies
 * this to three groups: the bonus widget, the bottom row and the title row. The click handlers
 * look at Selected again and pick the request by the kind of table row the item carries. They send
 * requests but don't change the item themselves. Unlocking by currency, item or outfit ends in
 * SendUnlock, while titles have a request of their own.
 */
using Engine;

namespace Q9Game;

/// <summary>Buttons to use, unlock, upload, delete and take off heads, frames, chat frames and titles.</summary>
public sealed partial class HeadSettingUI
{
    /// <summary>
    /// The path picks the delete button of the bottom row; the bonus widget has an m_btnDelete too.
    /// </summary>
    [Child("m_goButtomButton/m_btnDelete")] private Button m_btnDelete;
    private Button m_btnUpload, m_btnChange, m_btnUnLock, m_btnUnlockTitle, m_btnWearTitle, m_btnUnWearTitle;
    private SceneObject m_goButtomButton, m_goTitleButton;
    private ZorText m_textTitleUnlock;
    [Child] private EquipItem m_itemUnlock;
    [Child("m_itemAttributeBonusTipsWidget")] private HeadItemAttrBonusWidget m_attrBonusWidget;

    private void BindButtons()
    {
        m_btnUpload.Clicked.Add(PhotoUpload.PickPicture);
        m_btnDelete.AddSingleClick(DeletePhoto);
        m_btnChange.Clicked.Add(UseSelected);
        m_btnUnLock.Clicked.Add(UnlockSelected);
        m_btnUnlockTitle.Clicked.Add(UnlockTitle);
        // The two title handlers need a selection and don't check for one. ShowButtons turns their
        // row on only for a selected title.
        m_btnWearTitle.Clicked.Add(() => HeadNetMgr.Instance.TitleWearReq((uint)Selected!.m_id));
        m_btnUnWearTitle.Clicked.Add(() => HeadNetMgr.Instance.TitleUnwearReq((uint)Selected!.m_id));
        m_itemUnlock.BindClickEvent(_ => OpenUnlockItemTips());
        // The widget shares the use and unlock handlers with the bottom row, but its delete button
        // takes the item off, whereas the one in the row deletes a photo.
        m_attrBonusWidget.BindButtonEvent(UseSelected, UnlockSelected, TakeOffSelected);
    }

    /// <summary>Shows the buttons for the selected item. If it has attribute bonuses they are beside these; titles have others.</summary>
    private void ShowButtons(PlayerHeadItemParam selected)
    {
        var isTitle = selected.m_titleConfig is not null;
        var isWorn = Heads.IsCurUseHeadIcon(selected);
        // Photos count as owned through IsVerified, other items through IsActive.
        var isOwned = selected.IsActive || selected.IsVerified;
        var canUse = isOwned && !isWorn && !selected.OutTime;
        // Photos are uploaded and never unlocked, so they are excluded even while inactive.
        var canUnlock = selected is { IsActive: false, m_isCustom: false };
        var bonuses = selected.Bonuses;

        // For example, a frame with two bonuses that is owned, unexpired and not worn shows the
        // widget with only its use button, and the bottom row is hidden. Once it is worn, the
        // delete button replaces the use button.
        m_attrBonusWidget.gameObject.SetActive(bonuses.Count > 0);
        m_attrBonusWidget.RefreshUI(bonuses);
        // For a title these arguments hide all three buttons, so the widget only lists its bonuses
        // and the title row does the rest.
        m_attrBonusWidget.ChangeBtnState(isUnlocked: isTitle || !canUnlock, canUse: !isTitle && canUse, canDel: !isTitle && isOwned && isWorn);

        m_goButtomButton.SetActive(!isTitle && bonuses.Count == 0);
        m_btnUpload.SceneObject.SetActive(selected.m_headImgSelectPageType == HeadUIType.Head_IconPage);
        m_btnDelete.SceneObject.SetActive(selected.m_isCustom);
        m_btnChange.SceneObject.SetActive(canUse);
        m_btnUnLock.SceneObject.SetActive(canUnlock);

        m_goTitleButton.SetActive(isTitle);
        // Stays visible for a title that can't be unlocked yet, as a click then tells the player
        // what is required. The text below appears only when unlocking is possible now.
        m_btnUnlockTitle.SceneObject.SetActive(canUnlock);
        m_textTitleUnlock.SetActive(canUnlock && selected.IsCanActive);
        m_btnWearTitle.SceneObject.SetActive(canUse);
        m_btnUnWearTitle.SceneObject.SetActive(isOwned && isWorn && !selected.OutTime);

        // An ID of 0 means that no item unlocks this one. Plain heads and frames, whose buttons
        // are in the bottom row, don't show the item either.
        var isItemShown = canUnlock && selected.UnlockItem.Id != 0 && (isTitle || bonuses.Count > 0);
        m_itemUnlock.RefreshData(isItemShown ? ItemTips.MakeInfo(selected.UnlockItem.Id, 1) : null);
    }

    private void OpenUnlockItemTips() => UISys.Mgr.ShowWindowAsync<HeadItemTipsUI>(window =>
    {
        // Runs when the window has opened and takes the item that the cell holds at that moment.
        // The shade comes after binding, which switches it off.
        window.Init(m_itemUnlock.m_curInfo!, 1);
        window.NeedBG(true);
    });

    private void DeletePhoto()
    {
        if (Selected is { m_isCustom: true } photo)
            HeadNetMgr.Instance.SendDeletePhotoReq(photo.m_id);
    }

    private void UseSelected()
    {
        if (Selected is not { } selected)
            return;

        // A photo is sent by its own ID with zeros for the table head, and a table head with its
        // sex and a zero for the photo. A title matches no branch, so nothing is sent.
        if (selected.m_isCustom)
            HeadNetMgr.Instance.SendSetHeadReq(0, 0, selected.m_id);
        else if (selected.m_headConfig is { } head)
            HeadNetMgr.Instance.SendSetHeadReq((uint)head.HeadID, head.Sex, 0);
        else if (selected.m_headFrameConfig is not null)
            HeadNetMgr.Instance.SendSetHeadFrameReq((uint)selected.m_id);
        else if (selected.m_chatFrameConfig is not null)
            HeadNetMgr.Instance.SetChatFrameReq((uint)selected.m_id);
    }

    /// <summary>Replaces the worn frame or chat frame by the default one.</summary>
    private void TakeOffSelected()
    {
        // Nothing is sent if the tables name no default, which is a frame ID of 0 or less, or a
        // missing row for chat frames.
        var heads = HeadConfigMgr.Instance;
        if (Selected?.m_headFrameConfig is not null && heads.GetHeadDefaultFrameId() is > 0 and var frame)
            HeadNetMgr.Instance.SendSetHeadFrameReq((uint)frame);

        if (Selected?.m_chatFrameConfig is not null && heads.GetChatSelfDefaultFrameCfg(getSelfDefault: true) is { } chatFrame)
            HeadNetMgr.Instance.SetChatFrameReq((uint)chatFrame.ChatFrameID);
    }

    private void UnlockSelected()
    {
        if (Selected is not { } selected || DataCenterSys.Instance.m_curPlayerData is not { } player)
            return;

        // Without the money nothing happens.
        switch (selected.ActiveType)
        {
            case HeadActiveType.Currency when player.CheckCurrencyEnough(selected.Price.Type, selected.Price.Amount, showTip: false):
                AskToBuy(selected);
                break;
            // This case must precede the general one for items. With 3 needed and 2 held the
            // player sees the requirement; with 3 held the next case sends the request at once,
            // without the question that purchases ask.
            case HeadActiveType.Item when player.GetItemNum(selected.UnlockItem.Id) < selected.UnlockItem.Count:
                UISys.Mgr.ShowTipMsg(selected.ActiveDesc);
                break;
            case HeadActiveType.Item:
                SendUnlock(selected);
                break;
            case HeadActiveType.Fashion:
                UnlockWithFashion(selected, player);
                break;
        }
    }

    private static void UnlockWithFashion(PlayerHeadItemParam selected, PlayerData player)
    {
        // Money is checked before the outfit, so a player who lacks both gets no tip. With enough
        // money, an ID of 0 gives an error tip, an owned outfit leads to the purchase, and a
        // missing one is named to the player if the table knows it.
        var fashionId = HeadDataMgr.TryGetIconFashionID(selected);
        if (!player.CheckCurrencyEnough(selected.Price.Type, selected.Price.Amount, showTip: false))
            return;

        if (fashionId == 0)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_HEAD_ICON_FASHIONID_ERROR);
        else if (HeadDataMgr.FashionIsActive(fashionId))
            AskToBuy(selected);
        else if (ItemConfigMgr.Instance.GetFashionConfig((uint)fashionId)?.Name is { } fashion)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_HEAD_NEED_FASHION_UNLOCK, fashion);
    }

    /// <summary>Asks the player, then unlocks the given item, even if he has selected another one meanwhile.</summary>
    private static void AskToBuy(PlayerHeadItemParam selected)
    {
        var question = new ButtonTipTitleConfirmUIParam
        {
            m_title = G.R(TextDefine.ID_LABEL_COMM_TIP),
            m_content = G.R(TextDefine.ID_LABEL_HEAD_COST, selected.Price.Amount, UICommonCfg.GetCurrencyName(selected.Price.Type), selected.Name),
            m_pivotType = TextPivotType.Left,
        };
        question.m_arrBtnAction[1] = () => SendUnlock(selected);
        GameEvent.Get<IConfirmUI>().ShowTipTitleConfirmUI(question);
    }

    private static void SendUnlock(PlayerHeadItemParam selected)
    {
        // Heads are identified by ID and sex together, the frames by ID alone. Titles match no
        // branch here; UnlockTitle sends theirs.
        if (selected.m_headConfig is { } head)
            HeadNetMgr.Instance.SendUnlockHeadReq((uint)head.HeadID, head.Sex);
        else if (selected.m_headFrameConfig is not null)
            HeadNetMgr.Instance.SendUnlockHeadFrameReq((uint)selected.m_id);
        else if (selected.m_chatFrameConfig is not null)
            HeadNetMgr.Instance.UnlockChatFrameReq((uint)selected.m_id);
    }

    private void UnlockTitle()
    {
        // A title that is already active or whose condition isn't met sends nothing and shows its
        // description, which is empty without a selection.
        if (Selected is { IsActive: false, IsCanActive: true } title)
            HeadNetMgr.Instance.TitleUnlockReq((uint)title.m_id);
        else
            UISys.Mgr.ShowTipMsg(Selected?.ActiveDesc ?? "");
    }
}
