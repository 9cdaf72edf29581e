namespace PracticeServer;

/// <summary>What was damaged in a save file, and what became of it.</summary>
public enum SaveDamage
{
    None,

    /// <summary>Damaged records were replaced with those of the spare file, or the whole file with the spare.</summary>
    Restored,

    /// <summary>The unreadable parts of damaged records were removed. All heroes are still there.</summary>
    Trimmed,

    /// <summary>Neither the file nor its spare can be read.</summary>
    Lost,
}
