namespace BattleCore;

/// <summary>Makes its finder cast a skill.</summary>
public sealed class CollectItemSkillEntity(BattleContext context, uint gid) : CollectItemPlayerEntity(context, gid)
{
    protected override void Apply(ActorEntity player) => player.SkillCaster?.PlaySkill((uint)ItemCfg.FuncParam1);
}
