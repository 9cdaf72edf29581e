namespace Q9Game;

/// <summary>
/// Base of the static facades for services, whose names begin with D. They call the registered implementation of interface
/// <typeparamref name="T"/>, and return a default value if there is none.
/// </summary>
public abstract class BaseClsTemplate<T> where T : class
{
    protected static T? m_imp;

    public static void RegistImp(T imp) => m_imp = imp;
}
