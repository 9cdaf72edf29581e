namespace net;

/// <summary>What a purchase for money gave.</summary>
[Message(4328)]
public partial class CSNotifyChargeBooty { public ProtoResult Result; public CSBootyAwardList BootyList; }
