using ResDef;

namespace Q9Game;

/// <summary>An attribute bonus of a piece of equipment, split by its sources.</summary>
public readonly struct EquipAttr
{
    /// <param name="level">Level to compute the bonus for; it may differ from the piece's own.</param>
    public EquipAttr(GoodsInfo info, ResAttrLvImpactData attr, uint level)
    {
        Base = attr.Value * (1 + (info.GetEquipPrefixParamConfig?.LevelParam ?? 0));
        var bonuses = ItemConfigMgr.Instance.GetEquipUpLevelCfg((uint)info.EquipPos, level)?.ImpactData;
        OfLevel = bonuses?.LastOrDefault(bonus => bonus.DataType == attr.DataType)?.Value ?? 0;
        if (info.GetEquipUpStarLvConfig is not { } star)
            return;

        var ofStars = star.ImpactData.Where(bonus => bonus.DataType == attr.DataType).Sum(static bonus => bonus.Value);
        OfStars = ofStars + (Base * star.AttrAddRate);
    }

    /// <summary>The piece's own value, including its prefix.</summary>
    public float Base { get; }

    public float OfLevel { get; }

    public float OfStars { get; }

    public float Sum => Base + OfLevel + OfStars;
}
