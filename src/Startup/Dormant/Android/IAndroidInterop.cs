namespace Q9Game;

/// <summary>
/// Reaches the classes of an Android phone by their names. All that the game asks of the phone goes through here, on the main
/// thread. What the phone throws comes out as an exception.
/// </summary>
public interface IAndroidInterop
{
    /// <summary>A class, for its static members.</summary>
    /// <returns>Null when the package has none of this name.</returns>
    IAndroidObject? FindClass(string name);

    /// <returns>A new object; null when there is no such class.</returns>
    IAndroidObject? Create(string className);

    /// <param name="signature">The method's types as the phone writes them: "(Ljava/lang/String;)Z".</param>
    bool HasMethod(string className, string method, string signature, bool isStatic);

    void Vibrate();
}

/// <summary>An object or a class of the phone. Arguments are numbers, texts, flags and other such objects.</summary>
public interface IAndroidObject
{
    T? Call<T>(string method, params object[] args);

    void Call(string method, params object[] args);

    T? CallStatic<T>(string method, params object[] args);

    void CallStatic(string method, params object[] args);

    T? Get<T>(string field);

    T? GetStatic<T>(string field);

    void SetStatic(string field, object value);
}
