namespace BattleCore;

/// <summary>A book that teaches a skill.</summary>
public sealed class CollectItemLearnSkillEntity(BattleContext context, uint gid) : CollectItemPlayerEntity(context, gid)
{
    protected override void Apply(ActorEntity player) => ((PlayerEntity)player).LearnSkill((uint)ItemCfg.FuncParam1);
}
