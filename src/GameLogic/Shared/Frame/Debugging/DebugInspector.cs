/*
 * Turns debug values into text lines in Update, which OnGui then only draws. The hero's entity and
 * actor each write their values into a behaviour on the same scene object, and are read back from
 * it as one line per component; the red dots follow as the last line. While a battle frame is in
 * work, Update leaves the lines alone, so OnGui repeats the previous set.
 */
using BattleCore;
using Engine;

namespace Q9Game;

/// <summary>Developers' overlay: the hero's values in the simulation and on the screen, and the red dots of the open windows.</summary>
public sealed class DebugInspector : Component
{
    private readonly List<string> m_lines = [];

    protected override void Update()
    {
        // The battle thread may be writing to the hero.
        if (BattleCoreSys.Instance.IsFrameInWork)
            return;

        m_lines.Clear();
        // Without a live hero bound to an entity, only the red dots are listed.
        if (ActorManager.Instance.CtrlActor is { IsDestroyed: false, BindEntity: { } entity } hero)
        {
            Inspect(entity);
            Inspect(hero);
        }

        var dots = SceneObject.GetOrAdd<RedNoteDebugBehaviour>();
        dots.Refresh();
        AddLine("Red dots", dots.listRedNoteData.Where(static window => window.m_state).Select(static window => $"{window.m_redNoteType} {window.m_param}"));
    }

    protected override void OnGui()
    {
        using var window = Gui.Window(new(10, 290), 540);
        foreach (var line in m_lines)
            Gui.Label(line);
    }

    private void Inspect(ActorEntity entity)
    {
        // Built anew each time, because UpdateData drops components missing from it: the Caster
        // line disappears once the entity has no SkillCaster.
        var debugger = new EntityDebuger();
        debugger.m_listCmpt.Add(new("Entity", [new("Id", $"{entity.ActorID}"), new("Position", $"{BattleCoreUtil.TsToVec(entity.Position):F1}")]));
        debugger.m_listCmpt.Add(new("Data", [new("HP", $"{entity.ActorData.HP}"), new("MP", $"{entity.ActorData.MP}")]));
        if (entity.SkillCaster is { } caster)
            debugger.m_listCmpt.Add(new("Caster", [new("Skill", $"{caster.CurrSkillId}")]));

        var view = SceneObject.GetOrAdd<EntityDebugerBehaviour>();
        view.UpdateData(debugger);
        foreach (var cmpt in view.m_cmptInfo)
            AddLine(cmpt.m_name, cmpt.m_info.Select(static key => $"{key.m_name} {key.m_val}"));
    }

    private void Inspect(GameActor actor)
    {
        var view = SceneObject.GetOrAdd<ActorDebugerBehaviour>();
        // Replaces the value stored under the same key, so repeated calls don't lengthen the list.
        view.SetDebugInfo("Actor", "Position", $"{actor.Position:F1}");
        view.SetDebugInfo("Actor", "Kind", $"{actor.GetActorType()}");
        foreach (var cmpt in view.m_cmptInfo)
            AddLine(cmpt.m_name, cmpt.m_info.Select(static key => $"{key.m_name} {key.val}"));
    }

    private void AddLine(string name, IEnumerable<string> values) => m_lines.Add($"{name}: {string.Join(", ", values)}");
}
