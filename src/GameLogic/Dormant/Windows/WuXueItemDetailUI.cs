namespace Q9Game;

/// <summary>Tells of what an art consumes: its pages before it is learned, then what raises it.</summary>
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
        (m_textTitle.Text, m_textDesc.Text, m_textFrom.Text) = info.IsActive ? (item.Name, item.FuncDesc, item.GetDesc) : (art.Name, art.Desc, art.FromDesc);
        m_textNum.Text = G.R(TextDefine.ID_LABEL_YOU_HAVE, ActorHelper.GetItemNum(item.ItemID));
    }
}
