/*
 * Shows what list rows and podium places have in common. Subclasses pass an entry or null to
 * ShowEntry, which remembers the leaderboard and the player, writes the texts and fills the
 * teammates' heads. A tap reads the remembered values in ShowPlayer, so it follows the latest
 * ShowEntry call.
 */
using Engine;
using net;

namespace Q9Game;

/// <summary>An entry of a leaderboard: name, title, value and teammates. A tap opens the player's details.</summary>
public abstract class RankEntryWidget : UILoopItemWidget
{
    private readonly List<PlayerHeadItem> m_mates = [];
    [Child] private PlayerTitleItem m_title;
    private ZorText m_textWho, m_textValue;
    private Transform m_tfMates;
    private CSRankIDCommonList m_type;
    /// <summary>
    /// Null for a vacant rank and until the first ShowEntry; a tap then opens no details.
    /// </summary>
    private CSRoleBaseShowData? m_role;

    public void HideTitle() => m_title.SetTitleFrame(null);

    protected override void BindMemberProperty() => BindClickEvent(_ => ShowPlayer());

    /// <param name="entry">Null for a vacant rank.</param>
    protected void ShowEntry(CSRankIDCommonList type, CSPlayerRankData? entry, uint? titleId = null)
    {
        m_type = type;
        m_role = entry?.BaseData;
        // A given titleId wins over the player's own title even if it is 0; only null falls back
        // to the player's.
        if (entry is null)
            ShowTexts(G.R(TextDefine.ID_LABEL_RANK_VACANT), "", titleId: 0);
        else
            ShowTexts(NameOf(type, entry.BaseData.RoleName, entry.BaseData.WorldID), RankTexts.FormatValue(type, entry), titleId ?? entry.BaseData.TitleID);

        // Empty slots with role ID 0 and the entry's own player are left out, so a list of three
        // that includes him gives two heads.
        var mates = entry?.TeamMatesData.Where(mate => mate.RoleID != 0 && mate.RoleID != entry.BaseData.RoleID).ToList() ?? [];
        AdjustIconNum(m_mates, mates.Count, m_tfMates);
        foreach (var (head, mate) in m_mates.Zip(mates))
        {
            head.SetValue(new CSRoleBaseShowData { RoleID = mate.RoleID, Head = mate.Head, HeadSex = mate.HeadSex, BodyType = mate.HeadSex }, showLevel: false);
            head.BinkAction(() => GameEvent.Get<IChatUI>().ShowPlayerDetail(mate.RoleID, mate.RoleName, mate.WorldID));
        }
    }

    /// <summary>
    /// On a cross-server leaderboard, world 12 and the name Fox give "S12 Fox".
    /// </summary>
    protected static string NameOf(CSRankIDCommonList type, string name, uint world) => RankConfigMgr.IsCrossServer(type) ? $"S{world} {name}" : name;

    protected void ShowTexts(string playerName, string value, uint titleId)
    {
        m_textWho.Text = playerName;
        m_textValue.Text = value;
        m_title.SetTitleFrame(HeadConfigMgr.Instance.GetTitleFrameCfg(titleId));
    }

    protected void ShowPlayer()
    {
        // This leaderboard answers a tap with a tip, even on a vacant rank.
        if (m_type == CSRankIDCommonList.RANKID_PVP_SCORE)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_PVP_RANK_DETAIL_TIP);
        else if (m_role is not null)
            GameEvent.Get<IChatUI>().ShowPlayerDetail(m_role.RoleID, m_role.RoleName, m_role.WorldID);
    }
}
