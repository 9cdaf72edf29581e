using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>One of the three best players, with a title that fades in and out.</summary>
public sealed class EndlessTopThreeItem : OneTwoThreeRankItem
{
    private const CSRankIDCommonList c_board = CSRankIDCommonList.RANKID_PLAYER_WUJING;

    [Child("m_title")] private SceneObject m_goTitle;
    private Image m_imgGender;
    private TitleFade? m_fade;

    /// <param name="entry">Null shows a vacant place.</param>
    public void Init(CSPlayerRankData? entry, int rank)
    {
        RefreshItem(c_board, entry, titleId: null);
        var place = TextConfigMgr.Instance.NumberToChinese(rank);
        var label = entry is null
            ? G.R(TextDefine.ID_TIPS_WUJIN_CKALLENGE_RANK_PROGRESS, place)
            : G.R(TextDefine.ID_TIPS_WUJIN_CKALLENGE_RANK, place, entry.SpecParam.FirstOrDefault()); // the wave reached

        // Replaces the texts of the leaderboard.
        ShowTexts(entry?.BaseData.RoleName ?? "", label, entry?.BaseData.TitleID ?? 0);
        m_imgGender.SceneObject.SetActive(entry is not null);
        if (entry is not null)
            UICommonCfg.SetSprite(m_imgGender, UICommonCfg.GetSexIcon((RoleBodyType)entry.BaseData.BodyType));

        m_fade?.Stop();
        m_fade = m_goTitle.ActiveSelf ? new(m_goTitle) : null;
    }

    protected override void OnUpdate() => m_fade?.Update();

    protected override void OnDestroy() => m_fade?.Stop();
}
