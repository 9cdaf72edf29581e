using net;

namespace Q9Game;

/// <summary>Events of martial arts: opening their windows, and the results of requests.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IWuXueUI
{
    void UpdateWuXueData();

    /// <param name="info">Null for the player's own art with this id.</param>
    void ShowWuXueDetailUI(uint wuxueId, WuXueInfo? info);

    /// <summary>Opens the details of the item that the art consumes.</summary>
    void ShowWuXueItemDetailUI(uint wuxueId);

    /// <summary>Opens a window that tells where the art is learned.</summary>
    void ShowWuXueFromDetailUI(uint wuxueId);

    void ShowWuXueZhaoShiUseUI(WuXueInstallPos pos);

    void InstallZhaoShiSuccess();

    void WuXueLvUpResult(bool success);

    void WuXueActiveResult(bool success);

    void ShowRuleUI(string content);
}
