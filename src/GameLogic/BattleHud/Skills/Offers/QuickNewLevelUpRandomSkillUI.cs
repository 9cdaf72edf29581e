namespace Q9Game;

/// <summary>The skill choice beside which the battle goes on: nobody keeps his teammates waiting.</summary>
public sealed class QuickNewLevelUpRandomSkillUI : SkillOfferUI<QuickNewLvUpSkillItem>
{
    protected override bool PausesBattle => false;

    /// <summary>The battle runs beside it, and can be paused.</summary>
    public override void Dismiss() => UISys.Mgr.GetWindow<BattleMainUI>()?.Dismiss();

    public override ModalType GetModalType() => ModalType.NoneType;
}
