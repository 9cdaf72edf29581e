using System.Reflection;
using BattleCore;
using net;
using ActorAttrDataType = ResDef.ActorAttrDataType;

namespace Q9Game;

/// <summary>A player's attributes as the server computes them, one field for each.</summary>
public sealed class GameActorAttrData : CSActorAttrData
{
    private const BindingFlags c_anyCase = BindingFlags.Public | BindingFlags.Instance | BindingFlags.IgnoreCase;

    private static readonly Dictionary<ActorAttrDataType, FieldInfo> s_fields = Enum.GetValues<ActorAttrDataType>()
        .Where(static type => type != ActorAttrDataType.None)
        .ToDictionary(static type => type, static type => typeof(CSActorAttrData).GetField($"{type}", c_anyCase)!);

    public void Set(CSActorAttrData src)
    {
        foreach (var field in s_fields.Values)
            field.SetValue(this, field.GetValue(src));
    }

    /// <summary>Unknown attributes change nothing.</summary>
    public void SetAttr(ActorAttrDataType type, float val)
    {
        if (s_fields.GetValueOrDefault(type) is not { } field)
            return;

        // The maximum inner force is a whole number, although its field isn't.
        var value = type == ActorAttrDataType.MaxMp ? MathF.Truncate(val) : val;
        if (field.FieldType == typeof(int))
            field.SetValue(this, (int)value);
        else
            field.SetValue(this, value);
    }

    /// <summary>Sets whole numbers without a conversion to float, which would lose digits of large ones.</summary>
    public void SetAttr(ActorAttrDataType type, int val)
    {
        if (s_fields.GetValueOrDefault(type) is { } field && field.FieldType == typeof(int))
            field.SetValue(this, val);
        else
            SetAttr(type, (float)val);
    }

    public float GetAttr(ActorAttrDataType type) => s_fields.GetValueOrDefault(type) is { } field ? Convert.ToSingle(field.GetValue(this)) : 0;

    /// <summary>Copies the attributes into the battle's record. The cultivation rate is left out, as battles don't use it.</summary>
    public void GameAttrToBattleAttr(ref ActorAttrData attrData)
    {
        foreach (var (type, field) in s_fields)
        {
            if (type == ActorAttrDataType.XiuLianXiuWeiRatio)
                continue;

            attrData.SetAttr((BattleCore.ActorAttrDataType)type, field.GetValue(this) is int number ? number : FP.FromFloat((float)field.GetValue(this)!));
        }
    }
}
