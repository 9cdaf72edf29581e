namespace Q9Game;

/// <summary>The player's settings on this device.</summary>
public sealed class SystemSaveData : BaseClientData
{
    /// <summary>
    /// Indices in <see cref="settingParams"/>. Volumes are percentages; the rest are switches, on above 0. Those named "No" switch the vibration off.
    /// </summary>
    public const int Music = 1, Sound = 2, MusicVolume = 3, SoundVolume = 4, NoInviteVibrate = 5, NoHurtVibrate = 6, EffectTransparent = 9;

    private const int c_count = 10;

    /// <summary>The settings' values. Indices without a name aren't used.</summary>
    [SaveKey] public int[] settingParams = [1, 1, 1, 50, 50, 1, 0, 1, 1, 0];

    protected override void Deserialize(DJsonData json)
    {
        base.Deserialize(json);
        if (settingParams.Length < c_count)
            Array.Resize(ref settingParams, c_count);
    }
}
