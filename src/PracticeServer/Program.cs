/*
 * Reads the command line, opens the save, starts the server with fixed default ports and then
 * waits; a failed start ends in a message and exit code 1.
 */
using System.Net.Sockets;
using PracticeServer;

// Serves games that run apart from it, on ports that stay: practice [save file] [web port] [game port] [--developer]
var isForDeveloper = args.Contains("--developer");
// Taken out before the positions are read, so the flag may stand anywhere among the arguments.
args = Array.FindAll(args, static word => word != "--developer");
try
{
    var save = new SaveFile(args.ElementAtOrDefault(0) ?? Path.Combine("run", "server", "save.json"));
    if (save.Damage != SaveDamage.None)
        Console.Error.WriteLine($"the save was damaged ({save.Damage}), and is put aside in {save.Folder}");

    using var practice = new Practice(save, Port(1, 8600), Port(2, 8601), isApart: true);
    practice.Game.AllowsGmCommands = isForDeveloper;
    Console.WriteLine($"Start games with: --server {practice.Address} --data FOLDER");
    await Task.Delay(Timeout.Infinite);
}
catch (Exception e) when (e is IOException or SocketException or FormatException or OverflowException)
{
    Console.Error.WriteLine($"The server can't start: {e.Message}");
    Console.Error.WriteLine("Another one may be running. To start a second: practice [save file] [web port] [game port]");
    Environment.ExitCode = 1;
}

// A word that is no number, or one above 65535, throws an exception that the catch above reports.
// With "my.json 9000" the web port is 9000 and the game port 8601.
int Port(int index, int usual) => args.Length > index ? ushort.Parse(args[index]) : usual;
