using BattleCore;
using net;
using ProtoBase;
using static ProtoBase.PbError;

namespace Q9Game;

/// <summary>Builds requests, decodes packages and copies records.</summary>
public static class ProtoUtil
{
    private static readonly Dictionary<ushort, CSPkg> s_pkgCache = [];
    private static readonly Dictionary<ushort, CSMiniPkg> s_miniPkgCache = [];
    private static readonly PbStack s_stack = new();
    private static uint m_MsgSequeue;

    /// <summary>Creates an empty request with the next sequence number.</summary>
    public static CSPkg BuildCSMsg(int cmdID)
    {
        var pkg = new CSPkg();
        pkg.Head.create();
        pkg.Head.Cmd = (ushort)cmdID;
        pkg.Head.Echo = GetNextSequeue();
        pkg.Body.create(cmdID);
        return pkg;
    }

    public static uint GetNextSequeue() => ++m_MsgSequeue;

    /// <returns>The shared package object of its command; null if the data can't be decoded.</returns>
    public static CSPkg? UnpackCSMsg(PbReadBuf srcBuf) => Unpack(s_pkgCache, srcBuf);

    /// <inheritdoc cref="UnpackCSMsg"/>
    public static CSMiniPkg? UnpackCSMiniMsg(PbReadBuf srcBuf) => Unpack(s_miniPkgCache, srcBuf);

    /// <summary>Copies a record in order to store it, because a received one is overwritten by the next of its kind.</summary>
    /// <param name="dest">The record to copy into; null creates one.</param>
    /// <returns>Null if the record can't be encoded.</returns>
    public static T? Copy<T>(T src, T? dest = null) where T : class, BProtoBaseStruct, new() => FProtoUtil.Copy(src, dest);

    private static TPkg? Unpack<TPkg>(Dictionary<ushort, TPkg> cache, PbReadBuf srcBuf) where TPkg : class, BProtoBaseStruct, new()
    {
        // Both kinds of heads have the command at this offset.
        const int cmdAt = 2;
        srcBuf.readUInt16(out var cmd, srcBuf.getUsedSize() + cmdAt);
        if (!cache.TryGetValue(cmd, out var pkg))
            cache.Add(cmd, pkg = new());

        var error = pkg.unpack(srcBuf, 0, s_stack);
        if (error == ErrorType.PB_NO_ERROR)
            return pkg;

        DLogger.EditorFatal("unpack msg failed, CmdID[{0}], error[{1}]", cmd, error);
        return null;
    }
}
