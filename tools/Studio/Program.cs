// Paints the drawings and plays the sounds before the game's code is compiled. The content builder finds them done; it also reports what is wrong with them.
using ContentBuilder;

using var turn = Turn.Take(args[1]);
var build = new Build(root: args[0], output: args[1]);
Icons.Draw(build);
Parallel.Invoke(() => Atlases.PaintAll(build), () => SoundFiles.PlayAll(build));
build.FinishPart();
