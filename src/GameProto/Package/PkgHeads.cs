namespace net;

/// <summary>What the two package heads share: they begin with the same ten bytes.</summary>
public interface IPkgHead : ProtoBaseStruct
{
    ushort Command { get; }
}

/// <summary>The head of requests and of the replies to them.</summary>
[Record]
public partial class CSPkgHead : IPkgHead
{
    [Default(12867)] public ushort Magic;
    public ushort Cmd;
    public uint PkgLen;
    public ushort Ver;

    /// <summary>The number of a request, which its reply repeats.</summary>
    public uint Echo;

    public uint SvrTime;

    ushort IPkgHead.Command => Cmd;
}

/// <summary>The short head that the server may put before a push. Its magic is 12868.</summary>
[Record]
public partial class CSMiniPkgHead : IPkgHead
{
    public ushort Magic, Cmd;
    public uint PkgLen;
    public ushort Ver;

    ushort IPkgHead.Command => Cmd;
}
