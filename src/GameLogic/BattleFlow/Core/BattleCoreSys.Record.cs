using BattleCore;
using net;
using ProtoBase;
using FuncIdDef = ResDef.FuncIdDef;

namespace Q9Game;

/// <summary>Serializes start parameters and input commands, so that the server or a viewer can replay the battle.</summary>
public sealed partial class BattleCoreSys
{
    /// <summary>Size of the buffer for a record file, in bytes.</summary>
    private const int c_recordSize = 1_048_576;

    /// <summary>Number of record files that are kept.</summary>
    private const int c_keptRecords = 20;

    /// <summary>Share of the command limit from which a crash report is sent.</summary>
    private const float c_nearlyFull = 0.95f;

    /// <summary>Seconds between two tips that the record is full.</summary>
    private const float c_tipPause = 5;

    private readonly PbStack m_stack = new();

    /// <summary>Commands that the record had refused at the last check.</summary>
    private int m_refusedCount;

    private float m_nextTipTime;

    public static string RecordFolder => Path.Combine(Engine.App.SaveFolder, "EditorData", "BattleLog");

    /// <summary>The player's commands that have run in this battle, except moves. Empty without a battle.</summary>
    public IReadOnlyList<BattleOtherFrameCmd> OwnCommands
    {
        get
        {
            if (CurrBattle is not { } battle || GetCurrCtrlEntity() is not { } own)
                return [];

            var players = battle.InputSet.AllPlayerSet;
            for (var i = 0; i < players.Count; i++)
            {
                if (players[i].ActorId == own.ActorID)
                    return players[i].OtherCmds;
            }

            return [];
        }
    }

    /// <summary>Seconds left of the level's time.</summary>
    public int GetRemainTime() => CurrBattle?.Context.logic?.GetCurRemainTime() ?? 0;

    /// <summary>The random skills that the player has learned in this battle.</summary>
    public List<SkillData>? GetPlayerSkillParams()
    {
        if (CurrBattle is null || GetCurrCtrlEntity() is not { } own)
            return null;

        var snap = CurrBattle.GetCurrSnap();
        return snap.m_playerData.Take(snap.m_playerCount).FirstOrDefault(data => data.m_actorID == own.ActorID)?.m_levelSkillParam;
    }

    /// <summary>Collects all that the server needs to check the battle: its start, the players' commands and its current state.</summary>
    /// <param name="data">An empty record to fill.</param>
    /// <returns>False without a battle, or when its input doesn't fit into the message; the player then gets a tip.</returns>
    public bool FillClientData(CSLevelFinStageClientData data, out bool isFin, out bool isWin)
    {
        isFin = false;
        isWin = false;
        if (CurrBattle is not { } battle || m_startRecord is null)
            return false;

        data.StartParam = m_startRecord;
        if (!WriteInput(battle, data.InputData))
        {
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_BATTLE_TOO_LONG);
            return false;
        }

        BattleHelper.SnapToCs(battle.GetCurrSnap(), data.PlayerRunCheckData);
        isFin = battle.Context.IsBattleFinish;
        isWin = battle.IsBattleWin;
        data.BattleVersion = ParamConfigMgr.Instance.GetIntParam(FuncIdDef.BattleVersion);
        data.LastTime = (uint)GetBattleTime();
        data.PauseTime = PauseTime;
        data.RemainTime = (uint)GetRemainTime();
        BattleHelper.SkillsToCs(GetPlayerSkillParams() ?? [], data.SkillData);
        return true;
    }

    /// <summary>Writes the battle to a file if a tester has switched that on.</summary>
    public void SaveRecordIfWanted()
    {
        if (ClientGm.Instance.SaveBattleRecord)
            SaveCurBattleRecord();
    }

    /// <returns>Path of the file; null if none was written.</returns>
    public string? SaveCurBattleRecord()
    {
        if (!DPlatform.IsPcOrEditorPlatform() || GameRuntime.IsSkillEditor || IsVisitMode)
            return null;

        var data = new CSLevelFinStageClientData();
        return FillClientData(data, out _, out _) ? SaveRecordFile(data) : null;
    }

    /// <returns>Path of the file; null if it couldn't be written.</returns>
    public string? SaveRecordFile(CSLevelFinStageClientData data)
    {
        var start = data.StartParam;
        var record = new CSLevelVerifyBattleReq
        {
            RoleID = start.PlayerData[0].BaseData.RoleID,
            LevelID = (int)start.LevelID,
            StartParam = start,
            InputData = data.InputData,
            PlayerRunCheckData = data.PlayerRunCheckData,
            BattleVersion = data.BattleVersion,
            IsBattleFin = data.PlayerRunCheckData.IsWin, // in a record, this says whether the battle was won
        };
        var buff = new PbWriteBuf(c_recordSize);
        if (record.pack(buff, 0, m_stack) is var error and not PbError.ErrorType.PB_NO_ERROR)
        {
            DLogger.EditorFatal("pack record file faile: {0}", error);
            return null;
        }

        var name = $"{record.LevelID}_{record.RoleID}_{DateTime.Now:yy-MM-dd_HH_mm_ss}.bin";
        if (!DFileUtil.WriteToFile(RecordFolder, name, buff.getBeginPtr()!, buff.getUsedSize()))
            return null;

        Engine.Guard.Run(DeleteOldRecords);
        return Path.Combine(RecordFolder, name);
    }

    private static void DeleteOldRecords()
    {
        foreach (var old in new DirectoryInfo(RecordFolder).GetFiles("*.bin").OrderByDescending(static file => file.LastWriteTimeUtc).Skip(c_keptRecords))
            DFileUtil.DeleteFile(old.FullName);
    }

    /// <summary>Shows a tip when the record has refused further commands of the player.</summary>
    private void WarnIfRecordFull()
    {
        if (GameTime.unscaledTime < m_nextTipTime || m_runtimeInput is null || GetCurrCtrlEntity() is not { } own)
            return;

        if (m_runtimeInput.FindCmdMgr(own.ActorID) is not { RefusedCount: var refused } || refused == m_refusedCount)
            return;

        m_refusedCount = refused;
        m_nextTipTime = GameTime.unscaledTime + c_tipPause;
        UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_BATTLE_RECORD_FULL);
    }

    /// <summary>Writes the recorded input into the result. False when it can't be encoded.</summary>
    private bool WriteInput(Battle battle, CSBattlePackData record)
    {
        var counts = battle.InputSet.GetFrameDataCnt();
        for (var i = 0; i < counts.Count; i++)
        {
            if (counts[i] < InputCmdDataSet.MaxFrameCmdCnt * c_nearlyFull)
                continue;

            var fill = $"idx:{i}, current OtherFrameCnt: {counts[i]}, maxCnt: {InputCmdDataSet.MaxFrameCmdCnt}, "
                + $"battleTime: {GetBattleTime()}, levelId:{battle.Context.logic?.LevelID}";
            DCrashReport.ReportException("BattleInputDataCnt warning: ", fill, Environment.StackTrace);
        }

        var buff = new PbWriteBuf(record.Data.Length);
        if (!battle.InputSet.ToSerilizeData(buff, out _))
            return false;

        record.DataSize = buff.getUsedSize();
        buff.getBeginPtr().AsSpan(0, record.DataSize).CopyTo(record.Data);
        return true;
    }
}
