using Engine;

namespace Q9Game;

/// <summary>Puts the skill editor's buttons on the screen.</summary>
public sealed class SkillPreviewBehaviour : Component
{
    public SkillEditorPreview m_preview { get; } = new();

    protected override void OnGui() => m_preview.OnGUI();
}
