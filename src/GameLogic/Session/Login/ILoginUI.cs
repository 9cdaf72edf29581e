namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface ILoginUI
{
    void ShowMainLogin();
}
