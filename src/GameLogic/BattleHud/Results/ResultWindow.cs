/*
 * Gives derived windows a verdict and a single way out. Dismiss raises the end button's click, so
 * both run the same handler, which closes the window and leaves the battle. The
 * CloseBattleResultUI event closes the window without leaving the battle.
 */
using Engine;

namespace Q9Game;

/// <summary>Base of plain result windows. Closing one leads to the home screen. Its template begins with a <c>MapResult</c>.</summary>
public abstract class ResultWindow : UIWindow
{
    private Image m_imgResult;
    private ZorText m_textResult;
    private Button m_btnEnd;

    public override bool IsSpecialAlphaUI() => true;

    public override bool IsFixedUI() => true;

    public override void Dismiss() => m_btnEnd.Clicked.Raise();

    protected void ShowVerdict(bool isWin)
    {
        UICommonCfg.SetSprite(m_imgResult, isWin ? "zd_board_jiesuan_tittle_gxtg" : "zd_board_jiesuan_tittle_tzjs");
        SetVerdict(isWin ? TextDefine.ID_TITLE_BATTLE_WON : TextDefine.ID_TITLE_BATTLE_LOST);
    }

    /// <summary>
    /// Changes the words alone and keeps the picture, for a verdict other than won or lost.
    /// </summary>
    protected void SetVerdict(TextDefine word) => m_textResult.Text = G.R(word);

    protected override void BindMemberProperty() => m_btnEnd.Clicked.Add(() =>
    {
        Close();
        BattleSys.Instance.LeaveBattle(jumpMain: true);
    });

    protected override void RegisterEvent() => AddUIEvent(IBattleUI_Event.CloseBattleResultUI, Close);

    /// <summary>
    /// A derived window that overrides this has to call the base, or HoldPause is skipped.
    /// </summary>
    protected override void OnCreate() => HoldPause();

    protected override void OnUpdate() => DEngineUtil.UnscaleUpdate(gameObject, Clock.UnscaledDeltaTime);
}
