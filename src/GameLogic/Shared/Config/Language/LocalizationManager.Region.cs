namespace Q9Game;

/// <summary>Settings that depend on the region of the build.</summary>
public sealed partial class LocalizationManager
{
    /// <summary>Settings of the voice service. Key and secret come from the settings of the deployment; without them they are empty.</summary>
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

    /// <summary>Chooses the price text outside China: in dollars, unless the player's shop is that of the build's region.</summary>
    /// <param name="showPrice1">Price in dollars.</param>
    /// <param name="showPrice2">Price in the currency of the build's region.</param>
    public static void GetMoneyShowText(ref string showText, string showPrice1, string showPrice2)
    {
        if (BaseConfigInfo.LocalAreaType != LocalAreaType.CN)
            showText = IsDollarPrice() ? showPrice1 : showPrice2;
    }

    public static bool IsDollarPrice() =>
        DZorLib.GetSdkCountryInfo().Split('|') is not [var region, _] || region != BaseConfigInfo.LocalAreaType.ToString();
}
