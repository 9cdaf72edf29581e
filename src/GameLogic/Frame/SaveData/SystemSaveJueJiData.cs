namespace Q9Game;

/// <summary>Whether the battle shows ultimate skills in full: above 0 it does.</summary>
public sealed class SystemSaveJueJiData : BaseClientData
{
    [SaveKey(nameof(SystemSaveJueJiData))] public int JueJiVibrateOff = 1;
}
