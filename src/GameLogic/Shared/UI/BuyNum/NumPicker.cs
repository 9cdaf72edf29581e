using Engine;

namespace Q9Game;

/// <summary>
/// Number field with limits and buttons for plus and minus, which repeat while they are held.
/// Bound to a <c>NumPicker</c> node of the template.
/// </summary>
public sealed class NumPicker : UIWindowWidget
{
    /// <summary>Seconds that a button must be held before it repeats.</summary>
    private const float c_holdTime = 1;

    private static readonly Color s_useful = UICommonCfg.ParseColor("2b2622"), s_useless = UICommonCfg.ParseColor("2b262250");

    [Child("m_goAdd/Text")] private ZorText m_textAdd;
    [Child("m_goSubtract/Text")] private ZorText m_textSubtract;
    private InputField m_inputBuyNum;
    private SceneObject m_goAdd, m_goSubtract;
    private Button m_btnMax;
    private Action? m_onChange;
    private uint m_least;
    private int m_heldStep;
    private float m_pressTime;

    public uint Value { get; private set; }

    public uint Most
    {
        get;
        set
        {
            field = value;
            ShowSteps();
        }
    }

    /// <summary>Whether minus shows a message at the minimum.</summary>
    public bool HasMinimumMessage { get; set; } = true;

    public void Init(uint least, uint most, uint value, Action? onChange = null)
    {
        m_least = least;
        Most = most;
        m_onChange = onChange;
        SetValue(value);
    }

    /// <summary>Colour of a plus or minus sign, which is faint when it wouldn't change anything.</summary>
    public static Color GetStepColor(bool isUseful) => isUseful ? s_useful : s_useless;

    /// <summary>Whether the input is a number. If not, shows a message and sets the maximum.</summary>
    public bool CheckInput()
    {
        if (long.TryParse(m_inputBuyNum.Text, out _))
            return true;

        SetValue(Most);
        UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_COMMON_INPUT_TIPS);
        return false;
    }

    protected override void BindMemberProperty()
    {
        m_btnMax.Clicked.Add(() => SetValue(Most));
        m_inputBuyNum.Changed.Add(text =>
        {
            // A negative number chooses the maximum, or 0 where that is allowed.
            if (long.TryParse(text, out var typed))
                SetValue(typed < 0 && m_least > 0 ? Most : typed);
        });
        BindStep(m_goAdd, 1);
        BindStep(m_goSubtract, -1);
    }

    protected override void OnUpdate()
    {
        if (m_heldStep != 0 && (m_pressTime += GameTime.deltaTime) > c_holdTime)
            StepBy(m_heldStep);
    }

    private void BindStep(SceneObject button, int step)
    {
        var trigger = button.GetOrAdd<EventTrigger>();
        trigger.Add(PointerKind.Down, _ => (m_heldStep, m_pressTime) = (step, 0));
        trigger.Add(PointerKind.Up, _ => m_heldStep = 0);
        trigger.Add(PointerKind.Click, _ => StepBy(step));
        Touchable.AddClickSound(button);
    }

    private void StepBy(int step)
    {
        var before = Value;
        SetValue(Value + step);
        if (Value != before)
            return;

        m_heldStep = 0;
        if (step > 0)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_EQUIP_MAX_USE_NUM);
        else if (HasMinimumMessage)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_EQUIP_MIN_USE_NUM);
    }

    private void ShowSteps()
    {
        m_textAdd.Color = GetStepColor(Value < Most);
        m_textSubtract.Color = GetStepColor(Value > m_least);
    }

    private void SetValue(long value)
    {
        Value = (uint)Math.Max(m_least, Math.Min(value, Most));
        m_inputBuyNum.SetSilently($"{Value}");
        ShowSteps();
        m_onChange?.Invoke();
    }
}
