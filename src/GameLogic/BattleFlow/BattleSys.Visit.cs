/*
 * Rebuilds a recorded battle and feeds it into the normal level start. StartVisitLevel turns a
 * file into a request and hands it to PrepareVisitLevel, which also accepts a request directly.
 * CreateVisitBattle runs only after the version and the recorded input have been accepted, so a
 * refused record leaves the current battle state untouched.
 */
using System.Text;
using BattleCore;
using net;
using ProtoBase;

namespace Q9Game;

/// <summary>Replays recorded battles.</summary>
public sealed partial class BattleSys
{
    /// <summary>Replays a record file; one whose name ends with ".tbin" is Base64 text.</summary>
    public CSBattleCheckResult StartVisitLevel(string filePath)
    {
        if (!File.Exists(filePath))
            return CSBattleCheckResult.CS_BATTLE_CHECK_INPUT_INVALID;

        var bytes = File.ReadAllBytes(filePath);
        // The comparison is case-sensitive: a name ending in ".TBIN" is read as binary.
        if (filePath.EndsWith(".tbin", StringComparison.Ordinal))
            bytes = DecodeText(bytes);

        var record = new CSLevelVerifyBattleReq();
        return record.unpack(new PbReadBuf(bytes, bytes.Length), 0, new PbStack()) == PbError.ErrorType.PB_NO_ERROR
            ? PrepareVisitLevel(record)
            : CSBattleCheckResult.CS_BATTLE_CHECK_INPUT_INVALID;
    }

    /// <returns>Why the record can't be replayed, or OK.</returns>
    public CSBattleCheckResult PrepareVisitLevel(CSLevelVerifyBattleReq req)
    {
        // Checked before the input is decoded, so a record of another version gets the version
        // result even if its input is unreadable too.
        if (BattleCoreMgr.GetBattleVersion() != req.BattleVersion)
            return CSBattleCheckResult.CS_BATTLE_CHECK_BATTLE_VERSION_FAIL;

        var commands = new InputCmdDataSet();
        if (!commands.FromSerilizeData(new PbReadBuf(req.InputData.Data, req.InputData.DataSize)))
            return CSBattleCheckResult.CS_BATTLE_CHECK_INPUT_INVALID;

        CreateVisitBattle(req.StartParam, new(commands, req.PlayerRunCheckData, req.StartParam.Fps, req.IsBattleFin == 1));
        return CSBattleCheckResult.CS_BATTLE_CHECK_OK;
    }

    /// <summary>Decodes Base64 text. Bytes that aren't such text are returned as they are.</summary>
    private static byte[] DecodeText(byte[] bytes)
    {
        try
        {
            // GetString keeps a byte order mark, and FromBase64String throws on it and on NUL
            // characters, so both are removed first.
            return Convert.FromBase64String(Encoding.UTF8.GetString(bytes).TrimStart('\uFEFF').Replace("\0", ""));
        }
        catch (FormatException)
        {
            return bytes;
        }
    }

    private void CreateVisitBattle(CSBattleLevelStartParam record, VisitStartParam visitParam)
    {
        // Must precede AddRunData, because it clears the player list. The visit flag also makes
        // IsWithoutServer true, so no result is requested.
        BeginBattle(record.LevelID, record.PlayerCount == 1, isVisit: true);
        m_clearType = RunDataClearType.Visit;
        // PlayerCount, not the array's length, says how many entries are used.
        foreach (var player in record.PlayerData.AsSpan(0, record.PlayerCount))
            AddRunData(new(player));

        if (record.HasElementTowerData != 0)
            ElementTowerDataMgr.Instance.SetCurBattleFloorId(record.ElementTowerData.FloorID);

        var startParam = BattleHelper.LevelFromCs(record);
        EnterLevel(startParam, new(record.RandomSeed, startParam.LevelType, record.SkipFrameMode), visitParam: visitParam);
    }
}
