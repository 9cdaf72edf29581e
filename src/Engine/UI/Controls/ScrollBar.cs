namespace Engine;

/// <summary>Shows which part of a content is in view, by the place and length of its handle.</summary>
public sealed class ScrollBar : Track
{
    private float m_value, m_size = 0.2f;

    /// <summary>Raised whenever the value changes, also from code.</summary>
    public Signal<float> Changed { get; } = new();

    /// <summary>Position of the handle from 0 to 1.</summary>
    public float Value
    {
        get => m_value;
        set
        {
            var old = m_value;
            SetSilently(value);
            if (m_value != old)
                Changed.Raise(m_value);
        }
    }

    /// <summary>The handle's length as a share of the track. It never gets too short to be grabbed.</summary>
    public float Size
    {
        get => m_size;
        set
        {
            m_size = Math.Clamp(value, 0.05f, 1);
            Show();
        }
    }

    /// <summary>Sets the value without raising <see cref="Changed"/>.</summary>
    public void SetSilently(float value)
    {
        if (!float.IsNaN(value))
        {
            m_value = Math.Clamp(value, 0, 1);
            Show();
        }
    }

    protected override float Center => (m_value * (1 - m_size)) + (m_size / 2);

    protected override void OnMoved(float part) => Value = m_size < 1 ? (part - (m_size / 2)) / (1 - m_size) : 0;

    protected override void Show()
    {
        if (Handle.OrNull() is { } handle)
        {
            var from = m_value * (1 - m_size);
            PutBetween(handle, from, from + m_size);
        }
    }
}
