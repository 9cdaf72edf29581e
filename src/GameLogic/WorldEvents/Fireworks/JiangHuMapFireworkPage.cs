/*
 * Plays each pushed firework as a chain: a rising effect, then a burst with an optional greeting,
 * then cleanup. LaunchAll applies the limits and either launches at once or fills m_waitList,
 * which OnUpdate empties one entry at a time. Launch adds counted fireworks to m_playing, and the
 * end of the burst takes them out again, so PlayEffect has to run its callback even when it has
 * nothing to show.
 */
using System.Numerics;
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>Plays the fireworks over the world map: each rises from the player who fired it, bursts, and shows his greeting, if it has one.</summary>
public sealed class JiangHuMapFireworkPage : UIWindowWidget
{
    /// <summary><see cref="CSNotifyFireworkText.FireworksMethod"/> of fireworks that are launched one after another.</summary>
    private const int c_oneAfterAnother = 2;
    private const float c_popTime = 0.35f;

    private readonly Queue<CSNotifyFireworkText> m_waitList = [];

    /// <summary>An entry for each running firework that counts against the limits: true for the player's own.</summary>
    private readonly List<bool> m_playing = [];
    [Child] private UIEffectSortingLayer m_tfFireworksNode;
    [Child("greetings")] private Canvas m_greetings;
    private SceneObject m_itemGreeting;
    private float m_nextTime;

    private static JiangHuFireworkConfigMgr Config => JiangHuFireworkConfigMgr.Instance;

    private static JiangHuActorMgr Actors => JiangHuSys.Instance.JiangHuActorMgr;

    protected override void BindMemberProperty()
    {
        m_tfFireworksNode.m_sortOrder = JiangHuMapOrder.Fireworks;
        m_greetings.SortingOrder = (OwnerWindow?.SortingOrder ?? 0) + JiangHuMapOrder.Fireworks;
    }

    protected override void RegisterEvent() => AddUIEvent<CSNotifyFireworkText>(IJiangHuFireworksUI_Event.PlayFireworksEff, LaunchAll);

    protected override void OnUpdate()
    {
        // The time is tested first because TryDequeue removes the entry; in the other order,
        // waiting fireworks would be lost.
        if (GameTime.unscaledTime < m_nextTime || !m_waitList.TryDequeue(out var data))
            return;

        // The interval runs in unscaled time, like the tweens. If the parameter is missing it is
        // 0, and one firework starts per frame.
        m_nextTime = GameTime.unscaledTime + Config.GetIntParam(FIREWORKS_FUNC_PARAM_DEF.UP_FIREWORKS_QUEUE_PLAYING_INTERVAL);
        Launch(data);
    }

    private static float RandomBetween(float low, float high) => float.Lerp(low, high, GameRandom.Instance.NextSingle());

    /// <summary>Launches fireworks, at once or one after the other, up to the limit. The player's own and those of others have separate limits.</summary>
    private void LaunchAll(CSNotifyFireworkText data)
    {
        var isSelf = Actors.GetJiangHuActorByGuid(data.ActorGID) == Actors.GetHostActor();
        // Only kinds with AffectedByEffCnt 1 are limited. With a limit of 5, 3 own fireworks and 4
        // of others playing, the player has room for 2 more and the others for 1.
        var room = Config.GetFireworkCfgByID(data.FireworksID)?.AffectedByEffCnt != 1 ? int.MaxValue
            : Config.GetIntParam(FIREWORKS_FUNC_PARAM_DEF.SCREEN_MAX_FIREWORKS_NUM) - m_playing.Count(own => own == isSelf);
        if (room <= 0)
            return;

        if (data.FireworksMethod != c_oneAfterAnother)
        {
            Launch(data);
        }
        else
        {
            // What exceeds the room is dropped: of 4 requested with room for 2, 2 are queued.
            for (var i = 0; i < Math.Min(data.FireworksCnt, room); i++)
                m_waitList.Enqueue(data);
        }
    }

