using BattleCore;
using net;
using PracticeServer.Rules;
using ProtoBase;

namespace PracticeServer.Levels;

/// <summary>For testers who want their battle checked. This server reads its commands; it can't fight it again, and says so.</summary>
public sealed class BattleTestRules : Feature
{
    public BattleTestRules() => On<CSGmTestBattleReq, CSGmTestBattleRes>(static (_, req, res) => res.CheckResult = (int)Check(req.InputData));

    private static CSBattleCheckResult Check(CSBattlePackData data) => new InputCmdDataSet().FromSerilizeData(new PbReadBuf(data.Data, data.DataSize))
        ? CSBattleCheckResult.CS_BATTLE_CHECK_SYS_ERROR
        : CSBattleCheckResult.CS_BATTLE_CHECK_INPUT_INVALID;
}
