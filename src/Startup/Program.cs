/*
 * Applies the command line, then runs the game window until it closes. The save folder is chosen
 * before it is protected.
 */
using Engine;
using Q9Game;

if (Option("--data") is { } folder)
    App.SaveFolder = Path.GetFullPath(folder);

App.ProtectSaveFolder();
SecretStore.UseSystemStore();
if (Option("--server") is { } server)
    LocalPracticeServer.UseExternalServer(server);

BaseConfigInfo.ReadCommandLine(args);
using var window = Game.Open();
if (window is null)
    return 1;

window.PausesWithoutFocus = true;
window.Run();
Game.Close();
return 0;

// Returns the word after the first match, or null if there is none.
string? Option(string name) => args.SkipWhile(word => word != name).ElementAtOrDefault(1);
