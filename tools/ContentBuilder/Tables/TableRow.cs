namespace ContentBuilder;

/// <summary>A row of a CSV file.</summary>
/// <param name="Cells">Texts of the cells that aren't empty, by column.</param>
public sealed record TableRow(string File, int Line, IReadOnlyDictionary<string, string> Cells);
