namespace ContentBuilder;

/// <summary>What turns the content into the game's files, in this order. A step finds its own sources.</summary>
public static class Steps
{
    public static Action<Build>[] All { get; } =
    [
        PlainFiles.Copy,
        SineTable.Write,
        Atlases.Draw,
        SoundFiles.Play,
        ConfigTables.Write,
        WindowTemplates.Collect,
    ];
}
