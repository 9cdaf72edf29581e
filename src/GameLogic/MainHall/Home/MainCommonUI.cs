/*
 * Holds the player's card, the team invitation button and the foldable bar. CheckIconScrollView is
 * the one place that sizes the bar; it runs at creation, after a tap on the arrow and whenever a
 * button's visibility may have changed.
 */
using Engine;

namespace Q9Game;

/// <summary>Overlay of the chapter page and the world map: the player's card, and a bar of buttons that can be folded.</summary>
public sealed class MainCommonUI : UIWindowWidget
{
    private static readonly Type[] s_buttons =
    [
        typeof(MainLvPageAchieveBtn), typeof(MainLvPageRankBtn), typeof(MainLvPageMailBtn), typeof(MainLvPageFriendBtn), typeof(MainLvPageSkillMapBtn),
    ];

    private const float c_foldTime = 0.15f;

    /// <summary>Whether the bar is collapsed. Static, because the home screen is recreated after each battle.</summary>
    private static bool s_isFolded;

    private SceneObject m_itemRoleNode;
    private RectTransform m_rectIconScrollView, m_tfContent, m_itemIcon;
    private Button m_btnIconScrollView;
    private List<MainLevelPageBtnBase> m_buttons = [];

    protected override void BindMemberProperty()
    {
        CreateWidget<LevelPageRoleInfoUI>(m_itemRoleNode);
        var invitations = CreateWidget<TeamInviteButton>("m_btnTeamInvite");
        invitations.Refresh();
        // Jumps only while the chapter tab is current, since this overlay is also shown on the
        // world map.
        invitations.OnTouched = () =>
        {
            if (OwnerWindow is GameMainUI { CurrentTab: GameMainButton.BtnChallenge })
                UIJumpMsg.Instance.JumpUI(UiWindowIdEnum.MainLevelPage);
        };
        m_buttons = MainLevelPageBtnBase.CreateAll(this, s_buttons, m_tfContent, m_itemIcon.SceneObject);
        m_btnIconScrollView.Clicked.Add(() =>
        {
            s_isFolded = !s_isFolded;
            CheckIconScrollView();
        });
    }

    protected override void RegisterEvent() => AddUIEvent(ILevelUI_Event.OnRefreshMainLevelPageBtn, CheckIconScrollView);

    protected override void OnCreate() => CheckIconScrollView();

    private void CheckIconScrollView()
    {
        var count = m_buttons.Count(static button => button.Visible);
        // With a single button the bar is equally wide folded or not, so the arrow would do
        // nothing.
        m_btnIconScrollView.SceneObject.SetActive(count > 1);
        m_btnIconScrollView.Transform.LocalScale = new(s_isFolded ? -1 : 1, 1, 1);
        var bar = m_rectIconScrollView;
        // Folded, the bar keeps room for one button. With 5 visible buttons and icons 100 wide it
        // measures 500 open and 100 folded; with none it is 0 either way.
        var width = (s_isFolded ? Math.Min(count, 1) : count) * m_itemIcon.SizeDelta.X;
        Tweens.CancelAll(bar.SceneObject);
        // Starts from the present width, so a tap in the middle of folding turns back without a
        // jump.
        Tweens.Value(bar.SceneObject, bar.SizeDelta.X, width, c_foldTime, value => bar.SizeDelta = bar.SizeDelta with { X = value });
    }
}
