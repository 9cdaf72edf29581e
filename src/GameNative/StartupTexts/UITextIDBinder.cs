/*
 * Fills the label once on Awake; a later change of m_textID shows only after another call of
 * UpdateBindLabel.
 */
using Engine;

namespace Q9Game;

/// <summary>Shows a text of <see cref="TarvTextConfigMgr"/> in the label on the same object.</summary>
public sealed class UITextIDBinder : Component
{
    public int m_textID;

    public TextIDBinderResultType UpdateBindLabel()
    {
        if (SceneObject.Get<Label>() is not { } label)
            return TextIDBinderResultType.NoLabel;

        // With ID 0 the label keeps the text it already has.
        if (m_textID == 0)
            return TextIDBinderResultType.Zero;

        var text = TarvTextConfigMgr.Instance.GetText(m_textID);
        // A missing or empty text shows up as its ID, such as id:42.
        label.Text = string.IsNullOrEmpty(text) ? $"id:{m_textID}" : text;
        return string.IsNullOrEmpty(text) ? TextIDBinderResultType.NoID : TextIDBinderResultType.Succ;
    }

    protected override void Awake() => UpdateBindLabel();
}
