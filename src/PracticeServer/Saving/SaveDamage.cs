namespace PracticeServer;

public enum SaveDamage
{
    None,

    /// <summary>Single records were damaged, and the spare's have taken their places; or the spare has taken over as a whole.</summary>
    Restored,

    /// <summary>Single records were damaged, and what couldn't be read of them is gone. The heroes are there.</summary>
    Trimmed,

    /// <summary>Neither the file nor its spare can be read.</summary>
    Lost,
}
