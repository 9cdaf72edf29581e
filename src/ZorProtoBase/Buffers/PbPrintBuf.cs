using System.Text;

namespace ProtoBase;

/// <summary>The text that records print themselves into.</summary>
public sealed class PbPrintBuf
{
    public readonly StringBuilder sb = new();

    public string getVisualBuf() => sb.ToString();
}
