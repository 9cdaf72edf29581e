using Engine;

namespace Q9Game;

/// <summary>A tab of the bag.</summary>
public sealed class EquipPageTapItem : UIEventItem<EquipPageTapItem>
{
    private static readonly Color s_chosen = UICommonCfg.ParseColor("f4ecd8"), s_other = UICommonCfg.ParseColor("7a6f60");

    private SceneObject m_goChoose;
    private ZorText m_textTap;

    public EquipPageTapType TapType { get; private set; }

    public void Init(EquipPageTapType tapType)
    {
        TapType = tapType;
        m_textTap.Text = G.R(tapType switch
        {
            EquipPageTapType.Equip => TextDefine.ID_LABEL_EQUIP,
            EquipPageTapType.Material => TextDefine.ID_LABEL_EQUIP_GOODS_TYPE_RES,
            EquipPageTapType.Consumable => TextDefine.ID_LABEL_EQUIP_GOODS_TYPE_CONSUMABLE,
            _ => TextDefine.ID_LABEL_XIALV_TAB_ALL,
        });
    }

    /// <summary>Called on every tab when one is clicked: shows whether it is the selected one.</summary>
    /// <param name="tapType">The selected tab.</param>
    public void OnClick(EquipPageTapType tapType)
    {
        m_goChoose.SetActive(tapType == TapType);
        m_textTap.Color = tapType == TapType ? s_chosen : s_other;
    }
}
