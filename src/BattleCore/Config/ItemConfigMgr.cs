/*
 * Looks up goods, equipment, weapon skills and fashion qualities by id. Every lookup gives null
 * for an unknown key, and fashion needs the exact pair of id and star.
 */
namespace BattleCore;

/// <summary>Tables of items and equipment, as far as battles need them.</summary>
public sealed class ItemConfigMgr : FSingleton<ItemConfigMgr>
{
    /// <summary>
    /// The key is cast to int because callers, such as the opening of booty packs, have their item
    /// ids as int.
    /// </summary>
    private readonly ResDictionary<int, GoodsConfig> m_dictGoodsConfig = new(cfg => (int)cfg.ItemID);
    private readonly ResDictionary<uint, EquipConfig> m_dictEquipCfg = new(cfg => cfg.ItemID);
    /// <summary>
    /// Keyed by model and not by item, so an equipment's ItemID can't be used to find its weapon
    /// skill.
    /// </summary>
    private readonly ResDictionary<uint, WeaponSkillConfig> m_dictWeaponCfg = new(cfg => cfg.ModelID);
    private readonly ResDictionary2<uint, uint, FashionUpQualityConfig> m_dictFashionUpQualityCfg = new(cfg => cfg.FashionID, cfg => cfg.FashionStar);

    public GoodsConfig? GetGoodsConfig(int itemID) => m_dictGoodsConfig.Data.GetValueOrDefault(itemID);

    public EquipConfig? GetEquipCfg(uint equipID) => m_dictEquipCfg.Data.GetValueOrDefault(equipID);

    /// <param name="modelId">The EquipModelID of the weapon.</param>
    public WeaponSkillConfig? GetWeaponConfig(uint modelId) => m_dictWeaponCfg.Data.GetValueOrDefault(modelId);

    public FashionUpQualityConfig? GetFashionUpQualityConfig(uint fashionId, uint fashionStar) =>
        m_dictFashionUpQualityCfg.TryGetValue(fashionId, fashionStar, out var cfg) ? cfg : null;
}
