/*
 * Runs one smoke test and returns 0 if it passed, 1 if no window opened or the game got stuck, and
 * 2 for invalid arguments. The save folder, log watch, clocks and random seeds are set before the
 * window opens, so that the startup already uses them. StartupFlow then plays to the goal, a tour
 * and a monkey may follow, and the server's and the log's verdicts come last.
 */
using Engine;
using PracticeServer;
using Q9Game;
using Smoke;

if (Options.Read(args) is not { } options)
{
    Console.Error.WriteLine($"usage: Smoke [--to {string.Join('|', StartupFlow.Goals)}] [--shots FOLDER] [--data FOLDER] [--size 1080x1920]");
    Console.Error.WriteLine("             [--outages] [--real-time] [--man] [--tour FILE] [--server ADDRESS]");
    Console.Error.WriteLine("       Smoke --monkey SEED,ACTIONS,poor|rich[,trouble][,days] [--shots FOLDER]");
    return 2;
}

App.SaveFolder = options.Data ?? Directory.CreateTempSubdirectory("swordsmen").FullName;
var desktop = new FakeDesktop(options.Pitch);
using var log = new LogWatch();
LocalPracticeServer.AcceptsOtherProcesses = true;
var clock = options.IsInRealTime ? null : new FrameClock();
// Without real time, server and game share the frame clock, so their times advance together.
ServerClock.Machine = clock ?? (TimeProvider)new TourClock();
(GameRandom.Instance, ServerRandom.Instance) = (new(1), new(1));
if (options.Server is { } server)
    LocalPracticeServer.UseExternalServer(server);

var window = Game.Open(options.Width, options.Height);
if (window is null)
    return 1;

LocalPracticeServer.Start();
// The server starts in the background, and its faults are watched only after it has started
// successfully.
LocalPracticeServer.ServerTask?.ContinueWith(start => log.WatchServer(start.Result.Game), TaskContinuationOptions.OnlyOnRanToCompletion);

FakeDesktop.ReplaceClipboard();
clock?.ReplaceGameTime();
var driver = new InputDriver(window, options.Shots, clock);
try
{
    using var outages = options.HasOutages ? new Outages() : null;
    driver.IsFast = options.Tour is not null || options.Monkey is not null;
    // Set while IsFast still has its startup value, so drawing stays off for a tour or monkey
    // after IsFast is reset below.
    window.SkipsDrawing = driver.IsFast || clock is not null;
    var name = options.Server is null ? StartupFlow.HeroName : GuestGame.GuestName;
    new StartupFlow(driver) { Name = name, IsMan = options.IsMan }.Run(options.Goal, outages);
    driver.IsFast = false;
    if (options.Tour is { } tour)
        new Tour(driver, log, desktop).Walk(tour);

    // Collects garbage first; shifting by 20 bits turns bytes into MB.
    Console.WriteLine($"memory: {GC.GetTotalMemory(true) >> 20} MB managed, {Environment.WorkingSet >> 20} MB in all");
    if (options.Monkey is { } plan)
        new Monkey(plan, log, driver, clock!).Play();

    if (LocalPracticeServer.Running?.Game.Arena.RefusedCount > 0)
        throw new StuckException("the server has refused an honest battle");

    // Outages cause warnings.
    if (outages is null)
        log.Check();

    Console.WriteLine("passed");
    return 0;
}
catch (StuckException e)
{
    Console.Error.WriteLine($"stuck: {e.Message}");
    driver.Shoot("stuck");
    return 1;
}
finally
{
    Game.Close();

    // Some systems can't delete open files, and the window may still have some.
    window.Dispose();
    // Only the temporary folder is deleted, never one given by --data.
    if (options.Data is null)
        Directory.Delete(App.SaveFolder, true);
}
