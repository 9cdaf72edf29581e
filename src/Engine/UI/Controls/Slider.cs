namespace Engine;

/// <summary>A value between two ends, shown by the node "Fill" and moved by the node "Handle", where there are such.</summary>
public sealed class Slider : Track
{
    private float m_min, m_max = 1, m_value;
    private bool m_isWhole;

    /// <summary>Raised whenever the value changes, also from code.</summary>
    public Signal<float> Changed { get; } = new();

    public float Min
    {
        get => m_min;
        set => SetEnds(value, m_max);
    }

    public float Max
    {
        get => m_max;
        set => SetEnds(m_min, value);
    }

    /// <summary>The current value. The setter clamps it to the ends, and ignores NaN.</summary>
    public float Value
    {
        get => m_value;
        set
        {
            if (TrySetValue(value))
                Changed.Raise(m_value);
        }
    }

    /// <summary>Whether the value is rounded to a whole number.</summary>
    public bool IsWhole
    {
        get => m_isWhole;
        set
        {
            m_isWhole = value;
            Value = m_value;
        }
    }

    /// <summary>The value as a fraction of the way between both ends.</summary>
    public float Part => m_max > m_min ? (m_value - m_min) / (m_max - m_min) : 0;

    public RectTransform? Fill { get; set; }

    /// <summary>Sets the value without raising <see cref="Changed"/>.</summary>
    public void SetSilently(float value) => TrySetValue(value);

    protected internal override void Awake()
    {
        Fill ??= Transform.FindDeep("Fill") as RectTransform;
        base.Awake();
    }

    protected override float Center => Part;

    protected override void OnMoved(float part) => Value = m_min + (part * (m_max - m_min));

    protected override void Show()
    {
        if (Handle.OrNull() is { } handle)
            PutBetween(handle, Part, Part);

        if (Fill.OrNull() is not { } fill)
            return;

        if (fill.Get<Image>() is { Type: ImageType.Filled } image)
            image.FillAmount = Part;
        else
            PutBetween(fill, 0, Part);
    }

    private void SetEnds(float min, float max)
    {
        m_min = min;
        m_max = max;
        Value = m_value;
        Show();
    }

    /// <summary>Returns false when the value stays the same.</summary>
    private bool TrySetValue(float value)
    {
        if (float.IsNaN(value))
            return false;

        value = Math.Clamp(m_isWhole ? MathF.Round(value) : value, m_min, Math.Max(m_min, m_max));
        if (value == m_value)
            return false;

        m_value = value;
        Show();
        return true;
    }
}
