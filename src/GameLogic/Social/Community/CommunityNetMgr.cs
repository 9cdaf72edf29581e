using net;

namespace Q9Game;

/// <summary>Keeps the places outside the game where its players meet.</summary>
public sealed class CommunityNetMgr : DataCenterModule<CommunityNetMgr>
{
    public IReadOnlyList<CSCommunityConfig> Communities { get; private set; } = [];

    public override void Init() => GameClient.Instance.ListenWithCopy<CSConmunityConfigData>(push => Communities = push.ConmunityConfigList[..push.CfgCount]);
}
