namespace Q9Game;

/// <summary>Banner that greets the player when he has joined a sect.</summary>
public sealed class MenPaiEnterTipsUI : UIWindow
{
    public override bool IsBanner => true;

    public override UIWindowType GetWindowType() => UIWindowType.WindowTop;

    public override ModalType GetModalType() => ModalType.NoneType;

    protected override void OnCreate() => AudioSys.GameMgr.PlayUISoundEffect(SysEffectSoundID.SysSoundEnterMenPai);
}
