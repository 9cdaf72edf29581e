using Engine;

namespace Q9Game;

/// <summary>Whether a text could be shown, or what was missing.</summary>
public enum TextIDBinderResultType
{
    Succ = 0,
    NoLabel = 1,
    NoID = 2,
    Zero = 3,
}

/// <summary>Shows a text of the launcher in the label on the same object.</summary>
public sealed class StartupUITextIDBinder : Component
{
    public int m_textID;

    /// <summary>Whether "\n" in the text is replaced by a line break.</summary>
    public bool m_needNewline;

    public TextIDBinderResultType UpdateBindLabel()
    {
        if (SceneObject.Get<Label>() is not { } label)
            return TextIDBinderResultType.NoLabel;

        var text = StartupTextConfigMgr.Instance.GetText(m_textID);
        label.Text = m_needNewline ? text.Replace("\\n", "\n") : text;
        return text.Length > 0 ? TextIDBinderResultType.Succ : TextIDBinderResultType.NoID;
    }

    public void SetLabel(int id)
    {
        m_textID = id;
        UpdateBindLabel();
    }

    protected override void Awake() => UpdateBindLabel();
}
