/*
 * Keeps one bubble per actor, made hidden in Awake and reused for each emoji. HandEmjio fills it
 * and starts a timer, LateUpdate keeps it over the actor's head, and Hide ends it when the timer
 * fires. The timer field doubles as the sign that the bubble is visible.
 */
using Engine;
using FuncIdDef = ResDef.FuncIdDef;

namespace Q9Game;

/// <summary>What a player tells the others without words, in a bubble over his head.</summary>
public sealed class EmjioDisplay : ActorCmpt
{
    /// <summary>Units of the screen's canvas over the HP bar's place.</summary>
    private const float c_overHead = 3;

    private static readonly PerRun<Transform> s_emojiRoot = new(static () =>
    {
        var root = DResources.AllocGameObject("UI/PlayerEmjioNode", UISys.Mgr.CanvasTrans)!.Transform;
        root.SetFirst();
        return root;
    });

    private SceneObject? m_goPlayerEmjio;
    private RichTextItem? m_richTextEmoji;
    private GameTimer? m_gameTimer;

    /// <summary>
    /// Keeps the last id after the bubble is gone, so ask IsShow as well.
    /// </summary>
    public int EmojiId { get; private set; }

    public bool IsShow() => m_gameTimer is not null;

    /// <summary>An unknown one changes nothing; a new one has its full time.</summary>
    public void HandEmjio(int id)
    {
        if (ChatConfigMgr.Instance.GetBattleEmoji(id) is not { } config) return;
        EmojiId = id;
        m_goPlayerEmjio!.SetActive(true);
        m_richTextEmoji!.UpdateLabel(config.FormatStr);
        // Without this, the old timer would hide the new emoji early: with 3 seconds each, one
        // sent after 2 would vanish after 1.
        GameTimerMgr.Instance.DestroyTimer(ref m_gameTimer);
        m_gameTimer = GameTimerMgr.Instance.CreateOnceTimer(nameof(EmjioDisplay), ParamConfigMgr.Instance.GetFloatParam(FuncIdDef.BattleEmjioShowTime), Hide);
    }

    protected override void Awake()
    {
        m_goPlayerEmjio = DResources.AllocGameObject("UI/EmjioDisplay", s_emojiRoot.Value)!;
        m_richTextEmoji = m_goPlayerEmjio.Transform.Find("m_richTextEmoji")!.Get<RichTextItem>();
        m_goPlayerEmjio.SetActive(false);
        RequestLoopLateUpdate();
    }

    protected override void LateUpdate()
    {
        if (!IsShow()) return;
        var pos = m_actor.Position;
        var place = UISys.ConvertToUISpace(pos with { Z = pos.Z + m_actor.Display.GetHpBarHeight() });
        m_goPlayerEmjio!.Transform.Position = place;
        // Has to follow the line above, which sets the whole position and would wipe out the
        // offset.
        m_goPlayerEmjio.Transform.LocalPosition += new System.Numerics.Vector3(0, c_overHead, 0);
    }

    protected override void OnDestroy()
    {
        // A timer still running would call Hide on the destroyed bubble.
        GameTimerMgr.Instance.DestroyTimer(ref m_gameTimer);
        DResources.DestroyObject(m_goPlayerEmjio);
    }

    private void Hide()
    {
        // The timer has fired, but IsShow still goes by the field.
        GameTimerMgr.Instance.DestroyTimer(ref m_gameTimer);
        m_goPlayerEmjio!.SetActive(false);
    }
}
