using System.Numerics;
using BattleCore;
using Engine;

namespace Q9Game;

/// <summary>Small HP bar that follows an actor on the screen, just below his feet.</summary>
public sealed class HpBar : ActorCmpt
{
    /// <summary>Difference in length between the background and the coloured bar.</summary>
    private const float c_hpPosOffset = 5;

    /// <summary>Shift of the summoned object's time bar when the length of its bars is set.</summary>
    private const float c_timeBgOffsetY = -4;

    /// <summary>Distance of the bar below an actor's feet, and from the centre of a fence.</summary>
    private const float c_belowFeet = 0.2f, c_onFence = 0.5f;

    /// <summary>Sorting order of the bars: above that of all actors on the ground, which differs by ten for each unit of depth.</summary>
    private const int c_overActors = 10000;

    private readonly MultifyHpBarData m_multifyHpBarData = new();
    private ActorEntity m_entity = null!;
    private SceneObject m_goHpBar = null!;
    private Image m_imgHp = null!;

    /// <summary>Pale bar behind the coloured one.</summary>
    private Image m_imgChg = null!;

    private Image? m_imgHpBack, m_imgTime;
    private Label? m_textHpCount;
    private Vector2 m_imgHpMaxSize, m_imgTimeMaxSize;
    private float m_depth;

    /// <summary>When the count-down of a summoned object began, the seconds that were left then, and those of a full bar.</summary>
    private float m_summonTime, m_summonCanShowTime, m_summonFightTime;

    private bool m_isSummomObj, m_multityHpCount, m_isInvsible, m_timeEnd;

    /// <summary>The actor is still appearing, so the bar is hidden.</summary>
    private bool m_isComing;

    /// <summary>Whether the bar is shown even while the actor is dead or invisible.</summary>
    public bool m_alwaysVisible;

    /// <summary>Parent of all HP bars. They are drawn over all actors on the ground, and behind the windows.</summary>
    public static RectTransform HpBarRoot
    {
        get
        {
            if (UISys.Mgr.HpRootTransform is { IsDestroyed: false } known)
                return known;

            var root = (RectTransform)DResources.AllocGameObject("UI/HpBarRoot", UISys.Mgr.CanvasTrans)!.Transform;
            root.SetFirst();
            return UISys.Mgr.HpRootTransform = root;
        }
    }

    /// <summary>Starts the count-down of a summoned object's time.</summary>
    /// <param name="canShowTime">Seconds that are left.</param>
    /// <param name="fightTime">Seconds that a full bar stands for.</param>
    public void UpdateSummon(float canShowTime, float fightTime)
    {
        m_summonCanShowTime = canShowTime;
        m_summonFightTime = fightTime;
        m_summonTime = GameTime.time;
    }

    protected override void Awake()
    {
        m_entity = m_actor.BindEntity!;
        m_isSummomObj = m_entity.ActorType == ActorEntityType.eShenJi;
        m_multityHpCount = m_entity.ActorData.AttrData.HpCount > 1;
        m_goHpBar = DResources.AllocGameObject(TemplatePath, HpBarRoot)!;
        m_goHpBar.SetActive(false);
        SortBars();
        FindParts();
        if (m_isSummomObj)
            SetLength(ShenJiCfgMgr.Instance.GetShenJiFuncParam(ResDef.ShenJiFuncID.SHENJI_FUNC_HP_LENGTH));

        m_depth = GetDepth(m_entity);
        m_imgHpMaxSize = m_imgChg.Rect.SizeDelta;
        m_imgTimeMaxSize = m_imgTime?.Rect.SizeDelta ?? default;
        if (m_multityHpCount)
            m_multifyHpBarData.Start(m_imgHp, m_imgHpBack, m_textHpCount, m_entity.ActorData.HpCount);

        if (m_entity.ActorType == ActorEntityType.EscortCar)
            m_imgHp.Color = MultifyHpBarData.InitColor;

        AddEntityEventListener(EntityVisualEvent.ACTOR_STATE_CHANGE, _ => OnStateChange());
        AddEventListener<bool>(ActorEventType.BuffImpactInvsible, OnInvisible);
        RequestLoopLateUpdate();
    }

    protected override void Start()
    {
        m_goHpBar.Transform.LocalScale = new Vector3(m_entity.transform.Scale.x.AsFloat());
        m_isComing = m_entity.IsAppear;
        m_goHpBar.SetActive(!m_isComing);
        UpdateHp();
    }

    protected override void LateUpdate() => UpdateHp();

    protected override void OnDestroy() => DResources.DestroyObject(m_goHpBar);

    private string TemplatePath => m_entity.ActorType switch
    {
        ActorEntityType.eGamePlayer => ActorHelper.IsSelfRoleId(m_entity.CreateData.m_playerParam!.roleId) ? "UI/PlayerHpBar" : "UI/TeamPlayerHpBar",
        ActorEntityType.eShenJi => "UI/SummonHpBar",
        ActorEntityType.EscortCar => "UI/EscortCarHpBar",
        _ => "UI/EnemyHpBar",
    };

