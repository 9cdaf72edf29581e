using BattleCore;
using Engine;

namespace Q9Game;

/// <summary>What the simulation of battles gets from the game.</summary>
public sealed class BattleCoreDriver : IBattleCoreDriver
{
    public byte[]? LoadBinAsset(string fileName) => DResources.LoadResourceAsset<DataAsset>($"Config/ResBin_fp/{fileName}")?.Bytes;

    public SkillDispData? LoadSkillDispData(string path)
    {
        if (DResources.LoadResourceAsset<DataAsset>(path) is { } asset)
            return SkillDispReader.Read(asset.Bytes);
        DLogger.Warning("load skill disp failed: {0}", path);
        return null;
    }

    public LevelData? LoadLevelData(string resPath) => null;

    public float GetVexaTime() => GameTime.time;

    public float GetVexaRealTime() => GameTime.realtimeSinceStartup;

    public int GetVexaFrameCount() => GameTime.frameCount;

    public int NameToLayer(string name) => Layers.IndexOf(name);

    public void ReportException(string exception, string message) => DCrashReport.ReportException(exception, message, "");

    public void OnFatalError(string error) => DCrashReport.ReportException(nameof(OnFatalError), error, "");
}
