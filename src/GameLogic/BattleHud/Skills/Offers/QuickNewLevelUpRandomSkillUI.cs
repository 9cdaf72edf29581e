namespace Q9Game;

/// <summary>Skill choice for teams, whose battle goes on meanwhile.</summary>
public sealed class QuickNewLevelUpRandomSkillUI : SkillOfferUI<QuickNewLvUpSkillItem>
{
    protected override bool PausesBattle => false;

    /// <summary>Escape is meant for the battle, which goes on behind this window.</summary>
    public override void Dismiss() => UISys.Mgr.GetWindow<BattleMainUI>()?.Dismiss();

    public override ModalType GetModalType() => ModalType.NoneType;
}
