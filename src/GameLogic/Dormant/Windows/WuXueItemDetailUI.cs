namespace Q9Game;

/// <summary>Details of the item that a martial art consumes: its pages before it is learned, afterwards the material for its levels.</summary>
public sealed class WuXueItemDetailUI : UIWindow
{
    [Child] private WuXueEquipItem m_icon;
    private ZorText m_textTitle, m_textNum, m_textDesc, m_textFrom;

    public void Init(uint wuxueId)
    {
        if (PlayerWuXueData.Own.GetWuXueInfoByWuXueID(wuxueId) is not { WuXueBaseConfigData.WuXueBaseConfig: { } art } info
            || ItemConfigMgr.Instance.GetGoodsConfig(info.IsActive ? (int)info.WuXueLevelUpConfigData.CostItemID : art.ActiveCostItemID) is not { } item)
        {
            Close();
            return;
        }

        m_icon.Init(info, commonIcon: info.IsActive ? item.IconName_Man : null);
        m_textTitle.Text = info.IsActive ? item.Name : art.Name;
        m_textDesc.Text = info.IsActive ? item.FuncDesc : art.Desc;
        m_textFrom.Text = info.IsActive ? item.GetDesc : art.FromDesc;
        m_textNum.Text = G.R(TextDefine.ID_LABEL_YOU_HAVE, ActorHelper.GetItemNum(item.ItemID));
    }
}
