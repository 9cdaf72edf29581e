/*
 * Keeps the hero apart from the players around him, and a list of those shown, which is a subset
 * of both. Entering and leaving go through EnterOneActor and ExitOneActor, which keep the lists in
 * step and then tell the screens. Pushes from the server first change an actor's data and then ask
 * the screens to redraw him. OnUpdate moves hidden players too, so their positions are current
 * when they are shown later.
 */
using net;

namespace Q9Game;

/// <summary>The hero and the players in his view.</summary>
public sealed class JiangHuActorMgr
{
    private readonly List<JiangHuActor> m_AroundHuActors = [];
    private JiangHuActor? m_HostActor;

    /// <summary>The players that the map shows. One who comes while there is no room stays hidden until the settings change.</summary>
    public List<JiangHuActor> ShownActors { get; private set; } = [];

    private static IJiangHuUI Screens => GameEvent.Get<IJiangHuUI>();

    /// <summary>
    /// Evaluated lazily over the live list, so no player may be added or removed while it is
    /// enumerated.
    /// </summary>
    private IEnumerable<JiangHuActor> AllActors => m_HostActor is null ? m_AroundHuActors : m_AroundHuActors.Prepend(m_HostActor);

    public JiangHuActor? GetHostActor() => m_HostActor;

    public JiangHuActor? GetAroundActor(uint gid) => m_AroundHuActors.Find(actor => actor.GetGuid() == gid);

    public JiangHuActor? GetJiangHuActorByGuid(uint gid) => AllActors.FirstOrDefault(actor => actor.GetGuid() == gid);

    /// <summary>Selects the players to show, up to the limit: the hero first, then friends, then strangers.</summary>
    public List<JiangHuActor> GetShownActors(int limit, bool isOnlyFriends) =>
    [
        .. AllActors.Where(actor => !isOnlyFriends || actor.GetActorIdentityType() != JiangHuActorIdentityType.IDENTITYTYPE_STRANGER)
            .OrderBy(static actor => actor.GetActorIdentityType()).Take(Math.Max(1, limit)),
    ];

    /// <summary>
    /// Builds a new list, so a reference to the former one goes stale. With a limit of 3, a hero,
    /// one friend and four strangers give the hero, the friend and the stranger who came first. A
    /// limit of 0 still shows one.
    /// </summary>
    public void UpdateShownActors() => ShownActors = GetShownActors(JiangHuSaveData.Current.MostShown, JiangHuSaveData.Current.IsOnlyFriend > 0);

    public void OnUpdate(float seconds)
    {
        m_HostActor?.OnUpdate(seconds);
        foreach (var actor in m_AroundHuActors)
            actor.OnUpdate(seconds);
    }

    /// <returns>False if the player is on the map already.</returns>
    public bool EnterOneActor(JiangHuPlayerData record, bool bSelf)
    {
        // The hero skips this check, because a new record of him replaces the old one.
        if (!bSelf && GetJiangHuActorByGuid(record.ActorGID) is not null)
            return false;

        var actor = new JiangHuActor(record);
        if (bSelf)
        {
            // Without this the shown list would hold two heroes.
            if (m_HostActor is { } earlier)
                ShownActors.Remove(earlier);

            m_HostActor = actor;
        }
        else
        {
            m_AroundHuActors.Add(actor);
        }

        // The hero is added even to a full list, which can then be one over the limit.
        if (bSelf || HasRoomFor(actor))
            ShownActors.Add(actor);

        // The pet and the walking target are set before the event, so that listeners get a
        // complete actor.
        actor.OnUpdateMasterPetState();
        actor.FollowServerPath(record.Record.MoveData);
        Screens.OnMapActorEnter(actor);
        return true;
    }

    public void ExitOneActor(uint gid)
    {
        // Searches only the players around, so the hero's own ID doesn't remove him here.
        if (GetAroundActor(gid) is not { } actor)
            return;

        m_AroundHuActors.Remove(actor);
        ShownActors.Remove(actor);
        Screens.OnMapActorExit(actor.GetActorIdentityType(), gid);
    }

    public void RecycleAllJiangHuActor()
    {
        if (m_HostActor is { } host)
        {
            // Cleared before the event, so listeners already find no hero.
            m_HostActor = null;
            ShownActors.Remove(host);
            Screens.OnMapActorExit(JiangHuActorIdentityType.IDENTITYTYPE_SELF, host.GetGuid());
        }

        // ExitOneActor shrinks the list, which would break a foreach.
        while (m_AroundHuActors.Count > 0)
            ExitOneActor(m_AroundHuActors[^1].GetGuid());
    }

    public void OnNotifyPlayerActorData(CSMapActorData record)
    {
        if (m_HostActor is not { } host)
            return;

        // Applied before the refresh below, which reads this data for the pet.
        host.GetActorData().SetPlayerBaseData(record);
        host.FollowServerPath(record.MoveData);
        OnFreshPlayerModel(host);
    }

    public void OnRoleDetail(CSPublicRoleData role)
    {
        // Matched by role ID, not by ActorGID. Details of a player who has left are dropped.
        if (AllActors.FirstOrDefault(actor => actor.GetActorData().RoleID == role.BaseData.RoleID) is not { } player)
            return;

        player.GetActorData().SetDetail(role);
        OnFreshPlayerModel(player);
    }

    public void OnFreshPlayerBianShenType(CSNotifyMapBianShenBroadcast push)
    {
        if (GetJiangHuActorByGuid(push.ActorGID) is not { } actor)
            return;

        actor.GetActorData().Settings.BianShenType = push.BianShenType;
        Screens.OnFreshPlayerBianShenModel(actor);
    }

    private bool HasRoomFor(JiangHuActor actor)
    {
        // Nobody is displaced: a friend who comes to a full list stays hidden even if strangers
        // are shown.
        var settings = JiangHuSaveData.Current;
        return ShownActors.Count < settings.MostShown
            && (settings.IsOnlyFriend == 0 || actor.GetActorIdentityType() != JiangHuActorIdentityType.IDENTITYTYPE_STRANGER);
    }

    private static void OnFreshPlayerModel(JiangHuActor actor)
    {
        actor.OnUpdateMasterPetState();
        Screens.OnFreshPlayerModel(actor);
    }
}
