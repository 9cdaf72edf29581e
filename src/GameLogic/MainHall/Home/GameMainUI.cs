namespace Q9Game;

/// <summary>The home screen. It lies under all other windows while no battle runs.</summary>
public sealed class GameMainUI : UIWindow
{
    [Child] private HomeHero m_goHero;

    public override ModalType GetModalType() => ModalType.NoneType;

    public override bool IsFixedUI() => true;

    protected override void OnVisible() => m_goHero.Greet();
}
