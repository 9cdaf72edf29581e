using Engine;
using net;

namespace Q9Game;

/// <summary>A row of a leaderboard, or the player's own row below it.</summary>
public sealed class RankRow : RankEntryWidget
{
    /// <summary>Width of the name, alone and beside the heads of his teammates.</summary>
    private const float c_nameWidth = 220, c_nameWidthInTeam = 176;

    [Child] private PlayerHeadItem m_head;
    [Child("who/m_textWho")] private RectTransform m_rectWho;
    private Image m_imgMedal;
    private ZorText m_textRank, m_textSect, m_textLeast;

    /// <param name="entry">Null for a vacant rank.</param>
    public void Refresh(CSRankIDCommonList type, CSPlayerRankData? entry, int rank)
    {
        var isTeam = entry is { TeamMatesCnt: > 0 };
        ShowRank(rank);
        ShowEntry(type, entry, isTeam ? 0 : null);
        m_rectWho.Width = isTeam ? c_nameWidthInTeam : c_nameWidth;
        m_head.Show(entry is not null);
        if (entry is not null)
            m_head.SetValue(entry.BaseData, showLevel: false);
    }

    /// <param name="need">Text of the minimum for this rank.</param>
    public void ShowVacant(CSRankIDCommonList type, int rank, string need)
    {
        Refresh(type, null, rank);
        ShowTexts(G.R(TextDefine.ID_LABEL_RANK_VACANT), need, titleId: 0);
    }

    /// <param name="rank">Null shows the rank that the server sent.</param>
    /// <param name="ownScore">Shown while the leaderboard has no score of the player.</param>
    public void ShowSelf(CSRankIDCommonList type, int? rank = null, long? ownScore = null)
    {
        if (DataCenterSys.Instance.m_curPlayerData is not { } player)
            return;

        var own = PlayerRankDataMgr.Instance.GetCurTypeSelfInfo(type);
        ShowRank(rank ?? own?.Ranking ?? 0);
        var value = own is null ? "" : RankTexts.FormatOwnValue(type, own.SpecParam, player);
        if (ownScore is not null && own?.SpecParam is not [not 0, ..])
            value = $"{ownScore}";

        ShowTexts(NameOf(type, player.roleName, player.WorldID), value, player.TitleID);
        m_head.SetSelfValue(showLevel: false);
    }

    /// <summary>Shows the holder's sect where his title would stand, and the minimum for this rank below his value.</summary>
    /// <param name="sectId">Null for a vacant rank.</param>
    public void ShowSectAndMinimum(uint? sectId, string minimum = "")
    {
        var sect = MenPaiCfgMgr.Instance.GetMenPaiBaseCfg(sectId ?? 0)?.Name ?? G.R(TextDefine.ID_LABEL_COMM_NONE);
        m_textSect.Text = G.R(TextDefine.ID_LABEL_RANK_MENPAI, sect);
        m_textLeast.Text = minimum;
        m_textSect.SceneObject.SetActive(sectId is not null);
    }

    protected override void BindMemberProperty()
    {
        base.BindMemberProperty();
        m_head.BinkAction(ShowPlayer);
    }

    private void ShowRank(int rank)
    {
        var hasMedal = rank is >= 1 and <= RankPodium.Places;
        m_imgMedal.SceneObject.SetActive(hasMedal);
        if (hasMedal)
            UICommonCfg.SetSprite(m_imgMedal, UICommonCfg.GetRankImg(rank));

        m_textRank.Text = hasMedal ? "" : rank == 0 ? G.R(TextDefine.ID_LABEL_RANK_NONUM) : $"{rank}";
    }
}
