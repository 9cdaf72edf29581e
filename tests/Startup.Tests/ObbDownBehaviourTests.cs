/*
 * Takes the launcher through the expansion-file screen with the editor's store, stepping simulated
 * seconds and pressing the screen's button. The screen must hold the player while a file is
 * required, and let the game start once none is.
 */
using Engine;
using Q9Game;

namespace Startup.Tests;

public class ObbDownBehaviourTests(TestContent content) : LauncherTest(content)
{
    [Fact]
    public void The_launcher_waits_for_the_expansion_file_and_begins_again()
    {
        ObbMgr.Store = new EditorObbImp();
        Start();
        var config = Path.Combine(App.StreamingPath, "Config.bytes");
        File.WriteAllText(config, File.ReadAllText(config).Replace("\"obb_ver\":0", "\"obb_ver\":1"));
        RunUntil(() => Scene.Current == "Scene_obbdownload");
        var screen = Scene.Find("Scene_obbdownload")!;
        var button = screen.Transform.Find("CtrlBtn")!;

        for (var i = 0; i < 7; i++) EngineLoop.Step(1);
        Assert.Equal("20%", screen.Transform.Find("Title")!.Get<Label>()!.Text);
        button.Get<Button>()!.Clicked.Raise();
        for (var i = 0; i < 7; i++) EngineLoop.Step(1);
        // Pressing the button must not leave the screen while the configuration still demands
        // version 1.
        Assert.Equal("Scene_obbdownload", Scene.Current);

        // With version 0 no expansion file is needed, so the next press leads on into the game.
        BaseConfigInfo.obbVer = 0;
        button.Get<Button>()!.Clicked.Raise();
        for (var i = 0; i < 7; i++) EngineLoop.Step(1);
        RunUntil(() => IsInGame);
        // The store is static, so later tests would otherwise inherit the editor's.
        ObbMgr.Store = new EmptyObbImp();
    }
}
