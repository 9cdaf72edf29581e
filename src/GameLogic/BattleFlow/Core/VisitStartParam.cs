using BattleCore;
using net;

namespace Q9Game;

/// <summary>A recorded battle to watch, and what it came to.</summary>
public sealed record VisitStartParam(InputCmdDataSet visitCmdSet, CSBattlePlayerRunCheckData runCheckData, int Fps, bool IsBattleFin);
