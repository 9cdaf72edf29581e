/*
 * Shows retainers as cards, filtered by a row of tabs. A tab's position in s_tags is also its
 * class number and the filter given to the data manager, so the order of that array must match the
 * classes. Tab clicks and RefreshUI both lead to UpdateListView, which marks the tabs and refills
 * the cards. A card passes the tab's number on to the details window, whose arrows then run
 * through the same list.
 */
using Engine;

namespace Q9Game;

/// <summary>Album page: all retainers, or those of a class.</summary>
public sealed class MenKePicturePage : MenKePage
{
    /// <summary>Names of the tabs: 0 is for all retainers, the others are indexed by class.</summary>
    private static readonly TextDefine[] s_tags =
        [TextDefine.ID_LABEL_ALL_KINDS, TextDefine.ID_LABEL_MENKE_WARRIORS, TextDefine.ID_LABEL_MENKE_ASSASSINS, TextDefine.ID_LABEL_MENKE_SAGES];

    private readonly List<CommonFullUITabItem> m_tagItems = [];
    private readonly List<MenKePicItem> m_cards = [];
    private RectTransform m_tfTagNode, m_tfContent;
    private SceneObject m_itemPicItem;
    private int m_curTagType;

    protected override void BindMemberProperty()
    {
        AdjustIconNum(m_tagItems, s_tags.Length, m_tfTagNode);
        foreach (var (type, tag) in m_tagItems.Index())
        {
            // Tab 0 stands for no single class, so it has a fixed icon.
            var icon = type == 0 ? "icon_friends" : UICommonCfg.GetMenKeTypeIcon((ResDef.MenKeType)type);
            tag.UpdateTabName(G.R(s_tags[type]), setSizeDelta: false);
            tag.SetTabImage(icon, icon);
            // The loop variable is new in each pass, so each handler keeps the number of its own
            // tab.
            tag.BindClickEvent(_ => UpdateListView(type));
        }
    }

    /// <summary>
    /// Keeps the chosen tab when the data changes; the field starts at 0, which is the tab for all.
    /// </summary>
    protected override void RefreshUI() => UpdateListView(m_curTagType);

    private void UpdateListView(int chosen)
    {
        m_curTagType = chosen;
        foreach (var (type, tag) in m_tagItems.Index())
        {
            tag.SetState(type == chosen);
            tag.SetRedNote(Data.CheckPicMenuRedNodeByType(type));
        }

        var infos = Data.GetAllMenKeListByType(chosen);
        // The number of cards is matched first, because the loop below indexes m_cards by position
        // in infos.
        AdjustIconNum(m_cards, infos.Count, m_tfContent, m_itemPicItem);
        for (var i = 0; i < infos.Count; i++)
            m_cards[i].InitData(infos[i], chosen);
    }
}

/// <summary>A retainer's card in the album.</summary>
public sealed class MenKePicItem : UIEventItem<MenKePicItem>
{
    [Child] private MenKeItem m_itemMenKe;
    private Image m_imgMenKeQuality;
    private SceneObject m_goBattle, m_goRed;

    public void InitData(MenKeInfo info, int tag)
    {
        m_itemMenKe.Init(info, isGrayIfLocked: true);
        UICommonCfg.SetSprite(m_imgMenKeQuality, UICommonCfg.GetMenKeQualityIcon(info.Config.Quality));
        m_goBattle.SetActive(info.IsInBattle);
        m_goRed.SetActive(info.HasRedDot);
        // Cards are reused for other retainers, so the handler is bound on each refill to capture
        // the current info and tag.
        BindClickEvent(_ => GameEvent.Get<IMenKe>().ShowMenKeTipsUI(info, info.StationId, tag));
    }
}
