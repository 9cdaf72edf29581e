namespace Q9Game;

/// <summary>Whether battles skip the close-ups of ultimate skills. Above 0 means that they do.</summary>
public sealed class SystemSaveJueJiData : BaseClientData
{
    [SaveKey(nameof(SystemSaveJueJiData))] public int JueJiVibrateOff = 1;
}
