using net;
using ResDef;

namespace PracticeServer;

/// <summary>A feature whose mount, wings or the like can be upgraded with souls.</summary>
public interface ISoulOwner
{
    ResSoulType SoulType { get; }

    /// <summary>The level, and the limit of the awakening, that cap the number of souls.</summary>
    (uint Level, uint AwakeLimit) SoulLimits(Role role);

    /// <summary>The attributes from level and stage, to which souls can add a percentage.</summary>
    IEnumerable<ResAttrImpactData> LevelAttributes(Role role);

    /// <summary>Called when souls have changed the owner's fight value.</summary>
    void OnSoulsUpgraded(Player player);
}

/// <summary>Souls of mounts and wings (Companions/Soul). Souls take items up to a limit, and add their attributes for each.</summary>
public sealed class SoulRules : Feature
{
    public SoulRules()
    {
        On<CSSoulUseItemReq, CSSoulUseItemRes>(static (player, req, _) =>
        {
            var soul = Tables<SoulBaseConfig>.Get(row => row.SoulID == req.SoulID);
            Refusal.Unless(req.ItemCnt > 0 && req.ItemCnt <= RemainingCapacity(player.Role, soul), RefusalReason.TooMany);
            UseItems(player, soul.SoulType, [(soul, req.ItemCnt)]);
        });
        On<CSSoulUseAllReq, CSSoulUseAllRes>(static (player, req, _) =>
        {
            var hungry = Tables<SoulBaseConfig>.Rows.FindAll(row => row.SoulType == req.SoulType && RemainingCapacity(player.Role, row) > 0);
            Refusal.Unless(hungry.Count > 0, RefusalReason.TooMany);
            var uses = hungry
                .Select(soul => (soul, Count: (int)Math.Min(RemainingCapacity(player.Role, soul), player.GetOrAddStack((uint)soul.ItemID).Count)))
                .Where(static use => use.Count > 0)
                .ToList();
            Refusal.Unless(uses.Count > 0, RefusalReason.NotEnough);
            UseItems(player, req.SoulType, uses);
        });
    }

    /// <summary>The attributes from an owner's souls. They are added to the hero here; the owner only counts them in its fight value.</summary>
    public static IEnumerable<ResAttrImpactData> AttributesOf(Role role, ResSoulType type)
    {
        var owner = RequestDispatcher.Features.OfType<ISoulOwner>().FirstOrDefault(owner => owner.SoulType == type);
        ResAttrImpactData[] own = [.. owner?.LevelAttributes(role) ?? []];
        return Tables<SoulBaseConfig>.Rows.Where(row => row.SoulType == (byte)type)
            .SelectMany(soul => soul.SoulAttrList.Times(role.Get<FedSouls>().Counts.GetValueOrDefault(soul.SoulID)))
            .Select(attr => ResolvePercentage(own, attr));
    }

    public override IEnumerable<ResAttrImpactData> Attributes(Role role) => Enum.GetValues<ResSoulType>().SelectMany(type => AttributesOf(role, type));

    public override void OnRoleLogin(Player player) => Push(player);

    /// <summary>
    /// Turns a percentage of the mount's or wings' own attribute into an absolute value. If they lack the attribute, it stays a percentage of the hero's.
    /// </summary>
    private static ResAttrImpactData ResolvePercentage(ResAttrImpactData[] own, ResAttrImpactData attr)
    {
        var same = Array.FindAll(own, other => other.DataType == attr.DataType);
        if (attr.AddType != (byte)ActorAttrAddType.SUM_PERCENT_VAL || same.Length == 0)
            return attr;

        var whole = same.Sum(static other => other.Value);
        return new() { DataType = attr.DataType, AddType = (byte)ActorAttrAddType.ABSOLUTE_VAL, Value = attr.Value * whole };
    }

    private static ISoulOwner Owner(int type) =>
        RequestDispatcher.Features.OfType<ISoulOwner>().FirstOrDefault(owner => (int)owner.SoulType == type) ?? throw new Refusal(RefusalReason.NoSuchThing);

    private static long RemainingCapacity(Role role, SoulBaseConfig soul)
    {
        var (level, awakeLimit) = Owner(soul.SoulType).SoulLimits(role);
        var limit = Tables<SoulItemCntConfig>.Rows.Find(row => row.SoulID == soul.SoulID && row.LevelMin <= level && level <= row.LevelMax)?.ItemLimitCnt ?? 0;
        return (soul.IsAwakeSoul > 0 ? (long)awakeLimit : limit) - role.Get<FedSouls>().Counts.GetValueOrDefault(soul.SoulID);
    }

    private static void UseItems(Player player, int type, List<(SoulBaseConfig, int)> uses)
    {
        var counts = player.Role.Get<FedSouls>().Counts;
        foreach (var (soul, count) in uses)
        {
            player.Pay((uint)soul.ItemID, (uint)count);
            counts[soul.SoulID] = counts.GetValueOrDefault(soul.SoulID) + count;
        }

        Push(player);
        Owner(type).OnSoulsUpgraded(player);
    }

    private static void Push(Player player) => player.Push<CSNotifySoulData>(push =>
    {
        push.IsTotal = 1;
        foreach (var (id, count) in player.Role.Get<FedSouls>().Counts)
        {
            push.SoulList.Add(new()
            {
                SoulID = id,
                SoulType = Tables<SoulBaseConfig>.Get(row => row.SoulID == id).SoulType,
                Level = (uint)count + 1,
                UsedItemCnt = count,
            });
        }
    });

    private sealed class FedSouls
    {
        /// <summary>Number of items used, by soul.</summary>
        public Dictionary<int, int> Counts = [];
    }
}
