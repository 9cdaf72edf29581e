using Q9Game;

using var window = Game.Open();
if (window is null) return 1;
window.Run();
Game.Close();
return 0;
