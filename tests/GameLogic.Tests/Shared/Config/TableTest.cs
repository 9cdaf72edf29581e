/*
 * Replaces the game's resource loader with a table store that a derived test fills itself, on top
 * of the frame set-up of FrameTest. Dispose puts back the loader, the log level and the area type.
 */
using GameLogic.Tests.Frame;
using Q9Game;

namespace GameLogic.Tests.Config;

/// <summary>Base class of tests with their own tables.</summary>
public abstract class TableTest : FrameTest
{
    protected TableTest()
    {
        ZorPlatform.m_isPc = false;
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

    /// <summary>
    /// Needs no counterpart in Dispose, since the constructor of FrameTest clears the language
    /// before the next test.
    /// </summary>
    protected static void SetLanguage(string sign)
    {
        LocalizationManager.Instance.NeedTranslate = true;
        LocalizationManager.Instance.CurrentLanguageSign = sign;
    }
}
