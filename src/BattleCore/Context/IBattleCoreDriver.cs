namespace BattleCore;

/// <summary>Services that the host provides to the battle core. Registered once, before the first battle.</summary>
public interface IBattleCoreDriver
{
    /// <summary>The content of a config table's file; null if there is none.</summary>
    byte[]? LoadBinAsset(string fileName);

    SkillDispData? LoadSkillDispData(string path);

    LevelData? LoadLevelData(string resPath);

    /// <summary>The host's frame time in seconds, affected by its time scale.</summary>
    float GetVexaTime();

    /// <summary>Seconds since the host started, independent of its time scale.</summary>
    float GetVexaRealTime();

    int GetVexaFrameCount();

    /// <summary>Returns the number of a collision layer, 0 to 31.</summary>
    int NameToLayer(string name);

    /// <summary>Called with an exception that the core has caught; the battle continues.</summary>
    void ReportException(string exception, string message);

    /// <summary>Called before the core logs the same text as fatal.</summary>
    void OnFatalError(string error);
}
