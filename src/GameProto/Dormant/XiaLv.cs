namespace net;

[Message(4828)]
public partial class CSXiaLvShuangXiuReq { public uint MenPaiNpcID; }

[Message(4829)]
public partial class CSXiaLvShuangXiuRes { public ProtoResult Result; public CSBootyAwardList BootyList; }

[Message(4830)]
public partial class CSXiaLvRmvReq { public uint MenPaiNpcID; }

[Message(4831)]
public partial class CSXiaLvRmvRes { public ProtoResult Result; }
