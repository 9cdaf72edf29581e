namespace BattleCore;

/// <summary>What a player's equipment means in a battle.</summary>
public sealed class ItemConfigMgr : FSingleton<ItemConfigMgr>
{
    private readonly ResDictionary<uint, EquipConfig> m_equips = new(cfg => cfg.ItemID);
    private readonly ResDictionary<uint, WeaponSkillConfig> m_weapons = new(cfg => cfg.ModelID);
    private readonly ResDictionary2<uint, uint, FashionUpQualityConfig> m_fashions = new(cfg => cfg.FashionID, cfg => cfg.FashionStar);

    public EquipConfig? GetEquipCfg(uint itemId) => m_equips.Data.GetValueOrDefault(itemId);

    public WeaponSkillConfig? GetWeaponConfig(uint equipModelId) => m_weapons.Data.GetValueOrDefault(equipModelId);

    public FashionUpQualityConfig? GetFashionUpQualityConfig(uint fashionId, uint star) =>
        m_fashions.TryGetValue(fashionId, star, out FashionUpQualityConfig? cfg) ? cfg : null;
}
