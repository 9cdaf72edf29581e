/*
 * Checks which language the game starts in and when a new choice takes effect. LocalizationUtils
 * is initialized first and LocalizationManager after it, and both must agree on the sign. The
 * sources are a stored choice, the device's language and the build's default from Desktop, while
 * builds without support for several languages go by their region. The tests change global state
 * in App and the platform registrations, so the constructor prepares these and Dispose puts the
 * folder, the language and the library registration back.
 */
using Engine;
using Q9Game;
using ResDef;
using ZorGame;
using static Q9Game.LocalizationManager;

namespace GameLogic.Tests.Config;

public sealed class LocalizationTests : TableTest
{
    private readonly string m_saveFolder = App.SaveFolder;
    private readonly string m_language = App.Language;

    public LocalizationTests()
    {
        App.SaveFolder = Directory.CreateTempSubdirectory("saves").FullName;
        DPlatform.RegistImp(new Desktop());
        DZorLib.RegistImp(new Desktop());
        // The ID is what the manager reports as its language type, so "en" is expected as 2 and
        // "cn" as 0.
        Store.Add(new LanguageConfig { LanguageID = 0, SignName = "cn" }, new LanguageConfig { LanguageID = 2, SignName = "en", IsSupport = 1 });
    }

    public override void Dispose()
    {
        // App.SaveFolder still names the temporary folder here; restoring it first would delete
        // the wrong one.
        Directory.Delete(App.SaveFolder, recursive: true);
        (App.SaveFolder, App.Language) = (m_saveFolder, m_language);
        DZorLib.RegistImp(null!);
        base.Dispose();
    }

    /// <summary>
    /// A usable stored choice wins over the device: "zh" with a stored "en" starts in English. A
    /// choice that is empty, unknown, of the wrong type or not readable as JSON is ignored, and the
    /// device decides again. A device language without texts, such as "fr", leads to the build's
    /// default, "en".
    /// </summary>
    [Theory]
    [InlineData("zh-CN", null, "cn")]
    [InlineData("zh-Hant-TW", null, "cn")] // There are no traditional texts yet.
    [InlineData("en-GB", null, "en")]
    [InlineData("th", null, "en")] // There are no Thai texts yet.
    [InlineData("fr", null, "en")]
    [InlineData("", null, "en")]
    [InlineData("en", """{"LanguageType":0,"LanguageSign":"cn"}""", "cn")]
    [InlineData("zh", """{"LanguageType":2,"LanguageSign":"en"}""", "en")]
    [InlineData("zh", """{"LanguageType":2,"LanguageSign":""}""", "cn")]
    [InlineData("zh", """{"LanguageType":2,"LanguageSign":"../ResBin_en"}""", "cn")]
    [InlineData("zh", """{"LanguageSign":7}""", "cn")]
    [InlineData("zh", """[]""", "cn")]
    [InlineData("zh", "{", "cn")]
    public void The_language_is_the_players_choice_or_that_of_the_device_or_the_builds_default(string device, string? stored, string sign)
    {
        App.Language = device;
        var choice = Path.Combine(App.SaveFolder, "LanguageSetting", "LanguageInfo.bytes");
        // Null means that the player has not chosen yet, so there is no file at all.
        if (stored is not null)
            SafeFile.Write(choice, System.Text.Encoding.UTF8.GetBytes(stored));

        LocalizationUtils.Instance.Init();

        // The texts are written in "cn", so any other language needs translation.
        var isTranslated = sign != "cn";
        Assert.Equal((sign, isTranslated), (LocalizationUtils.Instance.CurrentLanguageSign, LocalizationUtils.Instance.NeedTranslate));
        var manager = LocalizationManager.Instance;
        Assert.True(manager.OnInit());
        Assert.Equal((sign, isTranslated, isTranslated ? 2 : 0), (manager.CurrentLanguageSign, manager.NeedTranslate, (int)manager.CurrentLanguageType));
    }

    [Fact]
    public void A_new_language_applies_after_a_restart()
    {
        App.Language = "zh";
        LocalizationUtils.Instance.Init();
        LocalizationManager.Instance.OnInit();

        LocalizationManager.Instance.ChangeLanguageType(ResLanguageType.RES_LANGUAGE_TYPE_EN);
        // The choice is stored, but the running game keeps its language, so that texts of two
        // languages do not mix.
        Assert.Equal("cn", LocalizationManager.Instance.CurrentLanguageSign);

        // Drops the managers' state as a restart would; the new ones can know the choice just from
        // the file.
        EngineLoop.Reset();
        LocalizationUtils.Instance.Init();
        LocalizationManager.Instance.OnInit();
        Assert.Equal("en", LocalizationManager.Instance.CurrentLanguageSign);
    }

    [Theory]
    [InlineData(LocalAreaType.CN, ResLanguageType.RES_LANGUAGE_TYPE_CH, false, "Y")]
    [InlineData(LocalAreaType.TW, ResLanguageType.RES_LANGUAGE_TYPE_TW, true, "$")]
    [InlineData(LocalAreaType.INDO, ResLanguageType.RES_LANGUAGE_TYPE_EN, false, "$")]
    public void Without_a_choice_the_builds_region_decides(LocalAreaType region, ResLanguageType type, bool needTranslate, string price)
    {
        // These flags are static and may be left over from another test. With the first one off,
        // the region is used instead of a stored choice or the device.
        LocalizationHelper.ClientIsSupportMulti = LocalizationHelper.NeedTranslate = false;
        BaseConfigInfo.LocalAreaType = region;
        LocalizationManager.Instance.OnInit();
        Assert.Equal((type, needTranslate), (LocalizationManager.Instance.CurrentLanguageType, LocalizationManager.Instance.NeedTranslate));

        var text = "Y";
        // The text is replaced in place. It stays "Y" for the CN region and becomes the second
        // argument, "$", for TW and INDO; the third is not used in these cases.
        GetMoneyShowText(ref text, "$", "NT");
        Assert.Equal(price, text);
    }

    private sealed class Desktop : IPlatform, IZorLib
    {
        public bool IsPcPlatform() => true;

        /// <summary>
        /// "en" is the build's default language; other settings are empty.
        /// </summary>
        public string GetSdkCfg(string cfgName) => cfgName == "LanguageSign" ? "en" : "";
    }
}
