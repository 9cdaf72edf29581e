/*
 * Sorts item lists in place with comparers built on two helpers. TrueFirst ranks a yes-or-no key,
 * and FirstNonZero takes keys from most to least important and lets the first that differs decide.
 * CompareForBag leaves pairs that are not both equipment to CompareByKind, which ranks equipment
 * by worth and the rest by id.
 */
using ResDef;

namespace Q9Game;

/// <summary>Sorts items for the bag and its windows.</summary>
public sealed partial class PlayerEquipData
{
    /// <summary>
    /// The quality comparer falls back to the id when worth is equal. Its lambda reads s_byId when
    /// called, not while the fields are being set.
    /// </summary>
    private static readonly Comparison<GoodsInfo>
        s_byId = static (a, b) => a.ItemID.CompareTo(b.ItemID),
        s_byQuality = static (a, b) => CompareByWorth(a, b) is not 0 and var order ? order : s_byId!(a, b),
        s_byAll = CompareByKind,
        s_ultimate = CompareForBag;

    public static void SortByID(List<GoodsInfo> list) => list.Sort(s_byId);

    /// <summary>Sorts by tier, quality and level, the best first.</summary>
    public static void SortByQuality(List<GoodsInfo> list) => list.Sort(s_byQuality);

    /// <summary>Sorts equipment by quality, followed by other items by id.</summary>
    public static void SortByAll(List<GoodsInfo> list) => list.Sort(s_byAll);

    /// <summary>Sorts as in the bag: worn equipment first, then by tier and position.</summary>
    public static void UltimateSort(List<GoodsInfo> list) => list.Sort(s_ultimate);

    /// <summary>Sorts the stones first that can be combined.</summary>
    public void SortByCanCombound(List<GoodsInfo> list)
    {
        // Testing each item once up front keeps the answers fixed for the whole sort.
        var can = list.Where(CheckCanCompoundByData).ToHashSet();
        list.Sort((a, b) => FirstNonZero(
            TrueFirst(can.Contains(a), can.Contains(b)),
            (a.ConfigData?.SubType ?? 0).CompareTo(b.ConfigData?.SubType ?? 0),
            (b.ConfigData?.Quality ?? 0).CompareTo(a.ConfigData?.Quality ?? 0),
            s_byId(a, b)));
    }

    private static int CompareByKind(GoodsInfo a, GoodsInfo b)
    {
        var order = TrueFirst(GoodsInfo.IsEquip(a), GoodsInfo.IsEquip(b));
        if (order != 0)
            return order;

        // Both items are of the same kind here, so testing one is enough.
        return GoodsInfo.IsEquip(a) ? s_byQuality(a, b) : s_byId(a, b);
    }

    /// <summary>
    /// Operands are swapped to put higher values first. Tier counts only if both items are
    /// equipment.
    /// </summary>
    private static int CompareByWorth(GoodsInfo a, GoodsInfo b) => FirstNonZero(
        a.ConfigData?.EquipCfg is { } one && b.ConfigData?.EquipCfg is { } other ? other.PinJie.CompareTo(one.PinJie) : 0,
        (b.ConfigData?.Quality ?? 0).CompareTo(a.ConfigData?.Quality ?? 0),
        b.Level.CompareTo(a.Level));

    private static int CompareForBag(GoodsInfo a, GoodsInfo b)
    {
        if (a.ConfigData?.EquipCfg is not { } one || b.ConfigData?.EquipCfg is not { } other)
            return s_byAll(a, b);

        // Weapon type matters only between two weapons; this key decides only when the types are
        // equal, so checking one suffices.
        return FirstNonZero(
            TrueFirst(GoodsInfo.IsWearing(a), GoodsInfo.IsWearing(b)),
            other.PinJie.CompareTo(one.PinJie),
            one.Type.CompareTo(other.Type),
            one.Type == (int)EquipPosDefine.EquipWeapon ? one.WeaponType.CompareTo(other.WeaponType) : 0,
            b.EquipQuality.CompareTo(a.EquipQuality),
            b.EquipPrefix.CompareTo(a.EquipPrefix),
            TrueFirst(a.GetEquipSuitConfig is not null, b.GetEquipSuitConfig is not null));
    }

    /// <summary>
    /// False compares below true, so (true, false) gives a negative result and a comes first.
    /// </summary>
    private static int TrueFirst(bool a, bool b) => b.CompareTo(a);

    /// <summary>
    /// The caller computes every key beforehand, even those after the deciding one. For example,
    /// (0, -1, 1) gives -1.
    /// </summary>
    private static int FirstNonZero(params ReadOnlySpan<int> orders)
    {
        foreach (var order in orders)
        {
            if (order != 0)
                return order;
        }

        return 0;
    }
}
