using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>Archery. The server decides the score of a shot, and the total score gives boxes.</summary>
public sealed class ShotArrowPage : GrowthPage
{
    private const int c_bullsEye = 10;
    /// <summary>Seconds in which the arrow flies, and for which the target then shakes.</summary>
    private const float c_flight = 0.1f, c_shake = 0.6f;

    /// <summary>Scale of the arrow when it hits.</summary>
    private const float c_farScale = 0.45f;

    /// <summary>Radii of the rings in the target's picture, from the middle outwards.</summary>
    private static readonly float[] s_edges = [0, 21, 45, 72, 106, 148];

    [Child] private CountBoxRow m_track;
    [Child] private PriceTag m_price;
    private RectTransform m_tfArrow, m_tfTarget;
    private ZorText m_textArrowCount, m_textHit;
    private Button m_btnShot;
    private SceneObject m_goRed;

    /// <summary>Whether an arrow is flying.</summary>
    public bool IsPlay { get; private set; }

    protected override int[] Events => [IImmortalCelebrationUI_Event.OnImmortalCelebrationArcheryDataChanged];

    private static ImmortalCelebrationDataMgr Data => ImmortalCelebrationDataMgr.Instance;

    /// <summary>A random point in the ring of this score, relative to the target's middle and not too close to the ring's edges.</summary>
    public static Vector2 GetRandomHit(uint score, Random random)
    {
        const float clear = 0.2f;
        var outermost = s_edges.Length - 2;
        var ring = score <= c_bullsEye ? Math.Min(c_bullsEye - (int)score, outermost) : outermost;
        var (sin, cos) = MathF.SinCos(random.NextSingle() * MathF.Tau);
        return new Vector2(cos, sin) * float.Lerp(s_edges[ring], s_edges[ring + 1], float.Lerp(clear, 1 - clear, random.NextSingle()));
    }

    protected override void BindMemberProperty()
    {
        m_track.MayTouch = () => !IsPlay;
        m_btnShot.AddSingleClick(() =>
        {
            if (!IsPlay)
                ImmortalCelebrationNetMgr.Instance.SendActArcheryReq();
        });
    }

    protected override void RegisterEvent()
    {
        base.RegisterEvent();
        AddUIEvent(IImmortalCelebrationUI_Event.StartShotArrowAnimation, StartShotArrowAnimation);
    }

    protected override void RefreshUI()
    {
        m_price.ShowPrice(Data.ShotPrice);
        m_textArrowCount.Text = G.R(TextDefine.ID_LABEL_IMMORTAL_CELEBRATION_SHOT_COUNT, Data.ShotPrice.Have);
        m_goRed.SetActive(Data.CheckHaveShotArrow());
        m_track.ShowBoxes($"{G.R(TextDefine.ID_LABEL_FESTIVAL_SCORE)}\n{Data.TotalScore}", Data.TotalScore,
            [.. Data.ScoreBoxes.Select(static box => new CountBox(
            box.ScoreCnt, box.BoxIcon, box.BootyAwardList, Data.TotalScore >= box.ScoreCnt, Data.IsReceived(box.ScoreCnt),
            () => ImmortalCelebrationNetMgr.Instance.SendActArcheryAwardReq(box.ScoreCnt)))]);
    }

    /// <summary>Plays the shot, and then shows its reward. A score without a ring is only logged: the reward is in the bag anyway.</summary>
    private void StartShotArrowAnimation()
    {
        var start = m_tfArrow.AnchoredPosition;
        var score = Data.Score;
        if (score < Data.ArcheryMinScore || score > Data.ArcheryMaxScore)
        {
            DLogger.Fatal("当前环数为{0},最小值为{1}, 最大值为{2},已越界", score, Data.ArcheryMinScore, Data.ArcheryMaxScore);
            return;
        }

        var showRewards = HoldRewards(Data.ArcheryAwardList!);
        IsPlay = true;
        m_textHit.Text = "";
        Tweens.Scale(m_tfArrow, new(c_farScale), c_flight);
        Tweens.MoveAnchored(m_tfArrow, m_tfTarget.AnchoredPosition + GetRandomHit(score, GameRandom.Instance), c_flight).Eased(Ease.OutCubic).Then(() =>
        {
            IsPlay = false;
            m_textHit.Text = $"+{score}";
            m_tfArrow.AnchoredPosition = start;
            m_tfArrow.LocalScale = Vector3.One;
            Tweens.CancelAll(m_tfTarget.SceneObject);
            Tweens.Value(m_tfTarget, 1, 0, c_shake, ShakeTarget).Then(() => m_textHit.Text = "");
            showRewards();
        });
    }

    private void ShakeTarget(float left)
    {
        const float swings = 20, depth = 0.04f;
        m_tfTarget.LocalScale = new(1 + (depth * left * left * MathF.Sin(left * swings)));
    }
}
