using System.Numerics;
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>The road puzzle: the player turns tiles until a road leads from the hero to the captive, before the time is up.</summary>
public sealed class JieMiUI : MiniGameWindow
{
    /// <summary>Seconds for a puzzle if the tables set none.</summary>
    private const int c_defaultTime = 60;
    private const uint c_boomEffect = 166;

    /// <summary>Seconds that the hero takes for a tile, and from the explosion until the result and until its sound of defeat.</summary>
    private const float c_stepTime = 1, c_boomTime = 1.5f, c_defeatSoundTime = 0.5f;

    /// <summary>Scale of the figures relative to a tile, and width that the meadow adds to the board.</summary>
    private const float c_figureShare = 0.55f, c_border = 44;

    private readonly List<JieMiUIBoxItem> m_itemList = [];
    [Child("m_goPlayerIcon/m_goFigure")] private UIActorWidget m_hero;
    [Child("m_goEnd/m_goFigure")] private UIActorWidget m_captive;
    [Child] private GridLayout m_gridContent;
    [Child] private RectTransform m_goPlayerIcon, m_goEnd;
    private Transform m_tfEffectBoom;
    private SceneObject m_itemJieMi;
    private Image m_imgProgress, m_imgMeadow;
    private ZorText m_textLastTime;
    private Button m_btnStop;
    private JieMiBoard? m_board;
    private GameTimer? m_gameTimer;
    private int m_lastTime, m_totalTime; // seconds left, and in all
    private bool m_isGameOver;

    public void InitLevelData(uint levelID)
    {
        if (JieMiConfigMgr.Instance.GetJieMiConfig(levelID) is not { } level)
            return;

        m_board = JieMiBoard.Create(level);
        if (m_board is null)
        {
            DLogger.Warning("box config too short,boxDataString :{0} ", level.DataString);
            return;
        }

        m_gridContent.Cell = new(level.Size);
        m_gridContent.Columns = level.Col;
        m_isGameOver = false;
        m_imgMeadow.Rect.SizeDelta = (level.Size * new Vector2(level.Col, level.Row)) + new Vector2(c_border);
        AdjustIconNum(m_itemList, m_board.Types.Length, m_gridContent.Transform, m_itemJieMi);
        foreach (var (index, tile) in m_itemList.Index())
            tile.BindClickEvent(_ => OnClickBoxItem(index));

        ShowFigures(level);
        m_totalTime = level.Time < 1 ? c_defaultTime : level.Time;
        m_lastTime = m_totalTime;
        ShowLastTime();
        GameTimerMgr.Instance.DestroyTimer(ref m_gameTimer);
        GameTimerMgr.Instance.CreateLoopTimer(ref m_gameTimer, nameof(JieMiUI), 1, UpdateLastTime);
        CheckGameResult(m_board);
    }

    public override void Dismiss() => m_btnStop.Clicked.Raise();

    protected override void BindMemberProperty() =>
        m_btnStop.Clicked.Add(() => Question.Ask(TextDefine.ID_LABEL_COMM_TIP, G.R(TextDefine.ID_LABEL_QDXYX_NOTICE_CONTENT), GiveUp, "JieMiUIExitGame"));

    protected override void RaiseGameOver(bool isWin, bool isRepeat) => GameEvent.Get<IJieMiUI>().JiMiGameOver(isWin, isRepeat);

    protected override void OnDestroy()
    {
        GameTimerMgr.Instance.DestroyTimer(ref m_gameTimer);
        base.OnDestroy();
    }

    private static Vector2 GetTilePosition(JieMiConfig level, int index) =>
        level.Size * new Vector2((index % level.Col) - ((level.Col - 1) / 2f), ((level.Row - 1) / 2f) - (index / level.Col));

