using System.Text;

namespace ProtoBase;

/// <summary>Buffer for the text output of records.</summary>
public sealed class PbPrintBuf
{
    public readonly StringBuilder sb = new();

    public string getVisualBuf() => sb.ToString();
}
