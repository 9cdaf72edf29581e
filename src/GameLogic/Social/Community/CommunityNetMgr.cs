/*
 * Keeps the list from the server's latest push, which replaces the one before; it is empty until
 * the first push.
 */
using net;

namespace Q9Game;

/// <summary>Stores the game's communities on other platforms.</summary>
public sealed class CommunityNetMgr : DataCenterModule<CommunityNetMgr>
{
    public IReadOnlyList<CSCommunityConfig> Communities { get; private set; } = [];

    public override void Init() => GameClient.Instance.ListenWithCopy<CSConmunityConfigData>(push => Communities = push.ConmunityConfigList);
}
