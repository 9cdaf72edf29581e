/*
 * Keeps a title above a player's head in battle. Awake allocates it under a root that the titles
 * share, LateUpdate converts the head's position to UI space and drives the fade, and OnDestroy
 * releases both.
 */
using BattleCore;
using Engine;

namespace Q9Game;

/// <summary>Shows a player's title over his head.</summary>
public sealed class TitleDisplay : ActorCmpt
{
    /// <summary>Distance of the title above the head, in world units.</summary>
    private const float c_overHead = 0.35f;

    private static readonly PerRun<RectTransform> s_titleRoot = new(static () =>
    {
        var root = (RectTransform)DResources.AllocGameObject("UI/PlayerTitleNode", UISys.Mgr.CanvasTrans)!.Transform;
        root.SetFirst();
        return root;
    });

    private SceneObject? m_go;
    private TitleFade? m_fade;

    protected override void Awake()
    {
        // Actors other than players, and players without a configured title, stop here. They never
        // request late updates, which is why LateUpdate can rely on m_go and m_fade not being
        // null.
        if (m_actor.BindEntity is not PlayerEntity player || HeadConfigMgr.Instance.GetTitleFrameCfg(player.GetTitleID) is not { } title)
            return;

        m_go = DResources.AllocGameObject("UI/PlayerTitleDisplay", s_titleRoot.Value)!;
        m_go.Transform.LocalScale = new(title.BattleScale);
        m_fade = new(m_go);
        PlayerTitleItem.ShowTitle(m_go.Transform.Find("m_imgTitle")!.Get<Image>()!, m_go.Transform.Find("m_imgTitle/m_textTitle")!.Get<Label>()!, title);
        RequestLoopLateUpdate();
    }

    /// <summary>How much higher the head is on a mount.</summary>
    private float SeatHeight
    {
        get
        {
            var info = m_actor.Display.DisplayInfo;
            return info.HorseResId == 0 ? 0 : ModelConfigMgr.Instance.GetHorseModelConfig(info.GetBodyType(), info.HorseResId)?.BattleCHOffY ?? 0;
        }
    }

    protected override void LateUpdate()
    {
        var pos = m_actor.Position;
        // Z points up. A bar height of 2.0, a seat of 0.8 and a radius of 0.5 give 2.3; with
        // c_overHead the title is 2.65 above the actor's position.
        var head = m_actor.Display.GetHpBarHeight() + SeatHeight - m_actor.BindEntity!.ConfigData.RuntimeWalkRadius.AsFloat();
        m_go!.Transform.Position = UISys.ConvertToUISpace(pos with { Z = pos.Z + head + c_overHead });
        m_fade!.Update();
    }

    protected override void OnDestroy()
    {
        // Stopped first, as a running fade would go on writing to the destroyed object's group.
        m_fade?.Stop();
        DResources.DestroyObject(m_go);
    }
}
