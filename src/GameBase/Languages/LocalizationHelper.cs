namespace ZorGame;

/// <summary>The language that the launcher has determined, for the game logic.</summary>
public static class LocalizationHelper
{
    /// <summary>Whether tables are read from the language's folder first.</summary>
    public static bool NeedTranslate;

    /// <summary>Whether the player can choose a language.</summary>
    public static bool ClientIsSupportMulti;

    public static string CurrentLanguageSign = "";
}
