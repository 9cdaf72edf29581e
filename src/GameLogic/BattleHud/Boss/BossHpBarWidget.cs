using System.Numerics;
using BattleCore;
using Engine;

namespace Q9Game;

/// <summary>
/// HP bar of a boss: stacked bars that empty one after the other. Shows one change at a time, each for its own duration, so that many hits at once can be
/// followed. The colours are listed in UICommonCfg.Sprites.
/// </summary>
public sealed class BossHpBarWidget : UIWindowWidget
{
    private const int c_colors = 9;

    /// <summary>When less than this share of a bar is left, the next one is shown behind it. Otherwise the widget would look empty.</summary>
    private const float c_leastShare = 0.04f;

    private readonly BossHpBarSelector m_selector = new();
    private readonly Dictionary<ElementType, BossBuffItem> m_buffItemDict = [];
    private Image m_imgCurHp, m_imgNextHp;
    private RectTransform m_rectNode;
    private SceneObject m_goBossName;
    [Child("ImgHpBar/lost")] private SceneObject m_lost;
    private ZorText m_textCount, m_textName;
    [Child] private BossBuffItem m_itemJin, m_itemHuo, m_itemShui, m_itemMu;
    private List<BattleBossHpData>? m_bossHpDatas;
    private Vector2 m_rectNodeSizeDelta;
    private int m_lastHpBg = -1; // index of the last colour
    private float m_holdTime; // seconds for which the current state has been shown
    private uint m_ownerActorId;

    public GameActor? OwnerActor { get; private set; }

    /// <summary>Shows the bar for another boss.</summary>
    public void RecvActor(GameActor actor)
    {
        ResetBar();
        OwnerActor = actor;
        m_ownerActorId = actor.ActorID;
        m_holdTime = 0;
        m_bossHpDatas = BattleBossHpHelp.GetBattleBossHpDatas(m_ownerActorId);
        foreach (var (element, item) in m_buffItemDict)
        {
            if (actor.BindEntity?.ActorData is { } data && data.GetElementToughness(element) is { MaxToughnessCount: not 0, ToughnessCount: not 0 } gauge)
                item.Init(data, gauge);
        }

        m_textName.Text = BossNames.GetName(actor);
        m_goBossName.SetActive(m_textName.Text != "");
        m_textCount.SceneObject.SetActive(!BattleSys.Instance.IsJianghuBoss());
    }

    /// <inheritdoc cref="BossHpBarSelector.AddHit"/>
    /// <param name="damage">Not used.</param>
    public void CheckMoreMonsterHp(GameActor actor, DamageInfo damage, float amount) => m_selector.AddHit(actor, amount);

    protected override void BindMemberProperty()
    {
        m_rectNodeSizeDelta = m_rectNode.SizeDelta;
        m_buffItemDict.Add(ElementType.ELE_METAL, m_itemJin);
        m_buffItemDict.Add(ElementType.ELE_FIRE, m_itemHuo);
        m_buffItemDict.Add(ElementType.ELE_WATER, m_itemShui);
        m_buffItemDict.Add(ElementType.ELE_WOOD, m_itemMu);
        ResetBar();
    }

    protected override void OnUpdate()
    {
        if (m_ownerActorId == 0)
            return;

        m_selector.Update(GameTime.deltaTime);
        m_bossHpDatas ??= BattleBossHpHelp.GetBattleBossHpDatas(m_ownerActorId);
        if (m_bossHpDatas is [var first, ..])
        {
            m_holdTime += GameTime.deltaTime;
            first.m_curState = BossHpDataState.Held;
            if (m_holdTime >= first.m_duringTime)
                ShowChange(first);
        }
        else if (OwnerActor is null or { IsDestroyed: true })
        {
            Show(false);
        }
    }

    protected override void OnHidden() => DestroyActorData();

    protected override void OnDestroy() => DestroyActorData();

    /// <summary>Resets the bar: full, in new colours, without toughness items.</summary>
    private void ResetBar()
    {
        m_lastHpBg = -1;
        m_imgCurHp.Color = GetNextColor();
        m_imgNextHp.Color = GetNextColor();
        m_imgCurHp.FillAmount = m_imgNextHp.FillAmount = 1;
        m_rectNode.SizeDelta = m_rectNodeSizeDelta;
        m_lost.SetActive(true);
        foreach (var item in m_buffItemDict.Values)
            item.Show(false);
    }

    /// <summary>A random colour other than the last one.</summary>
    private Color GetNextColor()
    {
        m_lastHpBg = m_lastHpBg < 0 ? GameRandom.Instance.Next(c_colors) : (m_lastHpBg + 1 + GameRandom.Instance.Next(c_colors - 1)) % c_colors;
        return UICommonCfg.GetBosssHpImgSpriteColor(m_lastHpBg);
    }

    private void ShowChange(BattleBossHpData change)
    {
        if (change.IsNeedMoveBar(m_imgCurHp.FillAmount))
            TurnToNextBar();

        m_textCount.Text = $"X{change.m_floor}";
        m_imgCurHp.FillAmount = change.m_curProgress;
        m_lost.SetActive(change.m_floor <= 1 || change.m_curProgress > c_leastShare);
        if (change.m_floor == 1)
            m_imgNextHp.FillAmount = 0;

        m_rectNode.SizeDelta = m_rectNodeSizeDelta with { X = m_rectNodeSizeDelta.X * change.m_curProgress };
        foreach (var item in m_buffItemDict.Values)
            item.UpdateData();

        var isEnd = change.IsEnd();
        m_holdTime = 0;
        m_bossHpDatas!.Remove(change);
        GameMemPool<BattleBossHpData>.Instance.Free(change);
        if (isEnd)
            Show(false);
    }

    private void TurnToNextBar()
    {
        (m_imgCurHp, m_imgNextHp) = (m_imgNextHp, m_imgCurHp);
        m_imgNextHp.Rect.SetFirst();
        m_imgCurHp.Rect.SetLast();
        m_imgNextHp.FillAmount = 1;
        m_imgNextHp.Color = GetNextColor();
    }

    private void DestroyActorData()
    {
        if (m_ownerActorId != 0)
            BattleBossHpHelp.Remove(m_ownerActorId);

        OwnerActor = null;
        m_ownerActorId = 0;
        m_bossHpDatas = null;
    }
}
