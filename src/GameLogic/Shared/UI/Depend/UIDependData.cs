namespace Q9Game;

/// <summary>The templates that a window or widget class needs before it can open.</summary>
public sealed class UIDependData
{
    public string m_className { get; set; } = "";

    /// <summary>The base class; empty for none.</summary>
    public string m_parentName { get; set; } = "";

    /// <summary>Classes whose templates this class needs.</summary>
    public List<string> m_dependClassNames { get; set; } = [];

    /// <summary>Classes that this class uses without their own templates: only their dependencies count.</summary>
    public List<string> m_onlyUseDependClassNames { get; set; } = [];
}
