namespace Q9Game;

/// <summary>What a class of the windows can't open without.</summary>
public sealed class UIDependData
{
    public string m_className { get; set; } = "";

    /// <summary>The class that it builds on; empty for none.</summary>
    public string m_parentName { get; set; } = "";

    /// <summary>Classes whose templates it needs.</summary>
    public List<string> m_dependClassNames { get; set; } = [];

    /// <summary>Classes that it uses without their own templates: only what those need counts.</summary>
    public List<string> m_onlyUseDependClassNames { get; set; } = [];
}
