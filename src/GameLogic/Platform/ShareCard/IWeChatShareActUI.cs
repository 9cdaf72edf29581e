namespace Q9Game;

/// <summary>Events of the share card.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IWeChatShareActUI
{
    void ShowWeChatShareActUI();

    void RefreshWeChatShareActUI();
}
