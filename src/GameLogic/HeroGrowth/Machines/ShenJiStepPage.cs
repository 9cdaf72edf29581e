using Engine;

namespace Q9Game;

/// <summary>Base of the pages to upgrade the selected machine. Their template is a <c>ShenJiStepSheet</c>.</summary>
public abstract class ShenJiStepPage : GrowthPage
{
    [Child] private AttrChangeList m_tfMyAttr, m_tfPlayerAttr;
    [Child] private CostRow m_goCost;
    private ZorText m_textName, m_textRank, m_textLimit;
    private SceneObject m_goRedDot;
    private Button m_btnStep;

    protected override int[] Events => [IShenJiUI_Event.UpdateShenJiData];

    /// <summary>Whether the button raises a level. Players do that many times in a row, and read the price of a stage.</summary>
    protected virtual bool RaisesLevel => false;

    private ShenJiData? Machine => (OwnerWindow as ShenJiMainUI)?.Chosen;

    /// <param name="own">List for the machine's own attributes.</param>
    /// <param name="bonus">List for the player's bonuses.</param>
    protected abstract void ShowMachine(ShenJiData machine, AttrChangeList own, AttrChangeList bonus);

    protected abstract void RequestUpgrade(ShenJiData machine);

    protected override void BindMemberProperty() => m_btnStep.AddSingleClick(
        () =>
        {
            if (Machine is { } machine)
                RequestUpgrade(machine);
        },
        () => RaisesLevel);

    protected override void RefreshUI()
    {
        if (Machine is not { } machine)
            return;

        m_textName.Text = G.R(TextDefine.ID_LABEL_SHENJI_NAME, machine.Index, machine.ShowName);
        ShowMachine(machine, m_tfMyAttr, m_tfPlayerAttr);
    }

    /// <param name="limit">Why the machine can't be upgraded; null if it can.</param>
    protected void ShowStep(string rank, Cost[] costs, string? limit, bool isRed)
    {
        m_textRank.Text = rank;
        m_textLimit.Text = limit ?? "";
        m_goCost.ShowsNames = true;
        m_goCost.ShowCosts(costs);
        m_btnStep.SceneObject.SetActive(limit is null);
        m_goRedDot.SetActive(isRed);
    }
}
