namespace Q9Game;

/// <summary>
/// The slot of a service: the one object that does the work of interface <typeparamref name="T"/> on this platform.
/// The static facades, whose names begin with D, call it, and answer a fixed default while the slot is empty.
/// </summary>
public abstract class BaseClsTemplate<T> where T : class
{
    protected static T? m_imp;

    public static void RegistImp(T imp) => m_imp = imp;
}
