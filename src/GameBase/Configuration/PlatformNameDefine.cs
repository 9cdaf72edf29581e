namespace Q9Game;

/// <summary>Names of the channels, and their groups.</summary>
public static class PlatformNameDefine
{
    public const string PLATFORM_NAME_GUANWANG = "guanwang", PLATFORM_NAME_GUANWANG_SMALL = "guanwang_small";
    public const string PLATFORM_NAME_IOS = "ios";
    public const string PLATFORM_NAME_GAT = "gat";
    public const string PLATFORM_NAME_4_AREA_GDT = "Q9_app_and_gdt", PLATFORM_NAME_4_AREA_GDT_SMALL = "Q9_app_and_gdt_small";
    public const string PLATFORM_NAME_4_AREA_TT = "Q9_app_and_tt", PLATFORM_NAME_4_AREA_TT_SMALL = "Q9_app_and_tt_small";
    public const string PLATFORM_NAME_4_AREA_BD = "Q9_app_and_bd", PLATFORM_NAME_4_AREA_BD_SMALL = "Q9_app_and_bd_small";

    /// <summary>Whether it is a channel of the game's own website.</summary>
    public static bool IsPlatformArea1(string name) => name is PLATFORM_NAME_GUANWANG or PLATFORM_NAME_GUANWANG_SMALL;

    /// <summary>Whether it is the channel of iOS devices.</summary>
    public static bool IsPlatformArea2(string name) => name == PLATFORM_NAME_IOS;

    /// <summary>Whether it is a channel for players who came through advertisements.</summary>
    public static bool IsPlatformArea4(string name) => name is PLATFORM_NAME_4_AREA_GDT or PLATFORM_NAME_4_AREA_GDT_SMALL
        or PLATFORM_NAME_4_AREA_TT or PLATFORM_NAME_4_AREA_TT_SMALL or PLATFORM_NAME_4_AREA_BD or PLATFORM_NAME_4_AREA_BD_SMALL;

    /// <summary>Whether it is the channel for Hong Kong, Macau and Taiwan.</summary>
    public static bool IsPlatformArea_Gat_31(string name) => name == PLATFORM_NAME_GAT;
}
