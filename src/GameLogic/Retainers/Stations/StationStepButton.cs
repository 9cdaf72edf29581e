namespace Q9Game;

/// <summary>Button that upgrades a station or a piece of its gear, with the price.</summary>
public sealed class StationStepButton : StepBar
{
    protected override bool NamesCosts => false;

    /// <param name="isNew">Whether this creates the piece of gear instead of upgrading it.</param>
    public void Init(StationStep step, bool isNew, bool isRed, Action upgrade)
    {
        var upgradeCaption = step.IsTuPo ? TextDefine.ID_BTN_GROWTH_ADVANCE : TextDefine.ID_BTN_GROWTH_LEVEL_UP;
        ShowStep(step.Price, isNew ? TextDefine.ID_BTN_MENKE_FORGE : upgradeCaption, isRed, () =>
        {
            if (step.Price?.Item.Check() == true)
                upgrade();
        });
        SetButton(step.IsTuPo ? "common_btn_median_yellow" : "common_btn_median_green");
        if (step.BlockedReason is { } reason)
            ShowCondition(reason);
    }
}