    private void Launch(CSNotifyFireworkText data)
    {
        // Looked up again because the actor may be gone by the time a queued firework starts.
        // Returning before m_playing is touched leaves no entry behind.
        if (Config.GetFireworkCfgByID(data.FireworksID) is not { } kind || Actors.GetJiangHuActorByGuid(data.ActorGID) is not { } actor)
            return;

        var isSelf = actor == Actors.GetHostActor();
        var isCounted = kind.AffectedByEffCnt == 1;
        if (isCounted)
            m_playing.Add(isSelf);

        // One index serves both effect arrays, so a rise is paired with its burst.
        // FireworksLineRandomsEffect needs an entry for each index of FireworksRandomsEffect.
        var index = GameRandom.Instance.Next(kind.FireworksRandomsEffect.Length);
        var scale = RandomBetween(kind.FireworksEffectScaleMin, kind.FireworksEffectScaleMax);
        var start = actor.GetRelativeLocalUIPos() + new Vector2(RandomBetween(kind.FireworksLeftShift, kind.FireworksRightShift), 0);
        // Keeps the X of the start, so the firework rises vertically; only the height is random.
        var to = start with { Y = Config.GetIntParam(FIREWORKS_FUNC_PARAM_DEF.FIREWORKS_Y) + RandomBetween(kind.FireworksMinHeight, kind.FireworksMaxHeight) };
        PlayEffect(kind.FireworksLineRandomsEffect[index], start, to, scale, () =>
        {
            var greeting = string.IsNullOrEmpty(data.FireworksText) ? null : ShowGreeting(kind, data.FireworksText, to);
            // Equal start and end keep the burst in place. Its duration is also the lifetime of
            // the greeting.
            PlayEffect(kind.FireworksRandomsEffect[index], to, to, scale, () =>
            {
                EngineObject.Destroy(greeting);
                // Removes one entry of equal value; which one doesn't matter, as only the number
                // per side is used.
                if (isCounted)
                    m_playing.Remove(isSelf);
            });
        });
    }

    private void PlayEffect(uint effectId, Vector2 start, Vector2 to, float scale, Action then)
    {
        if (CommonEffectConfigMgr.Instance.GetCommonEffectConfig(effectId) is not { } cfg)
        {
            // Without a config the chain continues at once, so the burst still follows a missing
            // rise and the entry in m_playing is released.
            then();
            return;
        }

        var effect = CreateUIEffect(cfg.EffectPath, m_tfFireworksNode.Transform, m_tfFireworksNode);
        effect.localScale = new(scale);
        effect.localPosition = new(start, 0);
        Tweens.Value(gameObject, 0, 1, cfg.DurTime, time => effect.localPosition = new(Vector2.Lerp(start, to, time), 0)).Unscaled().Then(() =>
        {
            DestroyUIEffect(effect);
            then();
        });
    }

    private SceneObject ShowGreeting(FireworksConfig kind, string text, Vector2 burst)
    {
        var greeting = m_itemGreeting.Copy(m_itemGreeting.Transform.Parent);
        greeting.SetActive(true);
        var label = greeting.GetInChildren<ZorText>()!;
        // Players can't send rich text.
        label.Text = text.Replace('<', '‹');
        var height = Config.GetIntParam(FIREWORKS_FUNC_PARAM_DEF.FREE_TYPE_FIREWORKS_HEIGHT);
        // Subtracting the parent's X and this page's own position cancels their offsets. With the
        // parent at X -300 and the page at 20, middle.X is 280.
        var middle = new Vector2(-transform.Parent!.LocalPosition.X, height) - transform.AnchoredPosition;
        // Typed greetings appear at the burst, the others in the middle at a fixed height.
        greeting.Transform.LocalPosition = new(kind.FireworksType == (int)FIREWORKS_TYPE.EN_FIREWORKS_TYPE_DIY_TEXT ? KeepOnScreen(burst) : middle, 0);
        Tweens.Value(greeting, 0, 1, c_popTime, size => greeting.Transform.LocalScale = new(size)).Eased(Ease.OutBack).Unscaled();
        var colorId = kind.FireworksTextColorID[GameRandom.Instance.Next(kind.FireworksTextColorID.Length)];
        // Without a color row the label keeps the colors of the template.
        if (Config.GetFireworkColorCfgByID(colorId) is not { } colors)
            return greeting;

        var top = UICommonCfg.ParseColor(colors.TopColor);
        var bottom = UICommonCfg.ParseColor(colors.BottomColor);
        DUIUitl.SetGradientColor((RectTransform)label.Transform, splitTextGradient: true, top, bottom, Color.White, Color.White);
        DUIUitl.SetOutLineColor(label.Transform, UICommonCfg.ParseColor(colors.OutLineColor));
        return greeting;

        // Near the edge of the screen the words could only be read in part.
        Vector2 KeepOnScreen(Vector2 place)
        {
            var half = ((RectTransform)OwnerWindow!.transform).Rect.Width / 2;
            var ownHalf = ((RectTransform)greeting.Transform).Rect.Width / 2;
            // A greeting wholly outside the window stays there instead of being pulled in. With
            // middle.X 0, half 360 and ownHalf 100, a place at 500 is kept, as it exceeds 460,
            // while one at 400 moves to 260.
            if (MathF.Abs(place.X - middle.X) > half + ownHalf)
                return place;

            return place with { X = Math.Clamp(place.X, middle.X - half + ownHalf, middle.X + half - ownHalf) };
        }
    }
}
