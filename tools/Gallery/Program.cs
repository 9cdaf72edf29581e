using Engine;
using GameLogic.Tests.UI;
using Q9Game;

// Saves a picture of windows as players see them: Gallery FOLDER [WIDTHxHEIGHT] [names of windows].
var folder = args.FirstOrDefault() ?? "gallery";
var size = args.Skip(1).FirstOrDefault(static a => a.Contains('x') && char.IsDigit(a[0])) ?? "750x1334";
var names = args.Skip(1).Where(a => a != size).ToArray();
var (width, height) = (int.Parse(size.Split('x')[0]), int.Parse(size.Split('x')[1]));
using var screen = GameWindow.Open("Gallery", width, height, isVisible: false);
if (screen is null) return 1;
Directory.CreateDirectory(folder);
BaseLibMgr.InitLib();
ZorPlatform.Init();
foreach (var type in typeof(UIWindow).Assembly.GetTypes().Where(static t => t.IsSubclassOf(typeof(UIWindow)) && !t.IsAbstract))
{
    if (names.Length > 0 && !names.Contains(type.Name)) continue;
    EngineLoop.Reset();
    GameEvent.Init();
    GameTime.StartFrame();
    UISys.Instance.OnInit();
    new SceneObject("Ground").Add<Camera>().Background = new Color(0.45f, 0.55f, 0.5f);
    WindowSamples.Open(type);
    for (var i = 0; i < 8; i++)
    {
        EngineLoop.Step(0.05f);
        GameTime.StartFrame();
        BehaviourSingleSystem.Instance.OnUpdate();
        UISys.Instance.OnUpdate();
    }

    ScreenCapture.Save(Path.Combine(folder, type.Name + ".png"));
}

return 0;
