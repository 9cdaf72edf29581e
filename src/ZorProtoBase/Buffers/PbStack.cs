namespace ProtoBase;

/// <summary>Trace of a pack or unpack operation, for error messages.</summary>
public sealed class PbStack
{
    public readonly List<string> m_stack = [];

    public string TrackStack() => string.Join('.', m_stack);
}
