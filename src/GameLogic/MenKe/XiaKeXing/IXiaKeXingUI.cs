/*
 * Declares the UI events that open the XiaKeXing main window and the XiaKeLing purchase.
 */
namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface IXiaKeXingUI
{
    void ShowXiaKeXingMainUI();

    void ShowBuyXiaKeLingUI();
}
