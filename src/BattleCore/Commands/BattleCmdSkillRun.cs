namespace BattleCore;

/// <summary>Casts a special move. If another skill is running, the move is queued.</summary>
public sealed class BattleCmdSkillRun : BattleCmdRunTemplate<BattleCmdSkillRun>
{
    protected override void OnRun(ActorEntity? entity)
    {
        if (!ActorEntityHelper.Exists(entity))
            return;

        var skillId = CmdData.Data.Skill!.SkillID;
        entity.SkillCaster?.PlaySkill(skillId, forceCaster: true, checkCd: true, isZhaoShi: true);
        Context.logic?.OnCmdSkill(entity, skillId);
    }
}
