using Engine;
using Q9Game;
using Smoke;

if (Options.Read(args) is not { } options)
{
    Console.Error.WriteLine($"usage: Smoke [--to {string.Join('|', Road.Goals)}] [--shots FOLDER] [--data FOLDER] [--size 1080x1920]");
    Console.Error.WriteLine("             [--outages] [--tour FILE] [--server ADDRESS]");
    Console.Error.WriteLine("       Smoke --monkey SEED,ACTIONS,poor|rich[,trouble][,days] [--shots FOLDER]");
    return 2;
}

App.SaveFolder = options.Data ?? Directory.CreateTempSubdirectory("swordsmen").FullName;
var outside = new Outside(options.Pitch);
using var log = new LogWatch();
LocalPracticeServer.AcceptsOtherProcesses = true;
if (options.Server is { } server) LocalPracticeServer.UseExternalServer(server);
var monkey = options.Monkey is { } plan ? new Monkey(plan, log) : null;
var window = Game.Open(options.Width, options.Height);
if (window is null) return 1;
var traveller = new Traveller(window, options.Shots);
try
{
    using var outages = options.HasOutages ? new Outages() : null;
    window.SkipsDrawing = traveller.IsInHaste = options.Tour is not null || monkey is not null;
    new Road(traveller) { Name = options.Server is null ? Road.HeroName : Company.GuestName }.Walk(options.Goal, outages);
    traveller.IsInHaste = false;
    if (options.Tour is { } tour) new Tour(traveller, log, outside).Walk(tour);
    Console.WriteLine($"memory: {GC.GetTotalMemory(true) >> 20} MB managed, {Environment.WorkingSet >> 20} MB in all");
    monkey?.Play();
    if (LocalPracticeServer.Running?.Game.Arena.RefusedCount > 0) throw new StuckException("the server has refused an honest battle");

    // A server that fails is worth a warning.
    if (outages is null) log.Check();
    return 0;
}
catch (StuckException e)
{
    Console.Error.WriteLine($"stuck: {e.Message}");
    traveller.Shoot("stuck");
    return 1;
}
finally
{
    Game.Close();

    // Some systems delete nothing that is open, and the window may still write what it plays.
    window.Dispose();
    if (options.Data is null) Directory.Delete(App.SaveFolder, true);
}
