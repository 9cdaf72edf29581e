using Engine;
using FuncIdDef = ResDef.FuncIdDef;

namespace Q9Game;

/// <summary>Shows a player's emoji in a bubble above his head.</summary>
public sealed class EmjioDisplay : ActorCmpt
{
    /// <summary>Height above the player's head, in units of the canvas.</summary>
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

    public int EmojiId { get; private set; }

    public bool IsShow() => m_gameTimer is not null;

    /// <summary>Shows an emoji for the full time, in place of the current one. An unknown id is ignored.</summary>
    public void HandEmjio(int id)
    {
        if (ChatConfigMgr.Instance.GetBattleEmoji(id) is not { } config)
            return;

        EmojiId = id;
        m_goPlayerEmjio!.SetActive(true);
        m_richTextEmoji!.UpdateLabel(config.FormatStr);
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
        if (!IsShow())
            return;

        // Z points up on the screen, like the figures.
        var pos = m_actor.Position;
        var place = UISys.ConvertToUISpace(pos with { Z = pos.Z + m_actor.Display.GetHpBarHeight() });
        m_goPlayerEmjio!.Transform.Position = place;
        m_goPlayerEmjio.Transform.LocalPosition += new System.Numerics.Vector3(0, c_overHead, 0);
    }

    protected override void OnDestroy()
    {
        GameTimerMgr.Instance.DestroyTimer(ref m_gameTimer);
        DResources.DestroyObject(m_goPlayerEmjio);
    }

    private void Hide()
    {
        GameTimerMgr.Instance.DestroyTimer(ref m_gameTimer);
        m_goPlayerEmjio!.SetActive(false);
    }
}
