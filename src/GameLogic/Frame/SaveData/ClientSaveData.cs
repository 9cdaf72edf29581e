using Engine;

namespace Q9Game;

/// <summary>The small things that the game remembers on this device: one record of each type, loaded when it is first asked for.</summary>
public sealed class ClientSaveData : Singleton<ClientSaveData>
{
    private readonly Dictionary<string, BaseClientData> m_dictSaveData = [];

    public T GetSaveData<T>() where T : BaseClientData, new()
    {
        var key = GetDataKey<T>();
        if (m_dictSaveData.TryGetValue(key, out var known)) return (T)known;
        var data = new T();
        data.Init(key);
        m_dictSaveData.Add(key, data);
        return data;
    }

    public string GetDataKey<T>() where T : BaseClientData
    {
        var role = typeof(T).IsAssignableTo(typeof(IRoleSaveData)) ? DataCenterSys.Instance.m_curPlayerData?.roleid.ToString() : "";
        return FolderMark() + App.DeviceId + typeof(T).Name + role;
    }

    /// <summary>Made of the place where the folder was first used, and kept in it, so that it can be moved.</summary>
    private static string FolderMark()
    {
        const string key = "folder mark";
        if (Preferences.Get(key).Length == 0) Preferences.Set(key, $"{DEngineUtil.GetHashCodeByString(App.SaveFolder)}");
        return Preferences.Get(key);
    }
}
