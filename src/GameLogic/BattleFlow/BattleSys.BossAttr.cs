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
        if (target is null)
            return "";

        foreach (var cfg in AttrDataConfigMgr.Instance.GetShowAttrCfg())
        {
            var value = GetCurBossAttrDataByAttrID(target, (int)cfg.AttrID);
            if (value is not ("" or "0"))
                lines.Append($"{cfg.AttrName}     {value}\n");
        }

        return lines.ToString();
    }

    /// <summary>Lists the players whom each monster hates, and how much. Some bosses hate players whose pets or helpers damage them.</summary>
    public static string DescribeHatred()
    {
        var lines = new StringBuilder();
        foreach (var monster in Instance.GetMainPlayerEntity()?.Context.actorMgr.GetAllActorsBySide(ActorEntitySide.SideDef) ?? [])
        {
            foreach (var (actor, hatred) in monster.GetCmpt<ActorHatredCmpt>()?.Hated ?? [])
                lines.Append($"{NameOf(monster)} → {NameOf(actor)}     {hatred}\n");
        }

        return lines.Length > 0 ? lines.ToString() : "没有怪物记仇";

        static string NameOf(ActorEntity entity) => ActorManager.Instance.GetActorByEntity(entity)?.GetActorName() ?? $"{entity.ActorID}";
    }

    /// <summary>The value of an attribute of any actor as text; empty for those that testers don't need.</summary>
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