    private void ShowFigures(JieMiConfig level)
    {
        m_goPlayerIcon.AnchoredPosition = GetTilePosition(level, level.StartIndex);
        m_goEnd.AnchoredPosition = GetTilePosition(level, level.EndIndex);
        m_hero.UpdateMainPlayerModel(forbidden: true);
        m_hero.ChangeScale(level.Size * c_figureShare);
        if (JieMiConfigMgr.Instance.PetModelID is not 0 and var pet)
            m_captive.UpdateMonsterModel(pet, showIdle1: true);

        m_captive.ChangeScale(level.Size * c_figureShare);
    }

    private void OnClickBoxItem(int index)
    {
        if (m_isGameOver || m_board is null)
            return;

        AudioSys.GameMgr.PlayUISoundEffect(SysEffectSoundID.SysSoundClick);
        m_board.Rotate(index);
        CheckGameResult(m_board);
    }

    private void CheckGameResult(JieMiBoard board)
    {
        foreach (var (index, tile) in m_itemList.Index())
            tile.UpdateImg(board.Types[index], board.Turns[index], board.IsLinked(index));

        if (board.IsSolved && EndGame())
            WalkRoad(board.Level, board.FindRoad());
    }

    /// <returns>False if the game was over already.</returns>
    private bool EndGame()
    {
        if (m_isGameOver || IsDestroyed)
            return false;

        GameTimerMgr.Instance.DestroyTimer(ref m_gameTimer);
        m_isGameOver = true;
        return true;
    }

    private void WalkRoad(JieMiConfig level, Stack<int> road)
    {
        if (road.TryPop(out var tile))
            Tweens.MoveAnchored(m_goPlayerIcon, GetTilePosition(level, tile), c_stepTime).Then(() => WalkRoad(level, road));
        else
            ShowResult(isWin: true);
    }

    private void UpdateLastTime()
    {
        m_lastTime--;
        ShowLastTime();
        if (m_lastTime <= 0)
            Explode();
    }

    private void ShowLastTime()
    {
        m_imgProgress.FillAmount = (float)m_lastTime / m_totalTime;
        m_textLastTime.Text = $"{m_lastTime}S";
    }

    /// <summary>Ends the game early: as lost, or as won if the puzzle is solved and the hero is still on his way.</summary>
    private void GiveUp()
    {
        if (m_board is { IsSolved: true })
            ShowResult(isWin: true);
        else
            Explode();
    }

    private void Explode()
    {
        if (!EndGame())
            return;

        CreateUIEffect(c_boomEffect, m_tfEffectBoom, m_tfEffectBoom.SceneObject.Get<UIEffectSortingLayer>());
        StartCoroutine(nameof(Explode), Burn());

        System.Collections.IEnumerator Burn()
        {
            AudioSys.GameMgr.PlayUISoundEffect(SysEffectSoundID.SysSoundJieMiBaoZha2);
            yield return Wait.RealSeconds(c_defeatSoundTime);
            AudioSys.GameMgr.PlayUISoundEffect(SysEffectSoundID.SysSoundJieMiBaoDefeat);
            yield return Wait.RealSeconds(c_boomTime - c_defeatSoundTime);
            ShowResult(isWin: false);
        }
    }
}

/// <summary>A tile of the puzzle. Its road is lit while it is connected with the start.</summary>
public sealed class JieMiUIBoxItem : UIEventItem<JieMiUIBoxItem>
{
    /// <summary>Number of the road's sprite for each <see cref="JieMiBoxType"/>.</summary>
    private static readonly int[] s_pictures = [0, 1, 8, 4, 3, 6];

    private Image m_imgRoad;

    public void UpdateImg(JieMiBoxType type, int turns, bool isLink)
    {
        m_imgRoad.SceneObject.SetActive(type != JieMiBoxType.NONE);
        m_imgRoad.Transform.LocalEuler = new(0, 0, -90 * (turns % 4));
        if (type != JieMiBoxType.NONE)
            UICommonCfg.SetSprite(m_imgRoad, $"wx_game_mg_dl{s_pictures[(int)type]}_{(isLink ? 1 : 2)}");
    }
}
