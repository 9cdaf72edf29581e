using Engine;
using Q9Game;

Assets.Library.AddSource(new FolderSource(App.DataPath));
Elements.Add(typeof(UIManager).Assembly);
SceneEntries.Register();
using var window = GameWindow.Open("Wandering Swordsmen");
if (window is null || !Scene.Load("SceneRelease")) return 1;
window.Run();

// Ends the scene, so that every system hears that the game closes.
EngineLoop.Reset();
OwnServer.Stop();
return 0;
