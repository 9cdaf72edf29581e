namespace Q9Game;

/// <summary>When the player last looked at an activity, in server seconds by the activity's key.</summary>
public sealed class NewActivityRedSaveData : BaseClientData
{
    public readonly Dictionary<string, int> m_recordDic = [];

    protected override void Serialize(DJsonData json)
    {
        foreach (var (key, time) in m_recordDic) json.AddDictData(key, (uint)time);
    }

    protected override void Deserialize(DJsonData json)
    {
        foreach (var key in json.GetDictKeyList() ?? []) m_recordDic[key] = json.GetIntDataByKey(key);
    }
}
