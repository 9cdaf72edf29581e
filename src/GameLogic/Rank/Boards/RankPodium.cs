using net;

namespace Q9Game;

/// <summary>Shows the models of a leaderboard's first three. Bound to a <c>RankPodium</c> node of the template.</summary>
public sealed class RankPodium : UIWindowWidget
{
    public const int Places = 3;
    [Child] private OneTwoThreeRankItem m_first, m_second, m_third;

    /// <param name="firstTitle">Title for rank 1; ranks 2 and 3 get the next two. Null shows the players' own titles.</param>
    public void ShowTop(CSRankIDCommonList type, uint? firstTitle = null)
    {
        var entries = PlayerRankDataMgr.Instance.GetCurTypeRankList(type);
        m_first.RefreshItem(type, entries.ElementAtOrDefault(0), firstTitle);
        m_second.RefreshItem(type, entries.ElementAtOrDefault(1), firstTitle + 1);
        m_third.RefreshItem(type, entries.ElementAtOrDefault(2), firstTitle + 2);
    }
}

/// <summary>One of the three on the podium.</summary>
public class OneTwoThreeRankItem : RankEntryWidget
{
    private const float c_scale = 98; // units of the canvas for a unit of the model
    [Child("m_goFigure")] private UIActorWidget m_figure;

    public void RefreshItem(CSRankIDCommonList type, CSPlayerRankData? entry, uint? titleId)
    {
        ShowEntry(type, entry, titleId);
        m_figure.Show(entry is not null);
        if (entry is not { BaseData: var role })
            return;

        m_figure.UpdatePlayerModel(role);
        m_figure.ChangeScale(c_scale);
        m_figure.SetSortingOrder(1);
    }
}
