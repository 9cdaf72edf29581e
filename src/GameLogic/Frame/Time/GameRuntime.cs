using ZorGame;

namespace Q9Game;

public static class GameRuntime
{
    private static bool m_isSkillEditor;

    /// <summary>The game shows skills to who makes them. It stays off for everybody else.</summary>
    public static bool IsSkillEditor
    {
        get => m_isSkillEditor;
        set => m_isSkillEditor = value && (ZorPlatform.m_isEditor || GameCoreConfig.DeveloperTools);
    }
}
