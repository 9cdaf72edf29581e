/*
 * Compares the report of a finished battle with the battle that was opened and with the hero as he
 * is now. The cheap comparisons come first, the attributes next, and the commands are read last.
 * LevelRules.Finish refuses the report when the result is false.
 */
using BattleCore;
using net;
using PracticeServer.World;
using ProtoBase;

namespace PracticeServer.Levels;

/// <summary>Whether a battle that a game hands in can be the one that the server opened.</summary>
public static class BattleCheck
{
    public static bool IsSound(Progress.OpenBattle open, Role role, CSFinLevelReq req)
    {
        var (start, result) = (req.ClientData.StartParam, req.ClientData.PlayerRunCheckData);
        if (req.ClientData.BattleVersion != Version || start.LevelID != open.Level || start.RandomSeed != open.Seed) return false;
        if (start.PlayerCount != 1 || result.PlayerCount != 1 || start.PlayerData[0].BaseData.RoleID != role.Base.RoleID) return false;
        // A win must also be marked as finished; a loss need not be.
        return req.IsWin == result.IsWin && (req.IsWin == 0 || req.IsFin == 1) && IsOwnStrength(start.PlayerData[0], role) && HasCommands(req.ClientData);
    }

    private static int Version => (int)Params.Of(ResDef.FuncIdDef.BattleVersion);

    private static bool IsOwnStrength(CSBattleLevelPlayData player, Role role)
    {
        var own = new CSActorBattleAttrData();
        Fighter.Fill(own, role);
        // Goes through the public fields by reflection, so a field added to the type is compared
        // without a change here.
        return Array.TrueForAll(typeof(CSActorBattleAttrData).GetFields(), field => field.GetValue(own)!.Equals(field.GetValue(player.AttrData)));
    }

    /// <summary>They can be read, and take as long as the game says.</summary>
    private static bool HasCommands(CSLevelFinStageClientData data)
    {
        var commands = new InputCmdDataSet();
        // At 30 frames a second, 1800 frames make 60 seconds, so a LastTime from 58 to 62 passes.
        // An Fps of 0 counts as 1.
        return commands.FromSerilizeData(new PbReadBuf(data.InputData.Data, data.InputData.DataSize))
            && Math.Abs((commands.TotalRunFrameCount / (double)Math.Max(1, data.StartParam.Fps)) - data.LastTime) <= 2;
    }
}
