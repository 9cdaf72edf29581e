namespace Q9Game;

public static class GameRuntime
{
    private static bool m_isSkillEditor;

    /// <summary>The game serves the editor of skills, which only runs in the desktop editor.</summary>
    public static bool IsSkillEditor
    {
        get => m_isSkillEditor;
        set => m_isSkillEditor = value && ZorPlatform.m_isEditor;
    }
}
