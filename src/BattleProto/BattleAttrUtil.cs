/*
 * Copies each public field of CSActorBattleAttrData to or from the attribute whose enum name
 * matches, using one table of pairs for both directions.
 */
using System.Reflection;
using BattleCore;
using net;

namespace Q9Game;

/// <summary>Converts attributes between the server's records and the simulation. Those without a field in the record keep their value.</summary>
public static class BattleAttrUtil
{
    /// <summary>
    /// Built by reflection on first use. A field whose name matches no ActorAttrDataType makes
    /// Enum.Parse throw, and then neither method can run.
    /// </summary>
    private static readonly (FieldInfo Field, ActorAttrDataType Type)[] s_fields = Array.ConvertAll(
        typeof(CSActorBattleAttrData).GetFields(), static field => (field, Enum.Parse<ActorAttrDataType>(field.Name, ignoreCase: true)));

    public static void CSAttrToBattleAttr(CSActorBattleAttrData csAttrData, ActorAttrData attrData)
    {
        // An int field is a whole number; otherwise the field must be a long, which is taken as
        // the raw fixed-point value.
        foreach (var (field, type) in s_fields)
            attrData.SetAttr(type, field.GetValue(csAttrData) is int number ? number : new FP((long)field.GetValue(csAttrData)!));
    }

    public static void BattleAttrToCSAttr(ActorAttrData attrData, CSActorBattleAttrData csAttrData)
    {
        foreach (var (field, type) in s_fields)
        {
            var value = attrData.Values[(int)type];
            if (field.FieldType == typeof(int))
                field.SetValue(csAttrData, value.AsInt());
            else
                field.SetValue(csAttrData, value.RawValue);
        }
    }
}
