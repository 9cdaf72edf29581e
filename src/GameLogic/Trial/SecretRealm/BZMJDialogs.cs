using Engine;

namespace Q9Game;

/// <summary>A small window of the secret realm. Nothing fills it.</summary>
public abstract class BZMJDialog : UIWindow
{
    private Button m_btnClose;

    public override ModalType GetModalType() => ModalType.NormalHaveClose;

    protected override void BindMemberProperty() => m_btnClose.Clicked.Add(Close);
}

/// <summary>The choice of skills.</summary>
public sealed class BZMJSkillSeletUI : BZMJDialog;

/// <summary>The places of the player's group.</summary>
public sealed class BZMJGroupRankUI : BZMJDialog;

/// <summary>What the places bring.</summary>
public sealed class BZMJRankAwardUI : BZMJDialog
{
    public override bool NeedBlur() => true;
}

/// <summary>The season's pass.</summary>
public sealed class BZMJZhanLingMainUI : BZMJDialog;
