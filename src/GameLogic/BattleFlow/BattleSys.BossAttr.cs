using System.Text;
using BattleCore;

namespace Q9Game;

/// <summary>Lists attributes of actors for testers.</summary>
public sealed partial class BattleSys
{
    /// <summary>One line for each attribute of the actor that isn't 0.</summary>
    public static string DescribeAttrs(ActorEntity? target)
    {
        var lines = new StringBuilder();
        if (target is null) return "";
        foreach (var cfg in AttrDataConfigMgr.Instance.GetShowAttrCfg())
        {
            var value = GetCurBossAttrDataByAttrID(target, (int)cfg.AttrID);
            if (value is not ("" or "0")) lines.Append($"{cfg.AttrName}     {value}\n");
        }

        return lines.ToString();
    }

    private static string GetCurBossAttrDataByAttrID(ActorEntity entity, int type)
    {
        var values = entity.ActorData.AttrData.Values;
        return (ActorAttrDataType)type switch
        {
            ActorAttrDataType.MaxHp or ActorAttrDataType.InitSkillCount or ActorAttrDataType.HpCount => $"{values[type].AsInt()}",
            ActorAttrDataType.FeiBiaoDamage or ActorAttrDataType.DamageReduce => "",
            ActorAttrDataType.DamageReduceRatio or ActorAttrDataType.BlockReduceRatio => "",
            > ActorAttrDataType.None and <= ActorAttrDataType.MaxMp => $"{values[type]}",
            _ => "",
        };
    }
}
