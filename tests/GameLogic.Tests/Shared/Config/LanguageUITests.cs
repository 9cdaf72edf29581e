/*
 * Changes the language in the game's own window, once before login and once with a hero in the
 * game. The choice goes through a click on a language and then a tap on the confirming button, and
 * is checked both in the manager and in the stored setting. The setting is written to a temporary
 * save folder, which Dispose removes.
 */
using Engine;
using GameLogic.Tests.Session;
using Q9Game;
using static Q9Game.LocalizationManager;

namespace GameLogic.Tests.Config;

public sealed class LanguageUITests : SessionTest
{
    /// <summary>
    /// Field initializers run before the constructor's body, so this keeps the folder that was set
    /// before the test.
    /// </summary>
    private readonly string m_saveFolder = App.SaveFolder;

    public LanguageUITests() => App.SaveFolder = Directory.CreateTempSubdirectory("saves").FullName;

    public override void Dispose()
    {
        // Must come before the old folder is restored, or that one would be deleted.
        Directory.Delete(App.SaveFolder, recursive: true);
        App.SaveFolder = m_saveFolder;
        base.Dispose();
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Changing_the_language_needs_the_players_confirmation(bool isEntered)
    {
        (LocalizationManager.Instance.ClientIsSupportMulti, LocalizationManager.Instance.CurrentLanguageType) = (true, ResLanguageType.RES_LANGUAGE_TYPE_CH);
        if (isEntered)
        {
            Enter();
            var languages = LocalizationManager.Instance;
            Until(() => languages.IsSupportMultiLanguage() && languages.GetSupportLanguageList().Count > 0, "the server's languages");
            GameEvent.Get<ICommUI>().CloseLoadingUI();
        }

        GameEvent.Get<ILanguageUI>().ShowLanguageUI();
        Frame();
        // Hidden entries are skipped; English is the second of the visible ones.
        var english = Scene.Find("m_rectLayout")!.Transform.Children.ToArray().Where(c => c.SceneObject.ActiveSelf).ElementAt(1);
        english.SceneObject.Get<Button>()!.Clicked.Raise();
        Frame();
        Assert.Equal(ResLanguageType.RES_LANGUAGE_TYPE_CH, LocalizationManager.Instance.CurrentLanguageType);

        // The condition itself taps, and is tried again until the button is there to be hit.
        Until(static () => InputSimulator.Tap("btn2"), "the question, which waits for replies");
        Until(() => ZorGame.LanguageSetting.ReadSign() == "en", "the choice to be kept");
        Assert.Equal(ResLanguageType.RES_LANGUAGE_TYPE_EN, LocalizationManager.Instance.CurrentLanguageType);
        Assert.Empty(Errors);
    }
}
