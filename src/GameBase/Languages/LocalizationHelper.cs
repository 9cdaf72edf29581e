namespace ZorGame;

/// <summary>The language that the launcher has found, for the game logic that starts after it.</summary>
public static class LocalizationHelper
{
    /// <summary>Tables are read from the language's folder first.</summary>
    public static bool NeedTranslate;

    /// <summary>The player may choose a language.</summary>
    public static bool ClientIsSupportMulti;

    public static string CurrentLanguageSign = "";
}
