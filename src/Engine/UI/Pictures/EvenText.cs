namespace Engine;

/// <summary>Gives labels of the same name below it the same size: the smallest that any of them needs to fit.</summary>
public sealed class EvenText : Component
{
    [Transient] private readonly Dictionary<string, (int Frame, int Size)> m_sizes = [];

    /// <summary>Returns the common size; it is measured once a frame for each name. Labels that were drawn in another size are drawn again.</summary>
    internal int FindSize(Label label)
    {
        var name = label.SceneObject.Name;
        if (m_sizes.TryGetValue(name, out var known) && known.Frame == Clock.FrameCount)
            return known.Size;

        Label[] row = [.. SceneObject.GetAllInChildren<Label>().Where(other => other.BestFit && other.SceneObject.Name == name)];
        var size = row.Min(static other => TextLayout.FindSize(other.Text, other.Style, other.Rect.Rect));
        foreach (var other in row)
        {
            if (other != label && other.ShownSize != size)
                other.MarkMesh();
        }

        m_sizes[name] = (Clock.FrameCount, size);
        return size;
    }
}
