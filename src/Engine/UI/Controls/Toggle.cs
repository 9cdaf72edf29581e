namespace Engine;

/// <summary>A switch. Its child "Mark" shows while it is on.</summary>
[Element(null, typeof(Image))]
public class Toggle : Selectable, IPointerClick
{
    private bool m_isOn;
    private ToggleGroup? m_group;

    /// <summary>Raised whenever the value changes, also from code.</summary>
    public Signal<bool> Changed { get; } = new();

    public bool IsOn
    {
        get => m_isOn;
        set => Set(value, raisesChanged: true);
    }

    /// <summary>Shown while the toggle is on.</summary>
    public SceneObject? Mark { get; set; }

    /// <summary>The group, of which at most one toggle is on; by default the nearest one above.</summary>
    public ToggleGroup? Group
    {
        get => m_group.OrNull();
        set
        {
            m_group?.Members.Remove(this);
            m_group = value;
            if (m_group is not null && !m_group.Members.Contains(this))
                m_group.Members.Add(this);
        }
    }

    /// <summary>Sets the value without raising <see cref="Changed"/>.</summary>
    public void SetSilently(bool isOn) => Set(isOn, raisesChanged: false);

    void IPointerClick.OnPointerClick(PointerEvent e)
    {
        if (IsUsable)
            IsOn = !m_isOn;
    }

    protected internal override void Awake()
    {
        Mark ??= Transform.FindDeep("Mark")?.SceneObject;
        Group = Group ?? SceneObject.GetInParents<ToggleGroup>();
        Mark?.SetActive(m_isOn);
    }

    protected internal override void OnDestroy() => Group = null;

    private void Set(bool isOn, bool raisesChanged)
    {
        if (m_isOn == isOn || (!isOn && Group is { AllowsNone: false } group && !group.HasOther(this)))
            return;

        m_isOn = isOn;
        Mark.OrNull()?.SetActive(isOn);
        if (isOn)
        {
            // The other toggles raise Changed first.
            Group?.SwitchOffOthers(this, raisesChanged);
        }

        if (raisesChanged)
            Changed.Raise(isOn);
    }
}

/// <summary>Keeps at most one of its toggles on.</summary>
public sealed class ToggleGroup : Component
{
    [field: Transient]
    internal List<Toggle> Members { get; } = [];

    /// <summary>The toggle that is on may be switched off.</summary>
    public bool AllowsNone { get; set; }

    public Toggle? Selected => Members.Find(static t => t.IsOn);

    internal bool HasOther(Toggle toggle) => Members.Exists(t => t.IsOn && !ReferenceEquals(t, toggle));

    internal void SwitchOffOthers(Toggle toggle, bool raisesChanged)
    {
        foreach (var other in Members.ToArray())
        {
            if (ReferenceEquals(other, toggle) || !other.IsOn)
                continue;

            if (raisesChanged)
                other.IsOn = false;
            else
                other.SetSilently(false);
        }
    }
}
