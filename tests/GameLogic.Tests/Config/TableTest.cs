/*
 * Points the game's resources at a Store of the test's own, and has Dispose put the resource
 * source, log level and area type back so that later tests don't inherit them.
 */
using GameLogic.Tests.Frame;
using Q9Game;

namespace GameLogic.Tests.Config;

/// <summary>Runs on tables of the test's own.</summary>
public abstract class TableTest : FrameTest
{
    protected TableTest()
    {
        ZorPlatform.m_isPc = false;
        // The initializer of Store has run before this constructor body, so it can be registered
        // here.
        DResources.RegistImp(Store);
        DLogger.SetLevel(DLogger.PlayerLevel);
    }

    internal TableStore Store { get; } = new();

    public override void Dispose()
    {
        DResources.RegistImp(new ResourcesImp());
        DLogger.SetLevel(0);
        BaseConfigInfo.LocalAreaType = LocalAreaType.CN;
        base.Dispose();
    }

    protected static void Speak(string sign) => (LocalizationManager.Instance.NeedTranslate, LocalizationManager.Instance.CurrentLanguageSign) = (true, sign);
}
