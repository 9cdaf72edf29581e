namespace BattleCore;

/// <summary>An element that runs between the two moments that its data tells.</summary>
public abstract class SkillTemplateHandle<T>(T elemData) : SkillElementHandle where T : SkillElemData
{
    public T ElemData { get; } = elemData;

    public override SkillTriggleParam? GetStartTriggleParam() => ElemData.m_triggleStart;

    public override SkillTriggleParam? GetStopTriggleParam() => ElemData.m_triggleStop;
}

/// <summary>An element that shoots or calls something into the battle.</summary>
public abstract class SkillShootBaseHandle<T>(T elemData) : SkillTemplateHandle<T>(elemData) where T : SkillElemData;
