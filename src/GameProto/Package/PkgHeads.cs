namespace net;

/// <summary>The common part of both package heads: their first ten bytes.</summary>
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

    /// <summary>Number of the request; the reply has the same one.</summary>
    public uint Echo;

    public uint SvrTime;

    ushort IPkgHead.Command => Cmd;
}

/// <summary>The short head, which the server can use for pushes. Its magic number is 12868.</summary>
[Record]
public partial class CSMiniPkgHead : IPkgHead
{
    public ushort Magic, Cmd;
    public uint PkgLen;
    public ushort Ver;

    ushort IPkgHead.Command => Cmd;
}
