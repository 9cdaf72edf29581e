/*
 * Lets the player pick a number between 1 and a daily limit, shows the cost, and hands the number
 * to the action that BindBuy stored for the feature. InitCfg supplies the limit, price and
 * currency after the window has opened. Each change of the number goes through ShowUseNum, which
 * keeps the field, the text and the cost in step. Holding plus or minus stores its step in
 * m_heldStep, and OnUpdate repeats it.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Asks how many of something the player buys. Held down, plus and minus go on by themselves.</summary>
public sealed class CommonBuyNumUI : UIWindow
{
    /// <summary>
    /// Seconds that a button must be held before its step repeats.
    /// </summary>
    private const float c_holdTime = 1;

    /// <summary>What a purchase does, by the feature that sells.</summary>
    private static readonly Dictionary<FuncType, Action<uint>> s_buy = [];

    private ZorText m_textTitle, m_textBuyNum, m_textSurplus, m_textUse, m_textCost, m_textCancel;
    private Button m_btnClose, m_btnMax, m_btnUse, m_btnCancel;
    private SceneObject m_goAdd, m_goSubtract;
    private Image m_imgCost;
    private uint m_useNum = 1, m_itemCntMax;
    private int m_singlePrice;
    private CurrencyType m_priceType;
    private FuncType m_funcType;

    /// <summary>The step of the button that is held.</summary>
    private Action? m_heldStep;

    private float m_pressTime;

    public override ModalType GetModalType() => ModalType.NormalHaveClose;

    public override bool NeedBlur() => true;

    /// <summary>Tells what a purchase does; the action takes the number.</summary>
    public static void BindBuy(FuncType type, Action<uint> buy) => s_buy[type] = buy;

    public void InitCfg(FuncType type, uint dailyCanBuyCnt, int singlePrice, CurrencyType priceType)
    {
        (m_funcType, m_itemCntMax, m_singlePrice, m_priceType) = (type, dailyCanBuyCnt, singlePrice, priceType);
        m_textSurplus.Text = G.R(TextDefine.LabelId21180153, dailyCanBuyCnt);
        UICommonCfg.SetSprite(m_imgCost, UICommonCfg.GetCurrencyIconName(priceType));
        ShowUseNum(m_useNum);
    }

    protected override void BindMemberProperty()
    {
        m_textTitle.Text = G.R(TextDefine.LabelId21180150);
        m_textUse.Text = G.R(TextDefine.LabelId21180151);
        m_textCancel.Text = G.R(TextDefine.LabelId21180152);
        m_btnClose.Clicked.Add(Close);
        m_btnCancel.Clicked.Add(Close);
        m_btnUse.Clicked.Add(Buy);
        m_btnMax.Clicked.Add(() => ShowUseNum(m_itemCntMax));
        BindStep(m_goAdd, AddGoodsNum);
        BindStep(m_goSubtract, SubtractGoodsNum);
    }

    protected override void OnUpdate()
    {
        if (m_heldStep is null) return;
        m_pressTime += GameTime.deltaTime;
        // Past the hold time the step runs once a frame, with no further pause.
        if (m_pressTime > c_holdTime) m_heldStep();
    }

    private void BindStep(SceneObject button, Action step)
    {
        var trigger = button.GetOrAdd<EventTrigger>();
        // Pressing only starts the clock; a short press counts through the click, which makes a
        // single step.
        trigger.Add(PointerKind.Down, _ => (m_heldStep, m_pressTime) = (step, 0));
        trigger.Add(PointerKind.Up, _ => m_heldStep = null);
        trigger.Add(PointerKind.Click, _ => step());
    }

    private void AddGoodsNum()
    {
        if (m_useNum < m_itemCntMax) ShowUseNum(m_useNum + 1);
        else StopAtLimit(TextDefine.LabelId21180154);
    }

    private void SubtractGoodsNum()
    {
        // The number is unsigned, so going below 0 would wrap to a huge value; stopping at 1
        // prevents that.
        if (m_useNum > 1) ShowUseNum(m_useNum - 1);
        else StopAtLimit(TextDefine.LabelId21180155);
    }

    private void StopAtLimit(TextDefine tip)
    {
        // Letting go of the held step keeps the tip from showing again in each frame while the
        // button is still down.
        m_heldStep = null;
        UISys.Mgr.ShowTipMsg(tip);
    }

    private void ShowUseNum(uint num)
    {
        m_useNum = num;
        m_textBuyNum.Text = num.ToString();
        // Multiplied as long, since an int could overflow: a price of 50000 times 100000 is
        // 5000000000.
        var cost = (long)m_singlePrice * num;
        // Without player data the money counts as 0, so any cost above 0 turns red.
        var isTooMuch = cost > (DataCenterSys.Instance.m_curPlayerData?.GetMoney(m_priceType) ?? 0);
        m_textCost.Text = isTooMuch ? $"<color=#cb3646>{cost}</color>" : cost.ToString();
    }

    private void Buy()
    {
        // A feature without a stored action buys nothing, and the window just closes.
        s_buy.GetValueOrDefault(m_funcType)?.Invoke(m_useNum);
        Close();
    }
}
