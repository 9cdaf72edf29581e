/*
 * Fills its list of sects once, on creation, and asks the server to change to the selected one.
 * UpdateSelect keeps the selected id and passes it to the items, so a new choice also clears the
 * old mark. The confirm button reads the id only when tapped.
 */
using Engine;

namespace Q9Game;

/// <summary>Recommends other sects to a player who has learned all martial arts of his own.</summary>
public sealed class MenPaiRecommendUI : MenPaiWindow
{
    private readonly List<MenPaiRecommendUIMenPaiItem> m_commentMenPaiItems = [];
    [Child] private MenPaiPortrait m_portrait;
    private ZorText m_textDec, m_textMenPaiCount;
    private Transform m_tfMenPaiContent;
    private SceneObject m_itemMenPai;
    private Button m_btnCancel, m_btnConfirm;
    private uint m_selectMenPaiId;

    public override bool IsSpecialAlphaUI() => true;

    protected override void OnCreate()
    {
        m_btnCancel.Clicked.Add(Close);
        m_btnConfirm.Clicked.Add(() => Net.ChangeMenPaiReq(m_selectMenPaiId));
        m_portrait.ShowNpc(Cfg.GetNpcLeaderCfg(Data.GetCurMenPaiId()));
        m_textDec.Text = G.R(TextDefine.ID_LABEL_MENPAI_RECOMMEND, Data.GetCurMenPaiCfg()?.NeedGongXian ?? 0);
        // Both numbers count only sects that the tables leave open, so the first can't exceed the
        // second.
        var graduated = Cfg.OpenMenPais.Count(static sect => Data.IsWuXueAllActive(sect.MenPaiID));
        m_textMenPaiCount.Text = G.R(TextDefine.ID_LABEL_MENPAI_GRADUATED, graduated, Cfg.OpenMenPais.Count());
        var sects = Data.GetCommentMenPaiConfigList();
        AdjustIconNum(m_commentMenPaiItems, sects.Count, m_tfMenPaiContent, m_itemMenPai);
        // Zip pairs items and sects by position and stops at the shorter list, so the items must
        // be fitted to the number of sects first.
        foreach (var (item, sect) in m_commentMenPaiItems.Zip(sects))
        {
            item.Init(sect);
            item.BindClickEvent(_ => UpdateSelect(sect.MenPaiID));
        }

        // Preselects the first sect, so that the confirm button has a target before any tap. With
        // no sects the id is 0.
        UpdateSelect(sects.FirstOrDefault()?.MenPaiID ?? 0);
    }

    private void UpdateSelect(uint menPaiId)
    {
        m_selectMenPaiId = menPaiId;
        m_commentMenPaiItems.ForEach(item => item.Select(menPaiId));
    }
}
