using System.Diagnostics;
using BattleCore;
using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>Stands in the game scene and starts the game logic.</summary>
public sealed class GameMain : Component
{
    private const string c_lutPath = "Config/FixLibData/Fix64LutData";

    /// <summary>Takes the game logic from downloaded files. That stays off: no code is run that didn't come with the program.</summary>
    public bool m_useHotUpdate;

    protected override void Start()
    {
        EngineLoop.TargetFrameRate = 45;
        UnsafeBitConvert.BitMode = ProtoUnsafeBitMode.UnSafeModeAlign;
        BaseLibMgr.InitLib();
        if (!InitFixedLib()) return;
        Clock.FixedStep = 1 / 60f;
        EngineLodMgr.Instance.m_lodLevel = EngineLodLevel.MediumLevel;
        if (m_useHotUpdate) HotUpdateApp.Instance.InitInGameMode();
        else BuiltInLogicApp.Instance.InitInGameMode();
    }

    /// <summary>Without the tables of sines no battle gives the result that the server expects, so the game doesn't start.</summary>
    private static bool InitFixedLib()
    {
        if (Assets.Load<DataAsset>(c_lutPath) is { } table)
        {
            Fix64LutData.LoadLut(table.Bytes);
            return true;
        }

        DCrashReport.ReportException("[FixedLib] LoadAsset fixedLib fail.", c_lutPath, new StackTrace().ToString());
        TellPlayer($"{c_lutPath} is missing.\nPlease install the game again.");
        return false;
    }

    private static void TellPlayer(string text)
    {
        var label = Overlay.Add<Label>(Overlay.Make(new SceneObject("Notice")).Transform, "Text");
        label.Rect.Stretch(left: 40, right: 40);
        label.Align = TextAlign.MiddleCenter;
        label.Text = text;
    }
}
