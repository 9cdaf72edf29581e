/*
 * Guards come first: the level must be loaded, a battle must exist and its client data must be
 * complete, and each failure shows a text and ends the command. The recorded input is then read
 * back from its serialized form by FindInputError, so that a serialization error is reported here
 * and not mistaken for a differing simulation. Only after that does the request go out, and its
 * callback shows the result.
 */
using BattleCore;
using net;
using ProtoBase;
using ZorGame;

namespace Q9Game;

/// <summary>Test command: the server replays the running battle up to now, and its verdict is shown.</summary>
public static class TestBattleGm
{
    public static void testbattle()
    {
        if (BattleSys.Instance.m_levelMgr.Status != LevelStatus.StatusLoaded)
        {
            GmCmdHandle.ShowText("not in battle");
            return;
        }

        if (BattleCoreUtil.CurrBattle is not { } battle)
        {
            GmCmdHandle.ShowText("Invalid battle");
            return;
        }

        var data = new CSLevelFinStageClientData();
        if (!BattleCoreSys.Instance.FillClientData(data, out _, out _))
        {
            GmCmdHandle.ShowText("FillCSStartParam failed: {0}", BattleSys.Instance.m_levelMgr.GetCurMapId());
            return;
        }

        if (FindInputError(battle.InputSet, data.InputData) is { } fault)
        {
            GmCmdHandle.ShowText(fault);
            return;
        }

        BLogger.Info("compare input ok~~");
        // Serializes once more only for the number of move frames; the bytes written here are
        // dropped, and the request carries those already in data.
        battle.InputSet.ToSerilizeData(new PbWriteBuf(data.InputData.Data.Length), out var moveFrames);
        GmCmdHandle.ShowText("RunFrame[{0}] MoveFrame[{1}] serilize input size: {2}", battle.InputSet.TotalRunFrameCount, moveFrames, data.InputData.DataSize);
        GameClient.Instance.SendRequest<CSGmTestBattleReq, CSGmTestBattleRes>(
            req =>
            {
                req.StartParam = data.StartParam;
                req.InputData = data.InputData;
                req.PlayerRunCheckData = data.PlayerRunCheckData;
                req.BattleVersion = data.BattleVersion;
            },
            static res => GmCmdHandle.ShowText("simulat check result: {0}", (CSBattleCheckResult)res.CheckResult));
    }

    /// <summary>Checks that the serialized input reads back as the recorded one. Returns an error text, or null.</summary>
    private static string? FindInputError(InputCmdDataSet recorded, CSBattlePackData written)
    {
        // Reads into a fresh set, so the running battle's record stays as it is while both are
        // compared.
        var read = new InputCmdDataSet();
        if (!read.FromSerilizeData(new PbReadBuf(written.Data, written.DataSize)))
            return "from serize data failed";

        return read.Compare(recorded) ? null : "input seriaze and deserialize check failed";
    }
}
