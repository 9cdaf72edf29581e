using System.Globalization;
using System.Reflection;
using Engine;

namespace Q9Game;

/// <summary>
/// A record that the client saves on this device. Change its fields, then call <see cref="Save"/>. Fields with a
/// <see cref="SaveKeyAttribute"/> are saved automatically; override the two methods only for data of another form.
/// </summary>
public abstract class BaseClientData
{
    private string m_configName = "";

    public void Init(string configName)
    {
        m_configName = configName;
        Load();
    }

    /// <summary>Loads the record. A damaged one is ignored, so that the game still starts.</summary>
    public void Load()
    {
        var text = LocalStorage.Get(m_configName);
        if ((text.Length > 0 ? DJson.Deserialize(text) : FindOrphanedRecord()) is { } json)
            Guard.Run(json, Deserialize);
    }

    public void Save()
    {
        var json = new DJsonData();
        Serialize(json);
        if (DJson.Serialize(json) is { Length: > 0 } text)
            LocalStorage.Set(m_configName, text);
    }

    protected virtual void Serialize(DJsonData json)
    {
        foreach (var (field, key) in SavedFields())
        {
            switch (field.GetValue(this))
            {
                case string text:
                    json.AddDictData(key, text);
                    break;
                case IEnumerable<int> numbers:
                    json.AddDictData(key, string.Join(',', numbers));
                    break;
                case { } number:
                    json.AddDictData(key, Convert.ToInt64(number));
                    break;
            }
        }
    }

    protected virtual void Deserialize(DJsonData json)
    {
        foreach (var (field, key) in SavedFields())
        {
            try
            {
                if (ReadValue(json, key, field.FieldType) is { } value)
                    field.SetValue(this, value);
            }
            catch (Exception e) when (e is InvalidCastException or FormatException or OverflowException)
            {
                DLogger.Warning("{0} of {1} is damaged and starts anew", key, GetType().Name);
            }
        }
    }

    /// <returns>Null if the field keeps its initial value. A missing number reads as 0.</returns>
    private static object? ReadValue(DJsonData json, string key, Type type)
    {
        if (type == typeof(string))
            return json.GetStringDataByKey(key);

        if (!type.IsAssignableTo(typeof(IEnumerable<int>)))
        {
            var number = json.GetInt64DataByKey(key);
            return type.IsEnum ? Enum.ToObject(type, number) : Convert.ChangeType(number, type, CultureInfo.InvariantCulture);
        }

        if (json.GetStringDataByKey(key) is not { Length: > 0 } text)
            return null;

        var numbers = text.Split(',').Select(int.Parse);
        return type.IsArray ? numbers.ToArray() : numbers.ToList();
    }

    /// <summary>
    /// Finds a record by its field names when its key was lost because an old save folder was moved. Not possible for a role's record:
    /// nothing in it says whose it is.
    /// </summary>
    private DJsonData? FindOrphanedRecord()
    {
        var keys = SavedFields().Select(static field => field.Key).ToArray();
        if (keys.Length == 0 || this is IRoleSaveData || MiniGameLib.IsMiniGame())
            return null;

        var text = Preferences.All().FirstOrDefault(text => keys.All(key => text.Contains($"\"{key}\":", StringComparison.Ordinal)));
        return text is null ? null : DJson.Deserialize(text);
    }

    /// <summary>The fields to save with their keys, in the order of declaration.</summary>
    private IEnumerable<(FieldInfo Field, string Key)> SavedFields() =>
        from field in GetType().GetFields()
        let key = field.GetCustomAttribute<SaveKeyAttribute>()
        where key is not null
        orderby field.MetadataToken
        select (field, key.Key ?? field.Name);
}
