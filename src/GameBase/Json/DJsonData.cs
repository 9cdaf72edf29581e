namespace Q9Game;

/// <summary>
/// A JSON object or array. Integers are stored as long, other numbers as double. Reading a value as another type throws an
/// exception; missing values are 0 or null.
/// </summary>
public sealed class DJsonData
{
    private readonly List<object?>? m_listData;
    private Dictionary<string, object?>? m_dictData;

    public DJsonData()
    {
    }

    public DJsonData(Dictionary<string, object?> table) => m_dictData = table;

    public DJsonData(List<object?> array) => m_listData = array;

    public int ArrayCount => m_listData?.Count ?? 0;

    public bool IsArrayType => m_listData is not null;

    public bool IsTableType => m_dictData is not null;

    /// <summary>Returns the underlying list or dictionary; null if nothing was added.</summary>
    public object? GetJsonDataObject() => (object?)m_listData ?? m_dictData;

    /// <summary>Returns the keys in the order of the text; null if there are none.</summary>
    public List<string>? GetDictKeyList() => m_dictData is { Count: > 0 } ? [.. m_dictData.Keys] : null;

    public bool ContainsKey(string key) => m_dictData?.ContainsKey(key) ?? false;

    public DJsonData? GetJsonDataByKey(string key) => (DJsonData?)ByKey(key);

    public string? GetStringDataByKey(string key) => (string?)ByKey(key);

    public long GetInt64DataByKey(string key) => (long)(ByKey(key) ?? 0L);

    /// <summary>Returns the low 32 bits of an integer.</summary>
    public int GetIntDataByKey(string key) => (int)GetInt64DataByKey(key);

    /// <summary>Reads a value that was added as float. Parsed fractions are doubles, for which it throws.</summary>
    public float GetFloatDataByKey(string key) => (float)(ByKey(key) ?? 0f);

    public DJsonData? GetJsonDataByIndex(int index) => (DJsonData?)ByIndex(index);

    public string? GetStringDataByIndex(int index) => (string?)ByIndex(index);

    public long GetInt64DataByIndex(int index) => (long)(ByIndex(index) ?? 0L);

    /// <inheritdoc cref="GetIntDataByKey"/>
    public int GetIntDataByIndex(int index) => (int)GetInt64DataByIndex(index);

    /// <inheritdoc cref="GetFloatDataByKey"/>
    public float GetFloatDataByIndex(int index) => (float)(ByIndex(index) ?? 0f);

    public void AddDictData(string key, DJsonData value) => Set(key, value);

    public void AddDictData(string key, string value) => Set(key, value);

    public void AddDictData(string key, long value) => Set(key, value);

    public void AddDictData(string key, float value) => Set(key, value);

    /// <summary>Adds an element. Only works for parsed arrays.</summary>
    public void AddArrayData(DJsonData value) => m_listData?.Add(value);

    /// <inheritdoc cref="AddArrayData(DJsonData)"/>
    public void AddArrayData(string value) => m_listData?.Add(value);

    /// <inheritdoc cref="AddArrayData(DJsonData)"/>
    public void AddArrayData(long value) => m_listData?.Add(value);

    /// <inheritdoc cref="AddArrayData(DJsonData)"/>
    public void AddArrayData(float value) => m_listData?.Add(value);

    private object? ByKey(string key) => m_dictData?.GetValueOrDefault(key);

    private object? ByIndex(int index) => (uint)index < (uint)ArrayCount ? m_listData![index] : null;

    private void Set(string key, object value) => (m_dictData ??= [])[key] = value;
}