    /// <summary>Draws the bars with the current battle's camera, over all actors on the ground. Set with each bar, as their root outlives battles.</summary>
    private static void SortBars()
    {
        var canvas = HpBarRoot.Get<Canvas>()!;
        canvas.Camera = BattleSys.Instance.CameraMgr.m_cam;
        canvas.SortingLayer = SceneLayers.Actors;
        canvas.SortingOrder = c_overActors;
    }

    /// <summary>Distance of the bar below the actor's position: just under his feet, or on a fence.</summary>
    private static float GetDepth(ActorEntity entity)
    {
        var size = entity.ConfigData;
        if (entity is not MonsterEntity monster || !monster.IsSpercialFenceMonster())
            return size.RuntimeWalkRadius.AsFloat() + c_belowFeet;

        // The bar is below the centre of a wide fence, and above that of a high one.
        return size.RuntimeCapusRadius >= size.RuntimeCapusHeight ? c_onFence : -c_onFence;
    }

    private void FindParts()
    {
        m_imgHp = Find<Image>("m_imgHp")!;
        m_imgChg = Find<Image>("m_imgChg")!;
        m_imgHpBack = Find<Image>("m_imgHpBack");
        m_imgTime = Find<Image>("imgTimeBg/m_imgTime");
        m_textHpCount = Find<Label>("m_textHpCount");
        var isHpShown = !BattleSys.Instance.IsPengPengTuTeng();
        m_goHpBar.Transform.Find("imgHpBg")?.SceneObject.SetActive(isHpShown);
        m_imgHp.SceneObject.SetActive(isHpShown);
        m_imgChg.SceneObject.SetActive(isHpShown && !BattleSys.Instance.IsJiangHuEscort());
        m_imgHpBack?.SceneObject.SetActive(m_multityHpCount);
        m_textHpCount?.SceneObject.SetActive(m_multityHpCount);
        Find<Label>("m_textName")?.Text = m_actor.GetActorName();
    }

    private T? Find<T>(string path) where T : Component => m_goHpBar.Transform.Find(path)?.Get<T>();

    private void SetLength(float length)
    {
        var inner = length - c_hpPosOffset;
        SetWidth(m_goHpBar.Transform.Find("imgHpBg"), length, null);
        SetWidth(m_imgHp.Transform, inner, inner * -0.5f);
        SetWidth(m_imgChg.Transform, inner, inner * -0.5f);
        if (m_imgTime is null)
            return;

        SetWidth(m_imgTime.Transform, inner, inner * -0.5f);
        var timeBg = (RectTransform)m_imgTime.Transform.Parent!;
        SetWidth(timeBg, length, null);
        timeBg.AnchoredPosition -= new Vector2(0, c_timeBgOffsetY);
    }

    private static void SetWidth(Transform? part, float width, float? x)
    {
        if (part is not RectTransform rect)
            return;

        rect.SizeDelta = rect.SizeDelta with { X = width };
        if (x is { } left)
            rect.AnchoredPosition = rect.AnchoredPosition with { X = left };
    }

    private void UpdateHp()
    {
        var pos = m_actor.Position;
        m_goHpBar.Transform.Position = UISys.ConvertToUISpace(pos with { Z = pos.Z - m_depth });
        var data = m_entity.ActorData;
        if (m_multityHpCount)
            m_multifyHpBarData.SetCurHpCount(data.HpCount);

        // After the battle its time stands still.
        if (m_isSummomObj && BattleCoreSys.Instance.IsCurrBattleFinish())
            return;

        var maxHp = data.AttrData.MaxHP;
        var size = m_imgHpMaxSize with { X = m_imgHpMaxSize.X * (maxHp > 0 ? Math.Clamp((float)data.HP / maxHp, 0, 1) : 0) };
        m_imgHp.Rect.SizeDelta = size;
        if (m_actor.GetActorType() is ActorType.eGamePlayer or ActorType.eShenJi or ActorType.eMonster)
            m_imgChg.Rect.SizeDelta = size;

        if (m_isSummomObj && m_imgTime is not null)
            m_imgTime.Rect.SizeDelta = m_imgTimeMaxSize with { X = m_imgTimeMaxSize.X * UpdateTimeLeft() };
    }

    /// <summary>Returns the share of a summoned object's time that is left, and notes whether it is over.</summary>
    private float UpdateTimeLeft()
    {
        var left = m_summonFightTime == 0 ? 0 : Math.Max(0, (m_summonCanShowTime - (GameTime.time - m_summonTime)) / m_summonFightTime);
        m_timeEnd = left == 0;
        return left;
    }

    private void OnStateChange()
    {
        if (m_entity.IsDied)
            RefreshVisible();
        else if (m_isComing && !m_entity.IsAppear)
            m_goHpBar.SetActive(m_alwaysVisible || !m_isInvsible);

        m_isComing &= m_entity.IsAppear;
    }

    private void OnInvisible(bool isInvisible)
    {
        m_isInvsible = isInvisible;
        RefreshVisible();
    }

    private void RefreshVisible()
    {
        if (!m_alwaysVisible)
            m_goHpBar.SetActive(!m_entity.IsDied && !m_timeEnd && !m_isInvsible);
    }
}
