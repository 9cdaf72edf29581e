using static ProtoBase.PbError;

namespace net;

/// <summary>
/// The body of a package: the record that the head's command selects. Records are created when
/// <c>create</c> or <c>unpack</c> is first called with their command, and reused afterwards.
/// </summary>
[MessageUnion]
public partial class CSPkgBody
{
    // A dictionary instead of a field for each command, because most bodies only have one record.
    private readonly Dictionary<int, ProtoBaseMessage> m_members = new(1);

    public void create(int select) => GetOrCreate(select)?.create();

    public ErrorType pack(int select, PbWriteBuf destBuf, uint cutVer, PbStack stack)
    {
        if (m_members.TryGetValue(select, out var member))
            return member.pack(destBuf, cutVer, stack);

        return Make(select) is null ? ErrorType.PB_NO_ERROR : ErrorType.PB_ERR_ARG_IS_NULL;
    }

    public ErrorType unpack(int select, PbReadBuf srcBuf, uint cutVer, PbStack stack) =>
        GetOrCreate(select)?.unpack(srcBuf, cutVer, stack) ?? ErrorType.PB_NO_ERROR;

    /// <summary>Returns the record of a command; null if it hasn't been created.</summary>
    public ProtoBaseMessage? Find(int select) => m_members.GetValueOrDefault(select);

    private ProtoBaseMessage? GetOrCreate(int select)
    {
        if (m_members.TryGetValue(select, out var member))
            return member;

        member = Make(select);
        if (member is not null)
            m_members.Add(select, member);

        return member;
    }

    private T Get<T>(int select) where T : class => (T)m_members.GetValueOrDefault(select)!;

    private void Set(int select, ProtoBaseMessage? member)
    {
        if (member is null)
            m_members.Remove(select);
        else
            m_members[select] = member;
    }
}
