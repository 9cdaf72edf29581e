namespace Q9Game;

/// <summary>What differs by the region that the build is sold in.</summary>
public sealed partial class LocalizationManager
{
    /// <summary>Keys and secrets are settings of the deployment, empty without one.</summary>
    public static VoxInitCfg GetVoxInitCfg()
    {
        var (region, zone, language) = BaseConfigInfo.LocalAreaType switch
        {
            LocalAreaType.TW => ("TW", ServerZone.HongKong, SpeechLanguage.SPEECHLANG_TRADITIONAL),
            LocalAreaType.US => ("US", ServerZone.Singapore, SpeechLanguage.SPEECHLANG_ENGLISH),
            _ => ("CN", ServerZone.China, SpeechLanguage.SPEECHLANG_MANDARIN),
        };
        return new VoxInitCfg
        {
            voxKey = DZorLib.GetSdkCfg("VoxKey" + region),
            voxSecret = DZorLib.GetSdkCfg("VoxSecret" + region),
            serverZone = zone,
            speechLanguage = language,
        };
    }

    /// <summary>Outside China a price shows in dollars unless the player's shop is that of the build's region.</summary>
    public static void GetMoneyShowText(ref string showText, string showPrice1, string showPrice2)
    {
        if (BaseConfigInfo.LocalAreaType != LocalAreaType.CN) showText = IsDollarPrice() ? showPrice1 : showPrice2;
    }

    public static bool IsDollarPrice() =>
        DZorLib.GetSdkCountryInfo().Split('|') is not [var region, _] || region != BaseConfigInfo.LocalAreaType.ToString();
}
