using Engine;

namespace Q9Game;

/// <summary>Keyboard shortcuts in battles. Only the top window receives them.</summary>
public static class BattleKeys
{
    /// <summary>Keys of the cards in a choice, from left to right.</summary>
    public static readonly Key[] Cards = [Key.D1, Key.D2, Key.D3];

    /// <summary>Keys of each button for a move; the first one is shown on the button.</summary>
    public static readonly Key[][] Moves = [[Key.Q, Key.Space, Key.J, Key.D1], [Key.E, Key.K, Key.D2]];

    /// <summary>Keys that transform the hero, call a retainer and build a machine. The buttons show them.</summary>
    public const Key Form = Key.R, Retainer = Key.F, Machine = Key.C;

    /// <summary>Keys that confirm or go on.</summary>
    public static readonly Key[] Confirm = [Key.Enter, Key.Space];

    public static bool HasKeyboard => ZorPlatform.m_isPcOrEditor;

    /// <summary>Whether one of the keys was pressed in this frame and the window or button receives it. Hidden buttons receive none.</summary>
    public static bool WasPressed(UIWindowBase control, params ReadOnlySpan<Key> keys)
    {
        if (!HasKeyboard || TextInput.IsActive || !control.gameObject.ActiveInHierarchy)
            return false;

        foreach (var key in keys)
        {
            if (Input.KeyWentDown(key))
                return ReceivesKey(control, key) && (control is UIWindowWidget || control.gameObject.WasRead);
        }

        return false;
    }

    /// <summary>Whether a window receives the key. Only the top one does. Below the quick skill choice, the battle HUD gets all but the cards' keys.</summary>
    private static bool ReceivesKey(UIWindowBase control, Key key)
    {
        var window = control is UIWindowWidget button ? button.OwnerWindow : control;
        var top = UISys.Mgr.GetSeenTopWindow();
        return top == window || (top is QuickNewLevelUpRandomSkillUI && window is BattleMainUI && !Cards.Contains(key));
    }
}
