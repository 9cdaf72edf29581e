namespace BattleCore;

/// <summary>The player who collects it casts a skill.</summary>
public sealed class CollectItemSkillEntity(BattleContext context, uint gid) : CollectItemPlayerEntity(context, gid)
{
    protected override void Apply(ActorEntity player)
    {
        // After the current move, unless another one is queued already.
        if (player.SkillCaster is { } caster)
            caster.PlaySkill((uint)ItemCfg.FuncParam1, forceCaster: !caster.IsBusySkill());
    }
}
