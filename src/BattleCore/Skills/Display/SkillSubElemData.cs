using DEditorUIRuntime;

namespace BattleCore;

/// <summary>Base of the changes that a sub-skill makes to its main skill.</summary>
public abstract class SkillSubElemData : SkillBaseElemData
{
    public override void Clone(DDataPropertyBase src) => throw new NotSupportedException($"{GetType().Name} is never copied");
}
