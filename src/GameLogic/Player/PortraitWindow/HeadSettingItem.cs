/*
 * Shows one entry of the list that HeadListPage fills, and reports clicks on it. SetValue gives
 * the cell its item and may be called again with another one as the list changes. A click doesn't
 * mark the cell directly: it raises SelectHeadItem, which the cells listen to, so the chosen one
 * turns its mark on and the others turn theirs off. The red dot and lock are also refreshed when
 * the equipment changes.
 */
using Engine;

namespace Q9Game;

/// <summary>List cell of a head, frame or title.</summary>
public sealed class HeadSettingItem : UIWindowWidget
{
    private Transform m_tfIconNode;
    private SceneObject m_goLock, m_goSelect, m_imgTip, m_goRedPoint;
    private ZorText m_textTip, m_textTime;
    private Button m_btnClickHead;
    [Child] private PlayerTitleItem m_itemPlayerTitleItem;
    private PlayerHeadItem m_playerHeadItem = null!;
    private PlayerHeadItemParam? m_param;

    public void SetValue(PlayerHeadItemParam param)
    {
        m_param = param;
        // Clears the mark left by the cell's previous item. The page raises the selection after it
        // has filled its cells.
        SelectHeadItem(null);
        m_playerHeadItem.gameObject.SetActive(param.m_titleConfig is null);
        m_itemPlayerTitleItem.SetTitleFrame(param.m_titleConfig);
        if (param.m_titleConfig is null)
            m_playerHeadItem.Preview(param);

        ShowState(param, HeadDataMgr.Instance.IsCurUseHeadIcon(param));
        RefreshRed();
    }

    /// <summary>Shows the selection mark if this cell's item is the selected one.</summary>
    public void SelectHeadItem(PlayerHeadItemParam? selected) =>
        m_goSelect.SetActive(selected is not null && selected.m_id == m_param?.m_id && selected.m_headImgSelectPageType == m_param.m_headImgSelectPageType);

    protected override void BindMemberProperty()
    {
        m_playerHeadItem = CreateWidgetByType<PlayerHeadItem>(m_tfIconNode);
        m_playerHeadItem.SetIconBtnCanClick(false);
        // m_param is read at the click, so a reused cell reports the item it shows now.
        m_btnClickHead.Clicked.Add(() => GameEvent.Get<IHeadSettingUI>().SelectHeadItem(m_param!));
    }

    protected override void RegisterEvent()
    {
        AddUIEvent<PlayerHeadItemParam>(IHeadSettingUI_Event.SelectHeadItem, SelectHeadItem);
        AddUIEvent(IActorLogicEvent_Event.OnMainPlayerEquipChange, RefreshRed);
    }

    private void ShowState(PlayerHeadItemParam param, bool isWorn)
    {
        // The label is visible for the worn item and for a photo that isn't approved. Its text is
        // set regardless: a photo with state 0 reads as being checked even if worn, while one with
        // state 1, or an item without a photo entry, gets the text for worn items.
        m_imgTip.SetActive(isWorn || param is { m_isCustom: true, IsVerified: false });
        // Photos are checked first: 0 stands for waiting, 1 for approved, 2 for refused.
        m_textTip.Text = G.R(param.m_photoEntry?.IsVerified switch
        {
            0 => TextDefine.ID_LABEL_HEAD_CHECKING,
            2 => TextDefine.ID_LABEL_HEAD_CHECK_FAIL,
            _ => TextDefine.ID_LABEL_HEAD_UESING,
        });
        m_textTime.Text = isWorn ? HeadTexts.FormatDaysLeft(param) : "";
    }

    private void RefreshRed()
    {
        // The equipment event can arrive before the cell has an item.
        if (m_param is null)
            return;

        // Dot and lock exclude each other: an item that can be unlocked now has the dot, one that
        // can't has the lock. Photos never show the lock.
        m_goRedPoint.SetActive(m_param.IsCanActive);
        m_goLock.SetActive(m_param is { IsActive: false, IsCanActive: false, m_isCustom: false });
    }
}
