namespace net;

/// <summary>Items from a purchase for money.</summary>
[Message(4328)]
public partial class CSNotifyChargeBooty { public ProtoResult Result; public CSBootyAwardList BootyList; }
