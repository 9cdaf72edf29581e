namespace BattleCore;

/// <summary>Base of elements that run between the two times or events in their data.</summary>
public abstract class SkillTemplateHandle<T>(T elemData) : SkillElementHandle where T : SkillElemData
{
    public T ElemData { get; } = elemData;

    public override SkillTriggleParam? GetStartTriggleParam() => ElemData.m_triggleStart;

    public override SkillTriggleParam? GetStopTriggleParam() => ElemData.m_triggleStop;
}

/// <summary>Base of elements that fire or summon something.</summary>
public abstract class SkillShootBaseHandle<T>(T elemData) : SkillTemplateHandle<T>(elemData) where T : SkillElemData;
