using ZorGame;

namespace Q9Game;

/// <summary>Tells whether the game logic runs in the game or in a tool.</summary>
public static class GameRuntime
{
    private static bool m_isSkillEditor;

    /// <summary>Whether the game runs as the skill editor. Can only be switched on with the developer's tools.</summary>
    public static bool IsSkillEditor
    {
        get => m_isSkillEditor;
        set => m_isSkillEditor = value && (ZorPlatform.m_isEditor || GameCoreConfig.DeveloperTools);
    }
}
