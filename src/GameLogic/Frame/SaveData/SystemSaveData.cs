namespace Q9Game;

/// <summary>The player's settings on this device.</summary>
public sealed class SystemSaveData : BaseClientData
{
    private const int c_count = 10;

    /// <summary>
    /// By position: 1 music, 2 sounds, 3 and 4 their volumes in percent, 5 vibration at team invitations, 6 vibration at hits,
    /// 9 transparent battle effects; the others aren't used.
    /// </summary>
    [SaveKey] public int[] settingParams = [1, 1, 1, 50, 50, 1, 0, 1, 1, 0];

    protected override void Deserialize(DJsonData json)
    {
        base.Deserialize(json);
        if (settingParams.Length < c_count) Array.Resize(ref settingParams, c_count);
    }
}
