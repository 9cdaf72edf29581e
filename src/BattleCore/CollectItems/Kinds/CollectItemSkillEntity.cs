namespace BattleCore;

/// <summary>The player who collects it casts a skill.</summary>
public sealed class CollectItemSkillEntity(BattleContext context, uint gid) : CollectItemPlayerEntity(context, gid)
{
    protected override void Apply(ActorEntity player) => player.SkillCaster?.PlaySkill((uint)ItemCfg.FuncParam1, forceCaster: !player.SkillCaster.IsBusySkill());
}
