namespace Q9Game;

/// <summary>A feature that requests data from the server after each login of a role.</summary>
public interface ILoginData
{
    void OnLoginData();
}
