/*
 * Carries the player's requests for a channel gift and for a new motto, name or body type, each
 * paired with an answer. The limits of Sign (128) and RoleName (64) equal those in CSRoleBaseData,
 * so change them together.
 */
namespace net;

[Message(4700)]
public partial class CSGetChannelGiftReq { [Text(30)] public string Seq; }

[Message(4701)]
public partial class CSGetChannelGiftRes
{
    public ProtoResult Result;
    /// <summary>
    /// What the gift contained; the other answers here hold a result alone.
    /// </summary>
    public CSBootyAwardList BootyAwardList;
}

[Message(2026)]
public partial class CSSetPersonalSignReq { [Text(128)] public string Sign; }

[Message(2027)]
public partial class CSSetPersonalSignRes { public ProtoResult Result; }

[Message(18014)]
public partial class CSNotifyCheckResult { public ProtoResult Result; }

[Message(2037)]
public partial class CSRoleModifyBodyTypeReq { public byte BodyType, IsUseFreeTime; }

[Message(2038)]
public partial class CSRoleModifyBodyTypeRes { public ProtoResult Result; }

[Message(2033)]
public partial class CSRoleRenameReq { [Text(64)] public string RoleName; }

[Message(2034)]
public partial class CSRoleRenameRes { public ProtoResult Result; }
