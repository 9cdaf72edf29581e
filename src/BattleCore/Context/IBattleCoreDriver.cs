namespace BattleCore;

/// <summary>What the battle core asks of the program that hosts it. Registered once, before the first battle.</summary>
public interface IBattleCoreDriver
{
    /// <summary>The whole content of a config table's file, or null when there is none.</summary>
    byte[]? LoadBinAsset(string fileName);

    SkillDispData? LoadSkillDispData(string path);

    LevelData? LoadLevelData(string resPath);

    /// <summary>The host's frame time in seconds; it follows the time scale.</summary>
    float GetVexaTime();

    /// <summary>Seconds since the host started, whatever the time scale.</summary>
    float GetVexaRealTime();

    int GetVexaFrameCount();

    /// <summary>The number, 0 to 31, of a collision layer.</summary>
    int NameToLayer(string name);

    /// <summary>An error that the core caught; the battle goes on.</summary>
    void ReportException(string exception, string message);

    /// <summary>Called just before the core logs the same text as fatal.</summary>
    void OnFatalError(string error);
}
