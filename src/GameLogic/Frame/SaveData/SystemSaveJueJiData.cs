namespace Q9Game;

/// <summary>Whether the battle leaves out the close-ups of ultimate skills: above 0 it does.</summary>
public sealed class SystemSaveJueJiData : BaseClientData
{
    [SaveKey(nameof(SystemSaveJueJiData))] public int JueJiVibrateOff = 1;
}
