/*
 * Covers refining: practice, the breakthrough with optional items, and the use of pills. The
 * practice and breakthrough answers carry no new values; experience, state and level are found in
 * the data notification. A breakthrough answer has both Result and IsSucc, because an accepted
 * attempt can still fail by chance.
 */
namespace net;

[Message(13300)]
public partial class CSJingJieDataNotify
{
    /// <summary>
    /// Practice spends XiuWei and earns Exp.
    /// </summary>
    public uint XiuWei, Exp;
    public byte State; // 1 to 5 within the realm
    public uint Level;
}

[Message(13301)]
public partial class CSJingJiePracticeReq { public byte Num; }

[Message(13302)]
public partial class CSJingJiePracticeRes { public ProtoResult Result; }

[Message(13303)]
public partial class CSJingJiePojingReq { [Count<uint>("Num", 6)] public List<CSJingJieItem> ItemList; }

[Record]
public partial class CSJingJieItem { public uint ItemID, ItemNum; }

[Message(13304)]
public partial class CSJingJiePojingRes { public ProtoResult Result; public byte IsSucc; }

[Message(13305)]
public partial class CSJingJieDanYaoUseCustomReq
{
    [Count<uint>("DanYaoListLen", 64)] public List<CSJingJieDanYaoUseEntry> DanYaoList;
}

[Record]
public partial class CSJingJieDanYaoUseEntry { public uint DanYaoItemID, UseCnt; }

[Message(13306)]
public partial class CSJingJieDanYaoUseCustomRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }
