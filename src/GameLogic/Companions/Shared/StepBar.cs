using Engine;

namespace Q9Game;

/// <summary>Bottom of an upgrade page: price and button, or a text in their place. Bound to a <c>StepBar</c> node of the template.</summary>
public class StepBar : UIWindowWidget
{
    [Child] private CostRow m_costs;
    private Button m_btnStep;
    private ZorText m_textStep, m_textNoStep;
    private SceneObject m_goStep, m_goStepRed;
    private Action? m_step;
    private TextDefine m_caption;

    /// <summary>Whether the costs show the items' names, which takes more room.</summary>
    protected virtual bool NamesCosts => true;

    /// <summary>Whether the button raises a level. Players do that many times in a row, and read the price of a star, a look or an awakening.</summary>
    private bool IsLevelUp => m_caption is TextDefine.ID_BTN_LEVEL_UP or TextDefine.ID_BTN_GROWTH_LEVEL_UP;

    /// <summary>Shows the next upgrade with its price and button.</summary>
    /// <param name="price">Null at the highest level, which is shown as a text.</param>
    public void ShowStep(StepPrice? price, TextDefine caption, bool isRed, Action step)
    {
        m_caption = caption;
        ShowMessage(price is null ? G.R(TextDefine.ID_TIPS_HORSE_LV_LIMIT) : "");
        m_costs.ShowCosts(price?.Costs ?? []);
        m_textStep.Text = G.R(caption);
        m_step = step;
        m_goStepRed.SetActive(isRed);
    }

    /// <summary>Shows a text instead of price and button; an empty one brings them back.</summary>
    public void ShowMessage(string reason)
    {
        m_textNoStep.Text = reason;
        m_goStep.SetActive(reason.Length == 0);
    }

    protected override void BindMemberProperty()
    {
        m_costs.ShowsNames = NamesCosts;
        m_btnStep.AddSingleClick(() => m_step?.Invoke(), () => IsLevelUp);
    }

    protected void SetButton(string sprite) => UICommonCfg.SetSprite(m_btnStep.Get<Image>(), sprite);

    /// <summary>Shows a condition instead of the price.</summary>
    protected void ShowCondition(string condition)
    {
        m_textNoStep.Text = condition;
        m_costs.ShowCosts();
    }
}
