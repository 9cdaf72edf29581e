using PracticeServer;

// Serves games that run apart from it, on ports that stay: practice [save file] [web port] [game port]
using var practice = new Practice(args.ElementAtOrDefault(0) ?? "practice.json", Port(1, 8600), Port(2, 8601));
Console.WriteLine($"{practice.Address}/platform");
await Task.Delay(Timeout.Infinite);

int Port(int index, int usual) => args.Length > index ? int.Parse(args[index]) : usual;
