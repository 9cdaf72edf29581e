/*
 * Declares the events that open and refresh the share card.
 */
namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface IWeChatShareActUI
{
    void ShowWeChatShareActUI();

    void RefreshWeChatShareActUI();
}
