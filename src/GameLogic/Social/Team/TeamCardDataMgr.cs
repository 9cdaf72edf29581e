/*
 * Keeps the calls for teammates that the chat shows, by card id, and the local player's cooldown
 * for posting another. NotifyCreateTeamCardData stores incoming calls, and the query methods judge
 * them by withdrawal and age. Requests go out through TeamCardNetMgr, whose replies come back to
 * HandleTeamCardRefresh and SetTeamCardRecycling. Its logout hook calls OnRoleLogout here.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>A call for teammates in the chat.</summary>
public sealed class TeamCardData(CSChatItemData item)
{
    public CSChatTeamCardData m_teamCardData { get; } = ProtoUtil.Copy(item.TeamCardData)!;

    public CSRoleBaseShowData m_RoleBaseData { get; } = ProtoUtil.Copy(item.RoleBaseData)!;

    /// <summary>
    /// In server seconds; the card's age is counted from here.
    /// </summary>
    public uint createTime { get; } = item.Time;

    /// <summary>Whether its sender has withdrawn it.</summary>
    public bool DirectRecycling { get; set; }
}

/// <summary>The calls for teammates in the chat.</summary>
public sealed class TeamCardDataMgr : Singleton<TeamCardDataMgr>
{
    private readonly ResDictionary<uint, TeamCardParamConfig> m_params = new(static cfg => cfg.FuncID);
    private readonly Dictionary<uint, TeamCardData> m_createTeamCardDataDict = [];

    /// <summary>Cooldown until the player can post the next call.</summary>
    public Cooldown SendCD { get; } = new(TextDefine.ID_LABEL_TEAM_COLD_TIME);

    /// <returns>False if it has already expired.</returns>
    public bool NotifyCreateTeamCardData(CSChatItemData entry)
    {
        // A call that is already too old is neither stored nor announced.
        if (IsOver(entry.Time))
            return false;

        // Stored before the event is raised, so that listeners can find it. A card with a known id
        // replaces the earlier one.
        m_createTeamCardDataDict[(uint)entry.TeamCardData.TeamCardID] = new(entry);
        GameEvent.Get<ITeamUI>().OnTeamCardDataChange();
        return true;
    }

    public TeamCardData? GetTeamCardData(uint teamCardId) => m_createTeamCardDataDict.GetValueOrDefault(teamCardId);

    /// <summary>
    /// Three conditions must hold: the card is stored, its sender hasn't withdrawn it and its time
    /// isn't over.
    /// </summary>
    public bool IsCheckValidity(uint teamCardID) => GetTeamCardData(teamCardID) is { DirectRecycling: false } card && !IsOver(card.createTime);

    public bool IsMyTeamCard(uint teamCardID) => GetTeamCardData(teamCardID) is { } card && ActorHelper.IsSelfRoleId(card.m_RoleBaseData.RoleID);

    /// <summary>Whether a player has a call to withdraw. With <paramref name="isTeam"/>, only whether he is the local player and a captain.</summary>
    public bool IsTeamCardRecycle(ulong roleID, bool isTeam) =>
        isTeam ? roleID == TeamSys.Instance.GetTeamCaptainRoleId() : GetCards(roleID).Any(card => !card.DirectRecycling && !IsOver(card.createTime));

    public void DelTeamCardData(uint teamCardID) => m_createTeamCardDataDict.Remove(teamCardID);

    public void AcceptTeamCard(uint teamCardID)
    {
        // An id that isn't stored, for example after DelTeamCardData, gets the tip and sends no
        // request.
        if (GetTeamCardData(teamCardID) is { } card)
            TeamCardNetMgr.Instance.AcceptTeamCardReq(card);
        else
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_TEAM_CALL_OVER);
    }

    public void SendTeamCard() => TeamCardNetMgr.Instance.SendTeamCardReq(TeamLevel.Selected, TeamLevel.SelectedDifficulty);

    public void HandleTeamCardRefresh()
    {
        // Runs on the reply to a sent call. The cooldown starts before the event, because the
        // invitation window reads SendCD when it receives it.
        SendCD.Start(GetParam(TeamCardFuncID.SendTeamCardDuration));
        GameEvent.Get<ITeamLogic>().OnTeamCardUIUpdate();
    }

    public void SetTeamCardRecycling(ulong roleID)
    {
        // Cards are marked rather than removed, so they can still be looked up but no longer pass
        // IsCheckValidity. Changing only the flag also leaves the dictionary intact while it is
        // being enumerated.
        foreach (var card in GetCards(roleID))
            card.DirectRecycling = true;
    }

    public void OnRoleLogout()
    {
        // Cooldown and cards belong to the role that logs out; the next one would otherwise
        // inherit them.
        SendCD.Reset();
        m_createTeamCardDataDict.Clear();
    }

    private IEnumerable<TeamCardData> GetCards(ulong roleID) => m_createTeamCardDataDict.Values.Where(card => card.m_RoleBaseData.RoleID == roleID);

    /// <summary>
    /// The limit itself still counts as valid: with 300 seconds, an age of 300 passes and 301 is
    /// over. The signed 64-bit difference turns negative for a createTime ahead of the server's
    /// clock, and such a card isn't over.
    /// </summary>
    private bool IsOver(uint createTime) => TimeUtil.GetServerSeconds() - (long)createTime > GetParam(TeamCardFuncID.TeamCardEffectTime);

    /// <summary>
    /// A missing parameter gives 0, which means no cooldown to wait for and cards that are over
    /// from an age of 1 second.
    /// </summary>
    private int GetParam(TeamCardFuncID id) => (int)(m_params.Data.GetValueOrDefault((uint)id)?.FuncParam ?? 0);
}
