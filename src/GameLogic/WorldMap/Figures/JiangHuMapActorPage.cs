/*
 * Mirrors the walkers of the actor manager as figures, and adds the NPC widgets of unlocked
 * functions. Players who enter or leave and changed settings set a flag; the next OnUpdate then
 * compares the figures with ShownActors, destroys the surplus ones and queues the missing ones.
 * One queued figure is created per frame, and after that each existing figure copies the state of
 * its walker. A changed look is also redrawn at once if the figure exists.
 */
using System.Numerics;
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>The floor of the world map, with the figures of the players that are shown and of their pets.</summary>
public sealed class JiangHuMapActorPage : UIWindowWidget
{
    /// <summary>NPC widgets by the function that unlocks them.</summary>
    private static readonly (FuncType Func, Type Class)[] s_npcTypes =
    [
        (FuncType.FUNC_TYPE_JIANGHU_QUIZ, typeof(JiangHuAnswerNpc)), (FuncType.FUNC_TYPE_JIANGHU_TASK, typeof(JiangHuTaskNpcs)),
        (FuncType.FUNC_TYPE_JIANGHU_THIEF, typeof(JiangHuThieves)), (FuncType.FUNC_TYPE_JIANGHU_BOSS, typeof(JiangHuBossMonsters)),
    ];

    private readonly Dictionary<JiangHuWalker, JiangHuUIActorWidget> m_figures = [];
    /// <summary>
    /// Walkers that are wanted but have no figure yet. A walker is in m_figures or in here, not in
    /// both, because the queue is rebuilt at each refresh and a walker leaves it when its figure is
    /// created.
    /// </summary>
    private readonly Queue<JiangHuWalker> m_figuresToCreate = [];
    private readonly HashSet<Type> m_npcs = [];
    private SceneObject m_itemFigure, m_itemCrowd;
    private bool m_needsRefresh = true;

    private static JiangHuActorMgr Actors => JiangHuSys.Instance.JiangHuActorMgr;

    /// <summary>Opens the details of the player at a tapped pixel, or a list if there are several.</summary>
    public void OnClickActors(Vector2 pixel)
    {
        // Pets have figures too, but a tap on one doesn't count: OfType keeps the players. If
        // nobody is hit, none of the branches below applies.
        List<JiangHuActor> hit = [.. m_figures.Where(pair => pair.Value.CheckInRect(pixel)).Select(static pair => pair.Key).OfType<JiangHuActor>()];
        if (hit.Count > 1)
            GameEvent.Get<IJiangHuUI>().ShowActorList(hit);
        else if (hit is [{ IsHost: true }])
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABLE_CHAT_CLICK_SELF_TIPS);
        else if (hit is [var other])
            JiangHuActorListWidget.ShowPlayerDetail(other);
    }

    protected override void RegisterEvent()
    {
        // A changed model is watched here as well as below, because the player's pet may have
        // changed: the refresh adds or removes the pet's figure, while UpdateModel redraws the
        // player himself.
        WatchUIEvents(
            () => m_needsRefresh = true,
            IJiangHuUI_Event.OnMapActorEnter,
            IJiangHuUI_Event.OnMapActorExit,
            IJiangHuUI_Event.OnFreshPlayerModel);
        AddUIEvent(IJiangHuUI_Event.OnSetting, () =>
        {
            // Must come before the refresh, which reads the ShownActors that this call updates.
            Actors.UpdateShownActors();
            m_needsRefresh = true;
        });
        WatchUIEvents(AddNpcs, IFuncOpenLogic_Event.OnFuncOpenDataChange);
        AddUIEvent<JiangHuActor>(IJiangHuUI_Event.OnFreshPlayerModel, UpdateModel);
        AddUIEvent<JiangHuActor>(IJiangHuUI_Event.OnFreshPlayerBianShenModel, actor =>
        {
            // Type 0 means that the transformation has ended. The model is then redrawn without
            // the effect.
            if (actor.GetActorData().Settings.BianShenType != 0)
                m_figures.GetValueOrDefault(actor)?.ShowTransformation();

            UpdateModel(actor);
        });
        AddUIEvent<uint, int>(IJiangHuUI_Event.UpdateEmojisData, (gid, emoji) =>
        {
            if (Actors.GetJiangHuActorByGuid(gid) is { } actor)
                m_figures.GetValueOrDefault(actor)?.ShowEmoji(emoji);
        });
    }

    protected override void OnCreate() => AddNpcs();

    /// <summary>Updates the hero's look, which may have changed in other windows.</summary>
    protected override void OnVisible()
    {
        if (Actors.GetHostActor() is { } host)
            UpdateModel(host);
    }

    protected override void OnUpdate()
    {
        if (m_needsRefresh)
            OnFreshVisiableActor();

        if (m_figuresToCreate.TryDequeue(out var next))
            CreateFigure(next);

        var host = Actors.GetHostActor();
        var reach = new Vector2(GetParam(JiangHuFuncID.OCCLUSIONVALUEX), GetParam(JiangHuFuncID.OCCLUSIONVALUEY));
        foreach (var (walker, figure) in m_figures)
        {
            figure.SyncWithWalker();
            // Positive Y means that the hero stands higher on the map, so this figure is drawn
            // over him. With the hero at (500, 300) and a walker at (480, 260), the difference is
            // (20, 40), and the figure turns see-through if the reach exceeds 20 and 40. The hero
            // himself and his pet get a zero difference, which fails Y > 0, so they stay solid.
            var behind = host is null || walker == host.Pet ? default : host.GetActorPos() - walker.GetActorPos();
            figure.SetSeeThrough(MathF.Abs(behind.X) < reach.X && behind.Y > 0 && behind.Y < reach.Y);
        }
    }

    private static float GetParam(JiangHuFuncID id) => JiangHuConfigMgr.Instance.GetFloatParam(id);

    private void AddNpcs()
    {
        foreach (var (func, type) in s_npcTypes)
        {
            // The type is recorded after the check for the unlocked function, so a locked one is
            // tried again at the next change, and an unlocked one is created just once.
            if (FuncOpenMgr.Instance.CheckFuncOpen(func) && m_npcs.Add(type))
                CreateWidgetOfClass<UIWindowWidget>(type, transform, type.IsSubclassOf(typeof(JiangHuUIFigure)) ? m_itemFigure : m_itemCrowd);
        }
    }

    /// <summary>Removes the figures that aren't shown any more, and queues the new ones: one is created each frame, players before pets.</summary>
    private void OnFreshVisiableActor()
    {
        m_needsRefresh = false;
        var players = Actors.ShownActors;
        List<JiangHuWalker> wanted = [.. players, .. players.Select(static player => player.Pet).OfType<JiangHuWalker>()];
        foreach (var gone in m_figures.Keys.Except(wanted).ToList())
        {
            m_figures.Remove(gone, out var figure);
            figure!.Destroy();
        }

        // Entries from the last refresh are dropped, since their players may have left in the
        // meantime. Those still wanted are queued again below.
        m_figuresToCreate.Clear();
        foreach (var walker in wanted.Where(walker => !m_figures.ContainsKey(walker)))
            m_figuresToCreate.Enqueue(walker);
    }

    private void CreateFigure(JiangHuWalker walker)
    {
        var figure = m_figures[walker] = CreateWidgetByPrefab<JiangHuUIActorWidget>(m_itemFigure, transform);
        if (walker is JianghuActorPet pet)
            figure.ShowPet(pet);
        else
            figure.ShowPlayer((JiangHuActor)walker);
    }

    private void UpdateModel(JiangHuActor actor) => m_figures.GetValueOrDefault(actor)?.ShowPlayer(actor);
}
