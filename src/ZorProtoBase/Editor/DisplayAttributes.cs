namespace DEditorUIRuntime;

/// <summary>The label of a type, field or value in an editor's property panel. The running game reads none of these.</summary>
[AttributeUsage(AttributeTargets.All)]
public sealed class DisplayName(string name, string toolTip = "") : Attribute
{
    public readonly string m_name = name, m_toolTip = toolTip;
}

/// <summary>A line beside the field.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class NextSeperator(float border = 1) : Attribute
{
    public readonly float m_border = border;
}

/// <summary>How many entries an array may have.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class ArrayLenLimit(int minLen, int maxLen) : Attribute
{
    public readonly int m_minLen = minLen, m_maxLen = maxLen;
}

public enum FileType
{
    FILE_NONE = 0,
    FILE_PREFAB = 1,
    FILE_EFFECT = 2,
    FILE_AUDIO_CLIP = 3,
    FILE_CURVE = 4,
    FILE_IMG = 5,
}

/// <summary>A text that is the path of a file to choose.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class SelectFile(FileType type) : Attribute
{
    public readonly FileType m_type = type;
}

/// <summary>Offers only some values of an enumeration: those that the filter allows for another property's value.</summary>
[AttributeUsage(AttributeTargets.Field, AllowMultiple = true)]
public sealed class ShowEnumSelect(string selectProperty, Type filterType) : Attribute
{
    public readonly string m_selectProperty = selectProperty;
    public readonly Type m_filterType = filterType;
}

/// <summary>Shows the field only while another property has the value.</summary>
[AttributeUsage(AttributeTargets.Field, AllowMultiple = true)]
public sealed class ShowSelect(string selectProperty, int value, bool essentialCond = false) : Attribute
{
    public readonly string m_selectProperty = selectProperty;
    public readonly int m_value = value;
    public readonly bool m_essentialCond = essentialCond;
}
