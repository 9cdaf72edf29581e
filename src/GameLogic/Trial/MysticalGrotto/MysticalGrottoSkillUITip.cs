/*
 * Shows the gains handed to Init and runs the caller's callback when the window is destroyed, so
 * that whatever comes next waits for this one.
 */
using Engine;

namespace Q9Game;

/// <summary>The skills and buffs that the last stones have given.</summary>
public sealed class MysticalGrottoSkillUITip : UIWindow
{
    private const int c_mostInView = 5;
    private const float c_cardStep = 146;

    [Child] private UILoopListViewWidget<MysticalGrottoCard> m_cards;
    private Button m_btnClose;
    private Action? m_onClose;

    public override ModalType GetModalType() => ModalType.NormalHaveClose;

    public override bool IsSpecialAlphaUI() => true;

    public void Init(RandomSkillFace[] gains, Action onClose)
    {
        m_onClose = onClose;
        // The list grows with its cards up to the limit: 3 gains make it 438 high, 8 make it 730.
        m_cards.transform.Height = Math.Min(gains.Length, c_mostInView) * c_cardStep;
        m_cards.SetItems(gains.Length, (card, index) => card.Init(gains[index]));
    }

    protected override void BindMemberProperty() => m_btnClose.Clicked.Add(Close);

    protected override void OnCreate() => AudioSys.GameMgr.PlayUISoundEffect(SysEffectSoundID.SysSoundGetRewardUI);

    /// <summary>
    /// Null if the window goes before Init has run.
    /// </summary>
    protected override void OnDestroy() => m_onClose?.Invoke();
}
