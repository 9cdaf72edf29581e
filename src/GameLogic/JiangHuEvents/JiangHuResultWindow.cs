/*
 * Serves as the base for the result windows of world map battles. InitUI sets the title and the
 * verdict and then calls the subclass's Fill; the end button closes the window and leaves the
 * battle.
 */
using Engine;
using net;

namespace Q9Game;

/// <summary>What came of a battle of the world map. Closing it leads back there. Its template begins with a <c>MapResult</c>.</summary>
public abstract class JiangHuResultWindow : UIWindow
{
    private Image m_imgResult;
    private ZorText m_textResult;
    private Button m_btnEnd;

    public override bool IsSpecialAlphaUI() => true;

    public override bool IsFixedUI() => true;

    /// <summary>
    /// Takes the same way as the end button, so the battle is left too.
    /// </summary>
    public override void Dismiss() => m_btnEnd.Clicked.Raise();

    public void InitUI(CSFinLevelRes resData)
    {
        var isWin = resData.IsWin == 1;
        UICommonCfg.SetSprite(m_imgResult, isWin ? "zd_board_jiesuan_tittle_gxtg" : "zd_board_jiesuan_tittle_tzjs");
        SetVerdict(isWin ? TextDefine.ID_TITLE_BATTLE_WON : TextDefine.ID_TITLE_BATTLE_LOST);
        // Comes last, so that a subclass can replace the verdict through SetVerdict.
        Fill(resData);
    }

    protected abstract void Fill(CSFinLevelRes resData);

    protected void SetVerdict(TextDefine word) => m_textResult.Text = G.R(word);

    protected override void BindMemberProperty() => m_btnEnd.Clicked.Add(() =>
    {
        Close();
        BattleSys.Instance.LeaveBattle(true);
    });

    protected override void RegisterEvent() => AddUIEvent(IBattleUI_Event.CloseBattleResultUI, Close);

    protected override void OnCreate() => HoldPause();

    /// <summary>
    /// The window holds a pause, so it is moved on by unscaled time, which a stopped game clock
    /// doesn't halt.
    /// </summary>
    protected override void OnUpdate() => DEngineUtil.UnscaleUpdate(gameObject, Clock.UnscaledDeltaTime);
}
