using net;
using ResDef;

namespace Q9Game;

/// <summary>The player's feats (achievements). Only one of each chain is shown: the first whose reward isn't claimed, or the last.</summary>
public sealed class AchieveInfoMgr : DataCenterModule<AchieveInfoMgr>
{
    private readonly ResList<AchieveBaseConfig> m_achieveBases = new();
    private readonly Dictionary<uint, CSAchieveEntry> m_entries = [];
    private List<AchieveInfo> m_shown = [];

    public override void Init() => GameClient.Instance.Listen<CSAchieveNotifyRes>(Update);

    public override void OnRoleLogout()
    {
        m_entries.Clear();
        m_shown = [];
    }

    /// <summary>The shown feats of a type, in display order.</summary>
    public List<AchieveInfo> AchieveInfos(ResAchieveClassType type) => [.. m_shown.Where(info => info.Config.Classify == (int)type).Order()];

    /// <summary>Whether any reward can be claimed.</summary>
    public bool IsQuickGetAward() => m_shown.Exists(static info => info.IsDone);

    public bool IsCanGetAward(ResAchieveClassType type) => m_shown.Exists(info => info.Config.Classify == (int)type && info.IsDone);

    /// <summary>Updates the progress. Feats that a full list doesn't contain have no progress.</summary>
    public void Update(CSAchieveNotifyRes push)
    {
        if (push.FullList == 1)
            m_entries.Clear();
        else if (push.AchieveCnt == 0)
            return;

        foreach (var entry in push.ArrAchieve)
            m_entries[entry.AchieveID] = ProtoUtil.Copy(entry)!;

        m_shown = [.. m_achieveBases.Data
            .Select(cfg => new AchieveInfo(cfg, m_entries.GetValueOrDefault(cfg.ID) ?? new() { AchieveID = cfg.ID }))
            .GroupBy(static info => (info.Config.Classify, info.Config.ClassifySubType))
            .Select(static chain => chain.FirstOrDefault(static info => !info.HaveDrawn) ?? chain.Last())];
        GameEvent.Get<IAchieveUI>().OnAchieveChanged();
    }
}
