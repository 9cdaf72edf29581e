namespace BattleCore;

/// <summary>Destroys the flying bullets that can hit the caster's side, once when the element starts.</summary>
public sealed class SkillClearHandle(SkillElemClear elemData) : SkillTemplateHandle<SkillElemClear>(elemData)
{
    public override void OnStart(SkillPlayData playData, SkillTriggleEvent eventType) => SkillClearComm.Trigger(CasterActor, ElemData);
}

/// <summary>Destroys the flying bullets that can hit the caster's side.</summary>
internal static class SkillClearComm
{
    public static void Trigger(ActorEntity caster, SkillElemClear elemData)
    {
        if (elemData.m_clearType == SkillElemClearType.ClearBullet)
            caster.Context.bulletMgr.ClearFlyBulletBySide(caster.ActorEntitySide);
    }
}
