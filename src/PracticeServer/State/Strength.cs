using System.Reflection;
using net;
using ResDef;

namespace PracticeServer;

/// <summary>Computes a hero's attributes and his fight value from what all features add.</summary>
public static class Strength
{
    /// <summary>Fight value of a new hero, and what each level adds to it.</summary>
    private const uint c_first = 100, c_perLevel = 20;

    public static void FillAttributes(this Role role, CSActorAttrData attributes)
    {
        NewHero.Fill(attributes, role.Base.Level);
        foreach (var impacts in role.Attributes().GroupBy(static impact => (ActorAttrDataType)impact.DataType))
        {
            if (FieldOf(impacts.Key) is not { } field)
                continue;

            var value = Convert.ToSingle(field.GetValue(attributes)) + impacts.Where(IsAbsolute).Sum(static impact => impact.Value);
            value *= 1 + impacts.Where(static impact => !IsAbsolute(impact)).Sum(static impact => impact.Value);
            field.SetValue(attributes, Convert.ChangeType(value, field.FieldType));
        }
    }

    /// <summary>Fills the attributes that the client displays.</summary>
    public static void FillAttributes(this Role role, CSActorAttrKvData shown)
    {
        var attributes = new CSActorAttrData();
        role.FillAttributes(attributes);
        foreach (var id in Tables<AttrDataConfig>.Rows.Where(static row => row.IsShow == 1).Select(static row => (ActorAttrDataType)row.AttrID))
        {
            var value = FieldOf(id)?.GetValue(attributes);
            if (value is int number)
                shown.AttrItem.Add(new() { AttrID = (ushort)id, Value = number });
            else if (value is float share)
                shown.AttrFloatItem.Add(new() { AttrID = (ushort)id, Value = share });
        }
    }

    /// <summary>Recomputes and sends the hero's attributes. To be called when a feature's bonuses have changed.</summary>
    public static void PushStrength(this Player player)
    {
        var role = player.Role;
        role.UpdateFightValue();
        player.Push<CSNotifyRoleDataDirty>(push =>
        {
            push.RoleData.HaveBaseData = 1;
            push.RoleData.BaseData = role.Base;
            push.RoleData.HaveAttrData = 1;
            role.FillAttributes(push.RoleData.AttrData);
        });
        player.Push<CSNotifyKvAttrData>(push => role.FillAttributes(push.KvAttrData));
        player.AnnounceStrength();
    }

    /// <summary>Calls <see cref="Feature.OnStrength"/> of all features.</summary>
    public static void AnnounceStrength(this Player player) => RequestDispatcher.Features.TryForEach(feature => feature.OnStrength(player));

    /// <summary>Recomputes the hero's fight value.</summary>
    public static void UpdateFightValue(this Role role) => role.Base.FightVal = c_first + (c_perLevel * (role.Base.Level - 1u)) + FightValue(role.Attributes());

    /// <summary>Sums up what attribute bonuses add to the fight value. A bonus of 100 % counts as 1000 points.</summary>
    public static uint FightValue(IEnumerable<ResAttrImpactData> impacts) => (uint)Math.Max(0, impacts.Sum(static impact =>
        impact.Value * (IsAbsolute(impact) ? Tables<AttrDataConfig>.Rows.Find(row => row.AttrID == impact.DataType)?.FightValWeight ?? 1 : 1000)));

    public static ResAttrImpactData Times(this ResAttrImpactData impact, float factor) =>
        new() { DataType = impact.DataType, AddType = impact.AddType, Value = impact.Value * factor };

    private static FieldInfo? FieldOf(ActorAttrDataType type) =>
        typeof(CSActorAttrData).GetField($"{type}", BindingFlags.Public | BindingFlags.Instance | BindingFlags.IgnoreCase);

    private static bool IsAbsolute(ResAttrImpactData impact) => impact.AddType <= (int)ActorAttrAddType.ABSOLUTE_VAL;

    private static List<ResAttrImpactData> Attributes(this Role role)
    {
        var all = RequestDispatcher.Features.Gather(feature => feature.Attributes(role));
        all.AddRange(Bots.Mastery(role));
        all.RemoveAll(static impact => impact.DataType == 0);
        return all;
    }
}
