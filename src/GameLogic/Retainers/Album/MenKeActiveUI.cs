/*
 * Fills a window with the name, skills, class icon, quality halo and portrait of one retainer,
 * looked up by the id that Init receives.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Presents the retainer who has just joined.</summary>
public sealed class MenKeActiveUI : UIWindow
{
    private Image m_imgMenKe, m_imgType, m_imgHalo;
    private ZorText m_textName, m_textDes;

    public void Init(int id)
    {
        // An id without data leaves the whole template as it was.
        if (MenKeDataMgr.Instance.GetMenKeInfo(id) is not { } info)
            return;

        m_textName.Text = info.ColoredName;
        // The arguments contain literal {0} and {1}, so the localised text comes back as a pattern
        // with coloured slots for FormatSkills.
        m_textDes.Text = info.FormatSkills(G.R(TextDefine.ID_LABEL_NAMED, "<color=#f5ece6>{0}</color>", "<color=#c9b397>{1}</color>"));
        UICommonCfg.SetSprite(m_imgType, UICommonCfg.GetMenKeTypeIcon((MenKeType)info.Config.Type));
        UICommonCfg.SetSprite(m_imgHalo, UICommonCfg.GetMenKeQualityIcon(info.Config.Quality));
        UICommonCfg.SetSprite(m_imgMenKe, info.Config.DrawIcon);
    }
}
