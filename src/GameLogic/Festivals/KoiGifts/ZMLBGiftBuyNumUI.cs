using Engine;

namespace Q9Game;

/// <summary>Lists the buyers of the koi pack. Older purchases are requested as the player scrolls.</summary>
public sealed class ZMLBGiftBuyNumUI : UIWindow
{
    private const int c_pageRows = 10;

    [Child] private UILoopListViewWidget<ZMLBRecordItem> m_list;
    private SceneObject m_itemRecord;

    private static ZMLBDataMgr Data => ZMLBDataMgr.Instance;

    public override ModalType GetModalType() => ModalType.TransparentHaveClose;

    public void Init()
    {
        RefreshInfo();
        ZMLBNetMgr.Instance.WeekendGiftBuyInfoListReq(Data.TotalNum);
    }

    protected override void BindMemberProperty() => m_list.ItemTemplate = m_itemRecord;

    protected override void RegisterEvent() => AddUIEvent(IZMLBUI_Event.UpdateBuyInfoList, RefreshInfo);

    private void RefreshInfo() => m_list.SetItems(Data.BuyInfoList.Count, static (row, index) =>
    {
        // Each tenth row requests the next page, by the number of its newest purchase.
        var position = Math.Max(0, Data.TotalNum - index);
        if (index > 0 && index % c_pageRows == 0 && !Data.FetchedPages.Contains((byte)position))
            ZMLBNetMgr.Instance.WeekendGiftBuyInfoListReq(position);

        row.UpdateUI(Data.BuyInfoList[index].RoleName, Data.BuyInfoList[index].BuyTime, index);
    });
}

/// <summary>A buyer, and how long ago he bought the pack.</summary>
public sealed class ZMLBRecordItem : UILoopItemWidget
{
    private Image m_imgBg;
    private ZorText m_textName, m_textValue;

    public void UpdateUI(string buyer, uint time, int index)
    {
        m_imgBg.SceneObject.SetActive(index % 2 == 1);
        var ago = TimeUtil.GetServerSeconds() - time;
        m_textName.Text = buyer;
        m_textValue.Text = G.R(TextDefine.ID_LABEL_WEEKEND_BOUGHT_AGO, TimeUtil.GetFormatTime(ago, FormatTimeType.ChineseHourMinType, ""));
    }
}
