using BattleCore;
using net;
using ProtoBase;
using static ProtoBase.PbError;

namespace Q9Game;

/// <summary>Builds requests, reads packages and copies records.</summary>
public static class ProtoUtil
{
    private static readonly Dictionary<ushort, CSPkg> m_pkgCache = [];
    private static readonly Dictionary<ushort, CSMiniPkg> m_miniPkgCache = [];
    private static readonly PbStack m_stack = new();
    private static uint m_MsgSequeue;

    /// <summary>A request to fill and send.</summary>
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

    /// <returns>The one package object of its command; null when the data is none.</returns>
    public static CSPkg? UnpackCSMsg(PbReadBuf srcBuf) => Unpack(m_pkgCache, srcBuf);

    /// <inheritdoc cref="UnpackCSMsg"/>
    public static CSMiniPkg? UnpackCSMiniMsg(PbReadBuf srcBuf) => Unpack(m_miniPkgCache, srcBuf);

    /// <summary>Copies a record to keep it: a received one is overwritten by the next of its kind.</summary>
    /// <param name="dest">Takes the copy; a new record when there is none.</param>
    /// <returns>Null when the record can't be packed.</returns>
    public static T? Copy<T>(T src, T? dest = null) where T : class, BProtoBaseStruct, new() => FProtoUtil.Copy(src, dest);

    private static TPkg? Unpack<TPkg>(Dictionary<ushort, TPkg> cache, PbReadBuf srcBuf) where TPkg : class, BProtoBaseStruct, new()
    {
        const int cmdAt = 2;
        srcBuf.readUInt16(out var cmd, srcBuf.getUsedSize() + cmdAt);
        if (!cache.TryGetValue(cmd, out var pkg)) cache.Add(cmd, pkg = new());
        var error = pkg.unpack(srcBuf, 0, m_stack);
        if (error == ErrorType.PB_NO_ERROR) return pkg;
        DLogger.EditorFatal("unpack msg failed, CmdID[{0}], error[{1}]", cmd, error);
        return null;
    }
}
