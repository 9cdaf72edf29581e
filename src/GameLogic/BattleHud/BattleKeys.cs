using Engine;

namespace Q9Game;

/// <summary>What the keys of a desktop do in a battle, besides steering. A window hears them while nothing lies over it.</summary>
public static class BattleKeys
{
    /// <summary>The cards of a choice, from the left.</summary>
    public static readonly Key[] Cards = [Key.D1, Key.D2, Key.D3];

    /// <summary>The first is what the buttons show.</summary>
    public static readonly Key[][] Moves = [[Key.Q, Key.Space, Key.J, Key.D1], [Key.E, Key.K, Key.D2]];

    /// <summary>The usual answer.</summary>
    public static readonly Key[] Agree = [Key.Enter, Key.Space];

    public static bool AreThere => ZorPlatform.m_isPcOrEditor;

    public static bool WentDown(UIWindow? window, params ReadOnlySpan<Key> keys)
    {
        if (!AreThere || TextInput.IsActive) return false;
        foreach (var key in keys)
        {
            if (Input.KeyWentDown(key)) return Hears(window, key);
        }

        return false;
    }

    /// <summary>Beside the quick choice the battle goes on: it leaves the battle all keys but those of its cards.</summary>
    private static bool Hears(UIWindow? window, Key key)
    {
        var top = UISys.Mgr.GetSeenTopWindow();
        return top == window || (top is QuickNewLevelUpRandomSkillUI && window is BattleMainUI && !Cards.Contains(key));
    }
}
