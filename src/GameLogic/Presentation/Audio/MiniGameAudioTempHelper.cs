using Engine;

namespace Q9Game;

/// <summary>Maps the names of sounds to those that a mini game's host knows.</summary>
public sealed class MiniGameAudioTempHelper : Singleton<MiniGameAudioTempHelper>
{
    private const string c_configPath = "Config/AudioCfg";

    private readonly Dictionary<string, string> m_audioMap = [];

    public MiniGameAudioTempHelper()
    {
        if (DResources.LoadResourceAsset<DataAsset>(c_configPath) is not { } asset || DJson.Deserialize(asset.Text) is not { IsTableType: true } map)
            return;

        foreach (var name in map.GetDictKeyList() ?? [])
            m_audioMap[name] = map.GetStringDataByKey(name) ?? "";
    }

    /// <summary>Returns the name itself if it isn't mapped.</summary>
    public string GetAudioName(string name) => m_audioMap.GetValueOrDefault(name, name);
}
