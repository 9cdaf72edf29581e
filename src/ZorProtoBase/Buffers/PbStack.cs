namespace ProtoBase;

/// <summary>The trace that goes along with a pack or unpack; whoever reports a failure prints it.</summary>
public sealed class PbStack
{
    public readonly List<string> m_stack = [];

    public string TrackStack() => string.Join('.', m_stack);
}
