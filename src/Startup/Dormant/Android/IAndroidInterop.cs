namespace Q9Game;

/// <summary>
/// Calls Java classes of an Android phone by name. All calls of the game use it, on the main thread. Java exceptions are
/// thrown as .NET exceptions.
/// </summary>
public interface IAndroidInterop
{
    /// <summary>Finds a class, to use its static members.</summary>
    /// <returns>Null if the package has no class of this name.</returns>
    IAndroidObject? FindClass(string name);

    /// <returns>A new object; null when there is no such class.</returns>
    IAndroidObject? Create(string className);

    /// <param name="signature">JNI signature, such as "(Ljava/lang/String;)Z".</param>
    bool HasMethod(string className, string method, string signature, bool isStatic);

    void Vibrate();
}

/// <summary>A Java object or class. Arguments are numbers, strings, booleans and other such objects.</summary>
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
