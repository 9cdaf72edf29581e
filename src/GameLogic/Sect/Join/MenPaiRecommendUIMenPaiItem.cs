/*
 * Shows one recommended sect and marks itself if selected: MenPaiRecommendUI hands the chosen id
 * to its items, and each compares it with the id kept by Init.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>A recommended sect, with name and picture of its chapter.</summary>
public sealed class MenPaiRecommendUIMenPaiItem : UIEventItem<MenPaiRecommendUIMenPaiItem>
{
    private Image m_imgMenPaiIcon;
    private ZorText m_textSect, m_textChapter;
    private SceneObject m_goSelect;
    private uint m_menPaiId;

    public void Init(MenPaiBaseConfig sect)
    {
        var chapter = LevelCfgMgr.Instance.GetChapterCfg((int)sect.CurChapter);
        m_menPaiId = sect.MenPaiID;
        m_textSect.Text = sect.Name;
        m_textChapter.Text = chapter?.Name ?? "";
        // Without a row for the chapter, the name is empty and no picture name is passed.
        UICommonCfg.SetSprite(m_imgMenPaiIcon, chapter is null ? null : MapBlock.PickForPackage(chapter.IconName));
    }

    public void Select(uint menPaiId) => m_goSelect.SetActive(menPaiId == m_menPaiId);
}
