using Engine;
using Q9Game;

namespace GameLogic.Tests.Frame;

/// <summary>Base class of tests that run frames of the behaviour singletons, with the game's content and a simulated clock.</summary>
public abstract class FrameTest : IDisposable
{
    protected FrameTest()
    {
        EngineLoop.Reset();
        Screen.Resize(750, 1334);
        GameTime.StartFrame(); // The clock of an earlier test would delay timers.
        DResources.RegistImp(new ResourcesImp());
        ForgetLanguage();
    }

    protected List<string> Calls { get; } = [];

    public virtual void Dispose() => EngineLoop.Reset();

    protected static void Frame(float seconds = 0.1f)
    {
        EngineLoop.Step(seconds);
        GameTime.StartFrame();
        BehaviourSingleSystem.Instance.OnUpdate();
        BehaviourSingleSystem.Instance.OnLateUpdate();
    }

    protected Action Call(string name) => () => Calls.Add(name);

    /// <summary>An earlier test's language would choose the tables that are read, and the words in which the server answers.</summary>
    private static void ForgetLanguage()
    {
        WebRequest.Language = "";
        var language = LocalizationManager.Instance;
        language.NeedTranslate = language.ImageNeedTranslate = language.ClientIsSupportMulti = false;
        (language.CurrentLanguageSign, language.CurrentLanguageType) = ("", LocalizationManager.ResLanguageType.RES_LANGUAGE_TYPE_MAX);
    }
}
