using Engine;

namespace Q9Game;

/// <summary>Lets the player choose a number. Plus and minus repeat while they are held. Template element: <c>CountPicker</c>.</summary>
public sealed class CountPicker : UIWindowWidget
{
    /// <summary>Seconds that a button must be held before it repeats.</summary>
    private const float c_holdTime = 1;
    [Child("m_goAdd/Text")] private ZorText m_textAdd;
    [Child("m_goSubtract/Text")] private ZorText m_textSubtract;
    private ZorText m_textBuyNum;
    private Button m_btnMax;
    private SceneObject m_goAdd, m_goSubtract;
    private int m_most;
    private Func<int>? m_affordable;
    private Action? m_onChange;

    /// <summary>The step of the button that is held.</summary>
    private Action? m_heldStep;

    private float m_pressTime;

    public int Count { get; private set; } = 1;

    /// <summary>Messages at the largest and at the smallest number.</summary>
    public (TextDefine Most, TextDefine Least) Tips { get; set; } = (TextDefine.ID_LABEL_EQUIP_MAX_USE_NUM, TextDefine.ID_LABEL_EQUIP_MIN_USE_NUM);

    /// <param name="count">Shown without a check against the limits.</param>
    /// <param name="affordable">Number that the maximum button chooses, if it isn't <paramref name="most"/>.</param>
    public void Init(int count, int most, Action onChange, Func<int>? affordable = null)
    {
        m_most = Math.Max(0, most);
        m_onChange = onChange;
        m_affordable = affordable;
        SetCount(count);
    }

    /// <summary>Sets the number within its limits. It is at least 1, even if <see cref="Init"/> allowed none.</summary>
    public void Choose(int count) => SetCount(Math.Max(1, Math.Min(count, m_most)));

    protected override void BindMemberProperty()
    {
        m_btnMax.Clicked.Add(() => SetCount(Math.Min(m_most, Math.Max(1, m_affordable?.Invoke() ?? m_most))));
        BindStep(m_goAdd, () => Step(1, Count < m_most, Tips.Most));
        BindStep(m_goSubtract, () => Step(-1, Count != 1, Tips.Least));
    }

    protected override void OnUpdate()
    {
        if (m_heldStep is null)
            return;

        m_pressTime += GameTime.deltaTime;
        if (m_pressTime > c_holdTime)
            m_heldStep();
    }

    private void SetCount(int count)
    {
        Count = count;
        m_textBuyNum.Text = $"{count}";
        m_textAdd.Color = NumPicker.GetStepColor(count < m_most);
        m_textSubtract.Color = NumPicker.GetStepColor(count > 1);
        m_onChange?.Invoke();
    }

    private void BindStep(SceneObject button, Action step)
    {
        var trigger = button.GetOrAdd<EventTrigger>();
        trigger.Add(PointerKind.Down, _ => (m_heldStep, m_pressTime) = (step, 0));
        trigger.Add(PointerKind.Up, _ => m_heldStep = null);
        trigger.Add(PointerKind.Click, _ => step());
        Touchable.AddClickSound(button);
    }

    private void Step(int step, bool isPossible, TextDefine tip)
    {
        if (isPossible)
        {
            Choose(Count + step);
            return;
        }

        m_heldStep = null;
        UISys.Mgr.ShowTipMsg(tip);
    }
}
