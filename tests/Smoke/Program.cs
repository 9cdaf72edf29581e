using Engine;
using Q9Game;
using Smoke;

if (Options.Read(args) is not { } options)
{
    Console.Error.WriteLine($"usage: Smoke [--to {string.Join('|', Road.Goals)}] [--shots FOLDER] [--size 1080x1920]");
    return 2;
}

// A player who has never been here.
App.SaveFolder = Directory.CreateTempSubdirectory("swordsmen").FullName;
try
{
    using var window = Game.Open(options.Width, options.Height);
    if (window is null) return 1;
    var hasArrived = new Road(new Traveller(window, options.Shots)).Walk(options.Goal);
    Game.Close();
    return hasArrived ? 0 : 1;
}
finally
{
    Directory.Delete(App.SaveFolder, true);
}
