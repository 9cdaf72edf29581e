/*
 * Declares the UI events that announce changed data and open the compose window for a goods ID.
 */
namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface IWuXingLingUI
{
    void OnWuXingLingDataChange();

    void ShowWuXingLingComposeUI(uint goodsID);
}
