using Engine;

namespace Q9Game;

/// <summary>Where a mini-game's host finds the game's sounds.</summary>
public sealed class MiniGameAudioTempHelper : Singleton<MiniGameAudioTempHelper>
{
    private const string ConfigPath = "Config/AudioCfg";

    private readonly Dictionary<string, string> m_audioMap = [];

    public MiniGameAudioTempHelper()
    {
        if (DResources.LoadResourceAsset<DataAsset>(ConfigPath) is not { } asset || DJson.Deserialize(asset.Text) is not { IsTableType: true } map) return;
        foreach (var name in map.GetDictKeyList() ?? []) m_audioMap[name] = map.GetStringDataByKey(name) ?? "";
    }

    /// <summary>A sound that isn't listed is asked for by its own name.</summary>
    public string GetAudioName(string name) => m_audioMap.GetValueOrDefault(name, name);
}
