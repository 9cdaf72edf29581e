/*
 * Covers two separate features that reward a store review. The guide, numbered from 11700, has its
 * own configuration, state and requests, first to report the comment and then to get the reward.
 * The activity, numbered 10080 and 10081, only has notifications here: a configuration with a
 * level limit, and the time of the claim.
 */
namespace net;

[Message(11700)]
public partial class CSStoreCommentGuideConfigNotify
{
    [Text(512)] public string IOSTextDesc;
    [Text(256)] public string AndroidRewardTextDesc;
    public CSBootyAwardList BootyAwardList;
    public uint AndroidDisplay; // 1: offered on Android too
}

[Message(11701)]
public partial class CSStoreCommentGuideDataNotify
{
    public byte IsOpen;
    /// <summary>
    /// Kept apart from IsGetAward because commenting and taking the reward are two requests: 1 here
    /// and 0 there is a reward still to be taken.
    /// </summary>
    public byte IsCommented;
    public byte IsGetAward;
}

[Message(11702)]
public partial class CSStoreCommentGuideCommentedReq { public byte Reverse; }

[Message(11703)]
public partial class CSStoreCommentGuideCommentedRes { public ProtoResult Result; }

[Message(11704)]
public partial class CSStoreCommentGuideGetAwardReq { public byte Reverse; }

[Message(11705)]
public partial class CSStoreCommentGuideGetAwardRes
{
    public ProtoResult Result;
    public CSBootyAwardList BootyAwardList;
}

[Message(10080)]
public partial class CSNotifyPingLunActCfg
{
    public byte IsOpen;
    public uint OpenLv;
    public CSBootyAwardList BootyLists;
}

[Message(10081)]
public partial class CSNotifyPingLunActData
{
    public int AwardTime; // server seconds; 0: not claimed
}
