namespace Q9Game;

/// <summary>Asks the server for what a feature must know of the player who has just logged in.</summary>
public interface ILoginData
{
    void OnLoginData();
}
