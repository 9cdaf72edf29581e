/*
 * Shows what a StationStep costs or why it is blocked, and runs the caller's action on a click.
 * Init has to be called again after every change of the step, since the button keeps the one it
 * was given.
 */
using Engine;

namespace Q9Game;

/// <summary>Raises a station or a piece of its gear, and tells what that takes.</summary>
public sealed class StationStepButton : UIWindowWidget
{
    [Child] private CostRow m_costs;
    private Button m_btnUpgrade;
    private ZorText m_textUpgrade, m_textCondition;
    private SceneObject m_goStepRed;
    private StationStep? m_step;
    private Action? m_raise;

    /// <param name="isNew">There is nothing yet to raise.</param>
    public void Init(StationStep step, bool isNew, Action raise)
    {
        (m_step, m_raise) = (step, raise);
        m_btnUpgrade.SceneObject.SetActive(!step.IsMax);
        UICommonCfg.SetSprite(m_btnUpgrade.Get<Image>(), step.IsTuPo ? "common_btn_median_yellow" : "common_btn_median_green");
        m_textUpgrade.Text = G.R(isNew ? TextDefine.LabelId21180609 : step.IsTuPo ? TextDefine.LabelId21180605 : TextDefine.LabelId21180606);
        // The highest level takes precedence over a hindrance; with neither, the line is blank.
        m_textCondition.Text = step.IsMax ? G.R(TextDefine.ID_LABEL_EQUIP_MAX_UPSTAR) : step.Hindrance ?? "";
        // A blocked step shows its reason in place of the costs.
        m_costs.ShowCosts(step.Hindrance is null ? [step.Item, step.Money] : []);
        m_goStepRed.SetActive(step.IsReady);
    }

    protected override void BindMemberProperty() => m_btnUpgrade.Clicked.Add(() =>
    {
        // The hindrance is tested before the price, so that a blocked step never reaches the item
        // check. Before Init m_step is null and a click does nothing; Init sets m_raise along with
        // it, which is why m_raise can be called here.
        if (m_step?.Hindrance is { } why) UISys.Mgr.ShowTipMsg(why);
        else if (m_step?.Item.Check() == true) m_raise!();
    });
}
