/*
 * Passes a battle's start parameters, input and check data to BattleVerifier and replies with its
 * verdict, only on servers that allow GM commands.
 */
using net;

namespace PracticeServer;

/// <summary>Battle check (BattleFlow/Core). Verifies a developer's running battle on request, without a reward.</summary>
public sealed class BattleTestRules : Feature
{
    public BattleTestRules() => On<CSGmTestBattleReq, CSGmTestBattleRes>(static (player, req, res) =>
    {
        Refusal.Unless(player.Server.AllowsGmCommands, RefusalReason.NotYet);
        var check = BattleVerifier.Test(new()
        {
            StartParam = req.StartParam,
            InputData = req.InputData,
            PlayerRunCheckData = req.PlayerRunCheckData,
            BattleVersion = req.BattleVersion,
        });
        // The result is read inside the callback, because the check may still be running here.
        player.ReplyAfter(check, () => (res.Uin, res.CheckResult) = (req.Uin, (int)check.Result));
    });
}
