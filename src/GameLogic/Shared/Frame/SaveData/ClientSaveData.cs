using Engine;

namespace Q9Game;

/// <summary>The client's saved records on this device: one of each type, loaded on first use.</summary>
public sealed class ClientSaveData : Singleton<ClientSaveData>
{
    private readonly Dictionary<string, BaseClientData> m_dictSaveData = [];

    /// <summary>Returns the record of a type, which is loaded on first use.</summary>
    public T GetSaveData<T>() where T : BaseClientData, new()
    {
        var key = GetDataKey<T>();
        if (m_dictSaveData.TryGetValue(key, out var known))
            return (T)known;

        var data = new T();
        data.Init(key);
        m_dictSaveData.Add(key, data);
        return data;
    }

    /// <summary>Returns the name under which a record is saved. Some types have a record for each role.</summary>
    public string GetDataKey<T>() where T : BaseClientData
    {
        var role = typeof(T).IsAssignableTo(typeof(IRoleSaveData)) ? DataCenterSys.Instance.m_curPlayerData?.roleid.ToString() : "";
        return GetFolderId() + App.DeviceId + typeof(T).Name + role;
    }

    /// <summary>
    /// Returns a hash of the save folder's first path. It is stored in the folder, so that the keys of its records stay valid after a move.
    /// </summary>
    private static string GetFolderId()
    {
        const string key = "folder mark";
        if (Preferences.Get(key).Length == 0)
            Preferences.Set(key, $"{DEngineUtil.GetHashCodeByString(App.SaveFolder)}");

        return Preferences.Get(key);
    }
}
