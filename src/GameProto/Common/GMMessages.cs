namespace net;

/// <summary>A debug command line for the server.</summary>
[Message(2012)]
public partial class CSGMReq
{
    [Text(256)] public string input;
    public uint GmUin;
}

[Message(2013)]
public partial class CSGMRes
{
    [Text(2048)] public string msg;
    public uint GmUin;
}
