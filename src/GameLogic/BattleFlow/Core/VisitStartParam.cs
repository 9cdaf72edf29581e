using BattleCore;
using net;

namespace Q9Game;

/// <summary>A recorded battle to replay, and its recorded end.</summary>
/// <param name="IsBattleFin">Whether the recorded battle was won.</param>
public sealed record VisitStartParam(InputCmdDataSet visitCmdSet, CSBattlePlayerRunCheckData runCheckData, int Fps, bool IsBattleFin);
