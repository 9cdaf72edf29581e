using Engine;

namespace Q9Game;

public enum TextIDBinderResultType
{
    Succ = 0,
    NoLabel = 1,
    NoID = 2,
    Zero = 3,
}

/// <summary>Gives the label on the same object a text of the launcher.</summary>
public sealed class StartupUITextIDBinder : Component
{
    public int m_textID;

    /// <summary>"\n" in the text begins a new line.</summary>
    public bool m_needNewline;

    public TextIDBinderResultType UpdateBindLabel()
    {
        if (SceneObject.Get<Label>() is not { } label) return TextIDBinderResultType.NoLabel;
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
