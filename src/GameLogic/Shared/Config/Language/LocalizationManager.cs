using ResDef;
using ZorGame;

namespace Q9Game;

/// <summary>
/// Knows the language of the game's texts, tables and images, and saves the player's choice of another one, which applies from the next start. It is
/// initialised before any table is read, because the language decides from which folder.
/// </summary>
public sealed partial class LocalizationManager : BaseLogicSys<LocalizationManager>
{
    /// <summary>Ids of the languages in tables and in messages.</summary>
    public enum ResLanguageType
    {
        RES_LANGUAGE_TYPE_CH = 0,
        RES_LANGUAGE_TYPE_TW = 1,
        RES_LANGUAGE_TYPE_EN = 2,
        RES_LANGUAGE_TYPE_KR = 3,
        RES_LANGUAGE_TYPE_JP = 4,
        RES_LANGUAGE_TYPE_INA = 5,
        RES_LANGUAGE_TYPE_TH = 6,
        RES_LANGUAGE_TYPE_RUS = 7,
        RES_LANGUAGE_TYPE_VN = 8,
        RES_LANGUAGE_TYPE_MAX = 100,
    }

    private readonly ResDictionary<string, UIAtlasConvConfig> m_atlasDict = new(cfg => cfg.SpriteName);
    private bool m_isCanChangeLanguage;

    /// <summary>Whether the player may choose a language.</summary>
    public bool ClientIsSupportMulti { get; set; }

    /// <summary>Name of the language's folder of tables.</summary>
    public string CurrentLanguageSign { get; set; } = "";

    /// <summary>Whether tables are read from the language's folder first.</summary>
    public bool NeedTranslate { get; set; }

    /// <summary>Whether images containing text are taken from the image server.</summary>
    public bool ImageNeedTranslate { get; set; }

    /// <summary>The chosen language: after a change, already that of the next start.</summary>
    public ResLanguageType CurrentLanguageType { get; set; } = ResLanguageType.RES_LANGUAGE_TYPE_MAX;

    public override bool OnInit()
    {
        NeedTranslate = LocalizationHelper.NeedTranslate;
        CurrentLanguageSign = LocalizationHelper.CurrentLanguageSign;
        ClientIsSupportMulti = LocalizationHelper.ClientIsSupportMulti;
        CurrentLanguageType = ClientIsSupportMulti
            ? (ResLanguageType)LanguageConfigMgr.Instance.GetLanguageIdBySign(CurrentLanguageSign) : GetLocalAreaBaseLanguage();
        ImageNeedTranslate = ClientIsSupportMulti && CurrentLanguageType != ResLanguageType.RES_LANGUAGE_TYPE_CH;
        if (!ClientIsSupportMulti && BaseConfigInfo.LocalAreaType == LocalAreaType.TW)
        {
            NeedTranslate = ImageNeedTranslate = true;

            // Traditional Chinese.
            CurrentLanguageSign = "gat";
        }

        ServerImageConfigMgr.Instance.Init();
        return true;
    }

    /// <summary>Saves the language for the next start. If that fails, an exception is thrown and nothing changes.</summary>
    public void ChangeLanguageType(ResLanguageType languageType)
    {
        LanguageSetting.Write((int)languageType, LanguageConfigMgr.Instance.GetLanguageSignName((uint)languageType));
        CurrentLanguageType = languageType;
    }

    public static ResLanguageType GetLocalAreaBaseLanguage() => BaseConfigInfo.LocalAreaType switch
    {
        LocalAreaType.TW => ResLanguageType.RES_LANGUAGE_TYPE_TW,
        LocalAreaType.US or LocalAreaType.INDO => ResLanguageType.RES_LANGUAGE_TYPE_EN,
        LocalAreaType.TH => ResLanguageType.RES_LANGUAGE_TYPE_TH,
        LocalAreaType.VN => ResLanguageType.RES_LANGUAGE_TYPE_VN,
        LocalAreaType.KR => ResLanguageType.RES_LANGUAGE_TYPE_KR,
        _ => ResLanguageType.RES_LANGUAGE_TYPE_CH,
    };

    public string GetLanguageDisplayName(uint languageType) => LanguageConfigMgr.Instance.GetLanguageText(languageType);

    /// <summary>The languages that the server offers; empty until it has sent them.</summary>
    public List<uint> GetSupportLanguageList() => ClientIsSupportMulti ? LanguageDataMgr.Instance.GetSupportLanguageList() : [];

    /// <summary>Whether the settings show the button that opens the languages.</summary>
    public bool IsSupportMultiLanguage() => ClientIsSupportMulti && m_isCanChangeLanguage;

    public void UpdateCanChangeLanguage(bool canChange) => m_isCanChangeLanguage = canChange;

    /// <summary>Finds the sprite that replaces one with Chinese text.</summary>
    public bool TryGetTranslateAtlas(string sprite, out string spriteName)
    {
        var isFound = m_atlasDict.TryGetValue(sprite, out var row);
        spriteName = row?.LocaleSprite ?? "";
        return isFound;
    }
}
