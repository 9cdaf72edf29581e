using System.Numerics;
using Engine;
using net;

namespace Q9Game;

/// <summary>The dice board. The server throws the dice and sets the position of the piece; the client only animates its way.</summary>
public sealed class GreatAdventurePage : GrowthPage
{
    /// <summary>Steps from one corner of the square board to the next.</summary>
    private const int c_side = 5;
    /// <summary>Number of fields, and of dice that can be thrown at once.</summary>
    private const int c_gridNum = 4 * c_side, c_maxDice = 5;
    /// <summary>Size of a field, seconds for which the dice roll and until the piece starts, and height of its hops.</summary>
    private const float c_gridSize = 116, c_tumbleTime = 0.53f, c_diceTime = 1.03f, c_hop = 34;

    private readonly List<GreatAdventureGridItem> m_gridItems = [];
    private readonly List<RollDice> m_dice = [];
    [Child("m_tfPiece/figure")] private SkeletonRenderer m_figure;
    private RectTransform m_tfGrids, m_tfDice, m_tfPiece;
    private SceneObject m_itemGrid, m_itemDie, m_goRoundRed, m_goEmblem;
    private Button m_btnDice, m_btnAddDice, m_btnRoundAward;
    private Toggle m_toggleJumpAnim, m_toggleFiveDice;
    private ZorText m_textDice, m_textRound;
    private int m_currGridID;
    private bool m_isRolling;

    protected override int[] Events => [IGreatAdventureUI_Event.GreatAdventureRefreshRed];

    private static GreatAdventureDataMgr Data => GreatAdventureDataMgr.Instance;

    private static IGreatAdventureUI UI => GameEvent.Get<IGreatAdventureUI>();

    protected override void BindMemberProperty()
    {
        m_btnDice.AddSingleClick(OnClickDiceBtn);
        m_btnAddDice.Clicked.Add(static () => UI.RefreshJumpPage(GreatAdventurePageEnum.GreatAdventureGiftPackPage));
        m_btnRoundAward.Clicked.Add(static () => UI.ShowGreatAdventureRoundUI());
        m_toggleJumpAnim.SetSilently(Data.IsJumpAni);
        m_toggleFiveDice.SetSilently(Data.IsFiveDice);
        m_toggleJumpAnim.Changed.Add(static isOn => Data.IsJumpAni = isOn);
        m_toggleFiveDice.Changed.Add(static isOn => Data.IsFiveDice = isOn);
    }

    protected override void RegisterEvent()
    {
        base.RegisterEvent();
        AddUIEvent<List<int>>(IGreatAdventureUI_Event.GreatAdventureMove, PlayCurrentDiceAni);
    }

    protected override void OnCreate()
    {
        AdjustIconNum(m_gridItems, c_gridNum, m_tfGrids, m_itemGrid);
        for (var i = 0; i < c_gridNum; i++)
            m_gridItems[i].transform.AnchoredPosition = GetFieldPosition(i);

        EndMove();
        // If the page closes while the piece moves, the reward is shown then.
        HoldRewards(Data.ShowAward);
    }

    protected override void RefreshUI()
    {
        m_textDice.Text = $"{GreatAdventureDataMgr.Dice}";
        m_goRoundRed.SetActive(Data.GreatAdventureRoundRed());
        m_textRound.Text = Data.GetRecentlyGreatAdventurRoundAward() is { } next
            ? $"{Data.Laps}/{next.CompleteCnt}"
            : G.R(TextDefine.ID_LABEL_ADVENTURE_ALL_DONE);
    }

    /// <summary>Position of a field. The fields run clockwise from the lower left corner.</summary>
    private static Vector2 GetFieldPosition(int grid)
    {
        var place = new Vector2(-c_side / 2f, (grid % c_side) - (c_side / 2f));
        for (var turn = 0; turn < grid / c_side; turn++)
            place = new(place.Y, -place.X);

        return place * c_gridSize;
    }

    private static CSChessboardGridEntry? FindGrid(int grid) => Data.Board?.ChessboardData.ElementAtOrDefault(grid);

    private void OnClickDiceBtn()
    {
        var held = (int)GreatAdventureDataMgr.Dice;
        if (held == 0)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_ADVENTURE_NO_DICE);
        else if (!m_isRolling)
            GreatAdventureNetMgr.Instance.DiceRollReq(Data.IsFiveDice ? Math.Min(held, c_maxDice) : 1);
    }

    private void PlayCurrentDiceAni(List<int> values)
    {
        if (Data.IsJumpAni) // the player skips the animation
        {
            EndMove();
            return;
        }

        m_isRolling = true;
        UI.GreatAdvenetureMaskShow(true);
        m_goEmblem.SetActive(false);
        AdjustIconNum(m_dice, values.Count, m_tfDice, m_itemDie);
        for (var i = 0; i < values.Count; i++)
            m_dice[i].Throw(values[i], c_tumbleTime);

        this.InvokeAfter(c_diceTime, () =>
        {
            RemoveUnuseItem(m_dice, tarNum: 0);
            m_goEmblem.SetActive(true);
            m_figure.Play("run", loops: true);
            ActorMove(values.Sum());
        });
    }

    private void ActorMove(int steps)
    {
        if (steps <= 0)
        {
            EndMove();
            return;
        }

        var from = GetFieldPosition(m_currGridID);
        m_currGridID = (m_currGridID + 1) % c_gridNum;
        if (m_currGridID == 0)
            ShowAllGrid(isFresh: true);

        SetPlayerTurn();
        var to = GetFieldPosition(m_currGridID);
        Tweens.Value(gameObject, 0, 1, GreatAdventureConfigMgr.Instance.StepSeconds, Hop).Then(() => ActorMove(steps - 1));

        void Hop(float part) => m_tfPiece.AnchoredPosition = Vector2.Lerp(from, to, part) + new Vector2(0, c_hop * MathF.Sin(part * MathF.PI));
    }

    private void EndMove()
    {
        m_currGridID = (int)((Data.Board?.CurStep ?? 0) % c_gridNum);
        m_isRolling = false;
        m_tfPiece.AnchoredPosition = GetFieldPosition(m_currGridID);
        m_figure.Play("idle", loops: true);
        ShowAllGrid(isFresh: false);
        SetPlayerTurn();
        Data.ShowAward();
        UI.GreatAdvenetureMaskShow(false);
    }

    /// <summary>Turns the piece to the left or right, as the board sets for its field.</summary>
    private void SetPlayerTurn() => m_tfPiece.LocalScale = new(FindGrid(m_currGridID)?.TurnTo == 1 ? 1 : -1, 1, 1);

    private void ShowAllGrid(bool isFresh)
    {
        for (var i = 0; i < c_gridNum; i++)
            m_gridItems[i].Init(FindGrid(i), isFresh);
    }
}
