using Engine;
using ResDef;

namespace Q9Game;

/// <summary>A place for equipment: the piece that is worn there, or a hint of what belongs there.</summary>
public sealed class EquipPageEquipItem : UIEventItem<EquipPageEquipItem>
{
    [Child] private EquipItem m_itemEquip;
    private SceneObject m_goBg;
    private Image m_imgBg;
    [Child] private BobbingMark m_goCanLvUp;

    public void Init(GoodsInfo equipData, EquipPosDefine equipPosDefine)
    {
        var isEmpty = GoodsInfo.IsNull(equipData);
        m_itemEquip.RefreshData(equipData);
        m_goBg.SetActive(isEmpty);
        if (isEmpty) UICommonCfg.SetSprite(m_imgBg, GetDefaultIcon(equipPosDefine));
        else m_itemEquip.ShowType(EquipItemShowType.Equipped);

        // There must be a forge that the sign leads to.
        m_goCanLvUp.ShowBobbing(FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_DUANZAO) && DataCenterSys.Instance.m_curPlayerData?.EquipData.CheckCanLevelUpByData(equipData) == true);
        BindClickEvent(_ =>
        {
            if (GoodsInfo.IsEquip(equipData)) ItemTips.Open(equipData, new(IsLockShown: true, HasButtons: true));
        });
    }

    public static string GetDefaultIcon(EquipPosDefine equipPosDefine) => equipPosDefine switch
    {
        EquipPosDefine.EquipWeapon => "js_icon_zbk_wuqi",
        EquipPosDefine.EquipRing => "js_icon_zbk_jiezhi",
        EquipPosDefine.EquipCloth => "js_icon_zbk_yifu",
        EquipPosDefine.EquipNecklace => "js_icon_zbk_peishi",
        EquipPosDefine.EquipTrousers => "js_icon_zbk_kuzi",
        EquipPosDefine.EquipShoe => "js_icon_zbk_xiezi",
        _ => "juese_gj",
    };
}
