/*
 * Shows one bond as a list row, with a smaller widget for each fashion it demands. InitItem
 * compares the config of the present level with that of the next: no present one means the bond is
 * not active yet, no next one means it is at its top. The button sends the id that InitItem stored
 * last.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>A bond: what it adds, and the fashions that its next level asks for.</summary>
public sealed class FashionYuanFenUIItem : UILoopItemWidget
{
    private readonly List<FashionYuanFenUIItemEquipItem> m_itemList = [];
    private ZorText m_textName, m_textAttr, m_textActive;
    private Transform m_tfFashionNode;
    private SceneObject m_itemYuanFenFashionItem, m_goMaxTip, m_tfRedNode;
    private Button m_btnActive;
    private uint m_yuanfenID;

    public void InitItem(PlayerFashionData fashions, uint id)
    {
        m_yuanfenID = id;
        var (now, next) = (fashions.GetYuanFenCfg(id), fashions.GetYuanFenCfg(id, 1));
        // The next level is preferred because its demands are the ones still to be met; at the top
        // the present level stands in. With neither, the row keeps its former contents.
        if ((next ?? now) is not { } shown) return;
        m_textName.Text = shown.Name;
        var coming = now is null ? TextDefine.ID_LABEL_FASHION_ACTIVE_ATTR_TIP : TextDefine.ID_LABEL_FASHION_YUANFEN_NEXT_ATTR_TIP;
        // Bonus gives an empty string for a missing level, and Trim then removes the line break
        // left at that end.
        m_textAttr.Text = $"{Bonus(now, TextDefine.ID_LABEL_FASHION_YUANFEN_CUR_ATTR_TIP)}\n{Bonus(next, coming)}".Trim();
        // Entries with fashion id 0 are empty slots.
        var demands = Array.FindAll(shown.UpNeedDemand, static demand => demand.FashionID != 0);
        // Has to precede the loop, which indexes m_itemList up to the number of demands.
        AdjustIconNum(m_itemList, demands.Length, m_tfFashionNode, m_itemYuanFenFashionItem);
        // A fashion absent from the player's data gets a fresh FashionInfo, which shows as unowned
        // with 0 stars.
        for (var i = 0; i < demands.Length; i++) m_itemList[i].UpdateIcon(fashions.GetFashionInfoByFashionId(demands[i].FashionID) ?? new(demands[i].FashionID), demands[i].FashionLevel);
        m_goMaxTip.SetActive(next is null);
        m_btnActive.SceneObject.SetActive(next is not null);
        m_btnActive.Interactable = fashions.CheckYuanFenElemRed(id);
        m_tfRedNode.SetActive(m_btnActive.Interactable);
        m_textActive.Text = G.R(now is null ? TextDefine.ID_LABEL_FASHION_YUANFEN_BTN_NAME_ACTIVE : TextDefine.ID_LABEL_FASHION_YUANFEN_BTN_NAME_UPLV);
    }

    protected override void BindMemberProperty() => m_btnActive.Clicked.Add(() => FashionNetMgr.Instance.ReqFashionYuanFenUpLv(m_yuanfenID));

    private static string Bonus(FashionYuanfenConfig? bond, TextDefine line)
    {
        if (bond is null) return "";
        var attrs = AttrWords.Join(bond.ImpactData, "  ");
        // The impact type picks the wording around the attributes; any other type shows them bare.
        return G.R(line, bond.ImpactType switch
        {
            PlayerFashionData.ImpactsDemanded => G.R(TextDefine.ID_LABEL_FASHION_YUANFEN_TYPE2_ATTR_TIP, attrs),
            PlayerFashionData.ImpactsAll => G.R(TextDefine.ID_LABEL_FASHION_YUANFEN_TYPE3_ATTR_TIP, attrs),
            _ => attrs,
        });
    }
}

/// <summary>A fashion that a bond asks for, with the stars that it must have.</summary>
public sealed class FashionYuanFenUIItemEquipItem : UIWindowWidget
{
    [Child] private EquipItem m_tfEquipNode;
    private ZorText m_textFashionName, m_textStarNum;
    private SceneObject m_goStar, m_goNoActive;

    public void UpdateIcon(FashionInfo info, byte stars)
    {
        m_tfEquipNode.RefreshDataByFashionInfo(info);
        m_tfEquipNode.BindClickEvent(_ =>
        {
            if (info.m_isActive) GameEvent.Get<IFashionUI>().ShowFashionUpStarUI(info.m_fashionId);
            else FashionItemTipsUI.Open(info.m_fashionId);
        });
        m_textFashionName.Text = info.m_fashionCfgData?.FashionName ?? "";
        m_goStar.SetActive(info.m_isActive);
        m_goNoActive.SetActive(!info.m_isActive);
        // Shows the stars demanded, not those owned: with 3 demanded, 5 owned shows 3, while 2
        // owned shows the "not enough" text for 3.
        m_textStarNum.Text = info.m_fashionStar >= stars ? $"{stars}" : G.R(TextDefine.ID_LABEL_FASHION_YUANFEN_UNENOUGH_STAR_TIP, stars);
    }
}
