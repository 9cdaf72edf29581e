/*
 * Carries the setting off of fireworks and the upgrading of the firework box, singly or by ten. A
 * request to fire names the firework and its text, and CSNotifyFireworkText tells which actor
 * fired what, how many and in which manner.
 */
namespace net;

[Message(6710)]
public partial class CSNotifyFireworksData
{
    public int FireworksBoxLevel;
    public int FireworksBoxProgress; // experience within the level
    public int FightValue;
    [Count<int>("FireworksCDCnt", 30)] public List<CSFireworksCDEntry> FireworksCDList;
}

[Record]
public partial class CSFireworksCDEntry
{
    public int FireworksID;
    /// <summary>
    /// An absolute time, so the remaining cooldown is this minus the current server time, and zero
    /// or less means ready.
    /// </summary>
    public int EndTime; // server seconds
}

[Message(6711)]
public partial class CSNotifyFireworkText
{
    public uint ActorGID;
    public int FireworksID;
    public byte FireworksCnt;
    public byte FireworksMethod; // 2: one after another
    /// <summary>
    /// Keep this limit equal to that of CSFireFireworksReq.FireworksText, whose text has to fit
    /// here.
    /// </summary>
    [Text(256)] public string FireworksText;
}

[Message(6712)]
public partial class CSFireFireworksReq { public int FireworksID; [Text(256)] public string FireworksText; }

[Message(6713)]
public partial class CSFireFireworksRes { public ProtoResult Result; }

[Message(6714)]
public partial class CSFireworksBoxUpgradeReq { public byte Reserve; }

[Message(6715)]
public partial class CSFireworksBoxUpgradeRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

[Message(6716)]
public partial class CSFireworksBoxTenUpgradeReq { public byte Reserve; }

[Message(6717)]
public partial class CSFireworksBoxTenUpgradeRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }
