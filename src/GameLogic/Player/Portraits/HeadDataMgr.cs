/*
 * Merges the configured heads, frames and titles with what the server reports. OnLoginData fills
 * the collections from the tables; UpdataPlayerHeadInfo and UpdataPlayerTitleInfo then attach the
 * server's entries and raise UpdateHeadInfo last, so its listeners read finished data. Frames,
 * chat frames and titles go through HeadItemList.AddOrUpdate, which keeps one item per ID. Heads
 * are kept by head and body type, photos by GID, and both are joined in m_headIconList at each
 * head answer. OnRoleLogout empties all of it.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>Stores all heads, photos, frames, chat frames and titles, and which of them the player owns and wears.</summary>
public sealed partial class HeadDataMgr : BaseLogicSys<HeadDataMgr>, ILoginData
{
    /// <summary>
    /// Kept apart, because a photo's GID and a head's combined key are unrelated numbers that could
    /// be equal.
    /// </summary>
    private readonly Dictionary<ulong, PlayerHeadItemParam> m_DicPlayerHeadIcons = [], m_DicPlayerCustomHeadIcons = [];
    private readonly List<PlayerHeadItemParam> m_headIconList = [];
    private readonly HeadItemList m_headFrames = new(), m_chatFrames = new(), m_titles = new();

    /// <summary>The server's last answer; null before the first one.</summary>
    private CSGetHeadInfoRes? m_headInfoRes;

    private uint m_wearTitleID;

    /// <summary>Number of the player's photos.</summary>
    public int m_customSetImgCount { get; private set; }

    public List<PlayerHeadItemParam> ListHeadFrame => m_headFrames.List;

    public List<PlayerHeadItemParam> ListChatFrame => m_chatFrames.List;

    public List<PlayerHeadItemParam> ListTitleFrame => m_titles.List;

    /// <summary>0: none is worn.</summary>
    public uint GetWearTitleID => m_wearTitleID;

    public override bool OnInit()
    {
        GameEvent.AddListener(IActorLogicEvent_Event.OnMainPlayerChangeSex, UpdateHeadCfg);
        return true;
    }

    public override void OnRoleLogout()
    {
        m_DicPlayerHeadIcons.Clear();
        m_DicPlayerCustomHeadIcons.Clear();
        m_headIconList.Clear();
        m_headFrames.Clear();
        m_chatFrames.Clear();
        m_titles.Clear();
        m_customSetImgCount = 0;
        m_wearTitleID = 0;
        // Without this, queries for worn items would go on using the last role's answer.
        m_headInfoRes = null;
    }

    public void OnLoginData()
    {
        UpdateHeadCfg();
        AddConfiguredFrames();
        AddConfiguredTitles();
    }

    /// <summary>Refills the heads with those for the player's body type.</summary>
    public void UpdateHeadCfg()
    {
        var bodyType = (int)(DataCenterSys.Instance.m_curPlayerData?.BodyType ?? RoleBodyType.ROLE_BODY_NONE);
        m_DicPlayerHeadIcons.Clear();
        foreach (var (key, cfg) in HeadConfigMgr.Instance.DicHeadCfg.Data)
        {
            // Sex 0 fits all body types. For body type 2, heads with 0 or 2 are taken and those
            // with 1 are left out.
            if (cfg.Sex == 0 || cfg.Sex == bodyType)
                m_DicPlayerHeadIcons.Add(key, new(HeadUIType.Head_IconPage, key) { m_headConfig = cfg });
        }
    }

    public void UpdataPlayerHeadInfo(CSGetHeadInfoRes res)
    {
        // Entries are attached only to heads that exist already, so without this an answer that
        // comes before the heads are filled would lose them.
        if (m_DicPlayerHeadIcons.Count == 0)
            UpdateHeadCfg();

        // The received record is reused for the next answer.
        m_headInfoRes = res = ProtoUtil.Copy(res)!;
        foreach (var entry in res.HeadList)
        {
            if (m_DicPlayerHeadIcons.TryGetValue(ResBinUtil.Make64Key(entry.HeadID, entry.Sex), out var head))
                head.m_headEntry = entry;
        }

        RebuildHeadList(res);
        foreach (var entry in res.HeadFrameList)
        {
            if (HeadConfigMgr.Instance.GetHeadFrameCfg((int)entry.HeadFrameID) is { } cfg)
                m_headFrames.AddOrUpdate(PlayerHeadItemParam.Of(cfg, entry));
        }

        foreach (var entry in res.ChatFrameList)
        {
            if (HeadConfigMgr.Instance.GetChatFrameCfg((int)entry.ChatFrameID) is { } cfg)
                m_chatFrames.AddOrUpdate(PlayerHeadItemParam.Of(cfg, entry));
        }

        // Adds the frames that the answer doesn't name; an ID already listed gets no second item.
        AddConfiguredFrames();
        AddConfiguredTitles();
        GameEvent.Get<IHeadSettingUI>().UpdateHeadInfo();
    }

    public void UpdataPlayerTitleInfo(CSTitleDataNotify res)
    {
        if (res.WearTitleID != m_wearTitleID)
        {
            m_wearTitleID = res.WearTitleID;
            GameEvent.Get<IHeadSettingUI>().TitleIdChange(m_wearTitleID);
        }

        // A full notification starts again from the tables, so titles it doesn't name lose their
        // old entries. Any other one only changes the titles it names.
        if (res.IsAll == 1)
        {
            m_titles.Clear();
            AddConfiguredTitles();
        }

        // The items keep these entries, so they must come from a copy, not from the received
        // record.
        foreach (var entry in ProtoUtil.Copy(res)!.TitleList)
        {
            if (HeadConfigMgr.Instance.GetTitleFrameCfg(entry.TitleID) is { } cfg)
                m_titles.AddOrUpdate(PlayerHeadItemParam.Of(cfg, entry));
        }

        GameEvent.Get<IHeadSettingUI>().UpdateHeadInfo();
    }

    private void AddConfiguredFrames()
    {
        HeadConfigMgr.Instance.DicHeadFrameCfg.RawList.ForEach(cfg => m_headFrames.AddOrUpdate(PlayerHeadItemParam.Of(cfg)));
        HeadConfigMgr.Instance.DicChatFrameCfg.RawList.ForEach(cfg => m_chatFrames.AddOrUpdate(PlayerHeadItemParam.Of(cfg)));
    }

    private void AddConfiguredTitles() => HeadConfigMgr.Instance.DicTitleFrameCfg.RawList.ForEach(cfg => m_titles.AddOrUpdate(PlayerHeadItemParam.Of(cfg)));

    /// <summary>Refills the list with all heads, followed by the photos that the server has sent.</summary>
    private void RebuildHeadList(CSGetHeadInfoRes res)
    {
        // Cleared in place, because GetPlayerIconList hands out this same list.
        m_headIconList.Clear();
        m_headIconList.AddRange(m_DicPlayerHeadIcons.Values);
        m_DicPlayerCustomHeadIcons.Clear();
        m_customSetImgCount = res.PhotoList.Count;
        foreach (var entry in res.PhotoList)
        {
            var photo = new PlayerHeadItemParam(HeadUIType.Head_IconPage, entry.GID, isCustom: true) { m_photoEntry = entry };
            // Lets GetCurUseHeadParamByType find the worn photo by CurrPhotoGID.
            m_DicPlayerCustomHeadIcons[entry.GID] = photo;
            m_headIconList.Add(photo);
        }
    }
}
