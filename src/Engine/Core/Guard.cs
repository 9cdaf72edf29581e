namespace Engine;

/// <summary>Runs callbacks so that a failure costs only the callback that failed.</summary>
public static class Guard
{
    /// <returns>False when the callback failed; the failure is logged with the owner's name.</returns>
    public static bool Run<T>(T owner, Action<T> callback)
    {
        try
        {
            callback(owner);
            return true;
        }
        catch (Exception e)
        {
            Log.Error(e, owner);
            return false;
        }
    }

    /// <inheritdoc cref="Run{T}"/>
    public static bool Run(Action callback)
    {
        try
        {
            callback();
            return true;
        }
        catch (Exception e)
        {
            Log.Error(e, callback.Target);
            return false;
        }
    }
}
