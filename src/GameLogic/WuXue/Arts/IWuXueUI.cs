using net;

namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface IWuXueUI
{
    void UpdateWuXueData();

    /// <param name="info">None: the player's own art of that id.</param>
    void ShowWuXueDetailUI(uint wuxueId, WuXueInfo? info);

    /// <summary>Tells of what the art consumes.</summary>
    void ShowWuXueItemDetailUI(uint wuxueId);

    /// <summary>Tells where the art is learned.</summary>
    void ShowWuXueFromDetailUI(uint wuxueId);

    void ShowWuXueZhaoShiUseUI(WuXueInstallPos pos);

    /// <summary>The player has looked at what he could raise.</summary>
    void OnWuXueSeen();

    void InstallZhaoShiSuccess();

    void WuXueLvUpResult(bool success);

    void WuXueActiveResult(bool success);

    void ShowRuleUI(string content);
}
