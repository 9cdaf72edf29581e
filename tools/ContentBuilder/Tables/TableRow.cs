namespace ContentBuilder;

/// <summary>A row as it was written.</summary>
/// <param name="Cells">Text by column, without the empty ones.</param>
public sealed record TableRow(string File, int Line, IReadOnlyDictionary<string, string> Cells);
