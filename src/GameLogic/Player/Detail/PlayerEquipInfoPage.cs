using Engine;
using ResDef;

namespace Q9Game;

/// <summary>What another player wears, and his attributes.</summary>
public sealed class PlayerEquipInfoPage : UIWindowWidget
{
    private readonly List<EquipItem> m_equips = [];
    private readonly List<PlayerDetailAttrItem> m_attrs = [];
    private RectTransform m_rectEquips, m_rectAttrs;
    private SceneObject m_itemAttr;

    public void Init(OtherPlayerData playerData)
    {
        AdjustIconNum(m_equips, (int)EquipPosDefine.EquipShoe, m_rectEquips);
        for (var i = 0; i < m_equips.Count; i++)
            m_equips[i].RefreshData(playerData.EquipData.GetEquippedEquipDataByPos((EquipPosDefine)(i + 1)), playerData: playerData);

        var shown = AttrDataConfigMgr.Instance.GetShowAttrCfg();
        AdjustIconNum(m_attrs, shown.Count, m_rectAttrs, m_itemAttr);
        for (var i = 0; i < shown.Count; i++) m_attrs[i].Init(shown[i], playerData.GetAttrVal(shown[i].AttrID));
    }
}
