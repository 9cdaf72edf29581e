using ResDef;

namespace Q9Game;

/// <summary>All that there is to say about an item: its name, what it is for, what equipment adds, and where to get more.</summary>
public sealed class EquipPropertyTipsWidget : UIWindowWidget
{
    private readonly List<EquipDesItem> m_attrs = [];
    private readonly List<GeGoodsWayItem> m_ways = [];
    [Child] private EquipItem m_itemIcon;
    private ZorText m_textName, m_textKind, m_textQuality, m_textDesc;
    [Child("m_tfAttrs")] private Engine.Transform m_tfAttrs;
    [Child("m_tfWays")] private Engine.Transform m_tfWays;
    private GoodsInfo m_info;
    private ItemTipsLook m_look;

    public void Init(GoodsInfo info, ItemTipsLook look)
    {
        (m_info, m_look) = (info, look);
        Refresh();
    }

    public void Refresh()
    {
        var (config, isEquip) = (m_info.ConfigData, GoodsInfo.IsEquip(m_info));
        var quality = isEquip ? m_info.EquipQuality : config?.Quality ?? 0;
        m_itemIcon.RefreshData(m_info);
        m_itemIcon.SetTextNumState(m_look.IsShowNum);
        m_textName.Text = m_info.ItemName;
        m_textName.Color = UICommonCfg.GetQualityColor(quality);
        m_textKind.Text = isEquip
            ? G.R(TextDefine.ID_LABEL_EQUIP_PRO_POS, UICommonCfg.GetEquipPosName(m_info.EquipPos))
            : G.R(TextDefine.ID_LABEL_EQUIP_PRO_TYPE, UICommonCfg.GetGoodTypeName((GoodsTypeDefine)(config?.SubType ?? 0)));
        m_textQuality.Text = G.R(TextDefine.ID_LABEL_EQUIP_PRO_QUALITY, UICommonCfg.GetEquipQualityName(quality));
        m_textDesc.Text = config?.Desc ?? "";
        ShowAttrs([.. (config?.EquipCfg?.ImpactData ?? []).Where(static attr => attr.DataType != 0)]);
        ShowWays(m_look.IsOtherPlayer ? [] : ItemConfigMgr.Instance.GetGoodsWayIdList((int)m_info.ItemID));
    }

    private void ShowAttrs(ResAttrLvImpactData[] attrs)
    {
        AdjustIconNum(m_attrs, attrs.Length, m_tfAttrs);
        for (var i = 0; i < attrs.Length; i++)
            m_attrs[i].Init(new ResAttrImpactData { DataType = attrs[i].DataType, AddType = attrs[i].AddType, Value = attrs[i].Value + (attrs[i].LvAddValue * m_info.Level) });
        m_tfAttrs.SceneObject.SetActive(attrs.Length > 0);
    }

    private void ShowWays(List<uint> ways)
    {
        var rows = ways.Select(ItemConfigMgr.Instance.GetGetGoodsWayConfig).OfType<GetGoodsWayConfig>().ToArray();
        AdjustIconNum(m_ways, rows.Length, m_tfWays);
        for (var i = 0; i < rows.Length; i++) m_ways[i].Init(rows[i], m_info.ItemID);
        m_tfWays.SceneObject.SetActive(rows.Length > 0);
    }
}
