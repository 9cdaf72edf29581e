namespace Q9Game;

/// <summary>Events that open the windows of the hero pass.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IXiaKeXingUI
{
    void ShowXiaKeXingMainUI();

    void ShowBuyXiaKeLingUI();
}
