namespace Q9Game;

/// <summary>When the player last viewed each activity, in seconds of the server's local time.</summary>
public sealed class NewActivityRedSaveData : BaseClientData
{
    /// <summary>By account, hero and activity.</summary>
    public readonly Dictionary<string, int> m_recordDic = [];

    protected override void Serialize(DJsonData json)
    {
        foreach (var (key, time) in m_recordDic)
            json.AddDictData(key, (uint)time);
    }

    protected override void Deserialize(DJsonData json)
    {
        foreach (var key in json.GetDictKeyList() ?? [])
            m_recordDic[key] = json.GetIntDataByKey(key);
    }
}
