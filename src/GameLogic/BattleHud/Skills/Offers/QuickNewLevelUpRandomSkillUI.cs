namespace Q9Game;

/// <summary>The skill choice beside which the battle goes on: nobody keeps his teammates waiting.</summary>
public sealed class QuickNewLevelUpRandomSkillUI : SkillOfferUI<QuickNewLvUpSkillItem>
{
    protected override bool PausesBattle => false;

    public override ModalType GetModalType() => ModalType.NoneType;
}
