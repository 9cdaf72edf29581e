/*
 * Reads the options, opens a window, prepares the game's libraries, then either saves pictures or
 * runs until closed. Exit code 2 means bad arguments, 1 no window or a missing page, 0 success.
 */
using Engine;
using Gallery;
using Q9Game;

var options = Options.Read(args);
if (options is null)
{
    Console.Error.WriteLine("usage: Gallery [--shots FOLDER] [--size 1080x1920] [--language en] [--notch] [names of pages or windows]");
    return 2;
}

using var window = GameWindow.Open("Gallery", options.Width, options.Height, options.Shots is null);
if (window is null)
    return 1;

BaseLibMgr.InitLib();
ZorPlatform.Init();
ZorPlatform.m_isNotchScreen = options.HasNotch;
var showcase = new Showcase(options.Names, options.Language);
if (options.Shots is { } folder)
    return showcase.SaveAll(folder) ? 0 : 1;

showcase.Open();
window.Run();
return 0;
