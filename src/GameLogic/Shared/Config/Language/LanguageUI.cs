/*
 * Builds one tab per language on creation, keeps the current language marked each frame, and asks
 * for confirmation before a change. The confirmed choice goes to the server or is saved directly,
 * depending on where the list came from.
 */
using Engine;

namespace Q9Game;

/// <summary>Lets the player choose the game's language.</summary>
public sealed class LanguageUI : UIWindow
{
    private readonly List<SwitchTabItem> m_languageItems = [];
    private RectTransform m_rectLayout;
    private SceneObject m_itemLanguage;

    /// <summary>Whether the server has offered no languages, as before the login. A choice is then saved without asking it.</summary>
    private bool m_isLogin;

    /// <summary>The marked language. It is checked every frame, because the server may refuse a choice while the window stays open.</summary>
    private LocalizationManager.ResLanguageType? m_marked;

    public override ModalType GetModalType() => ModalType.NormalType;

    protected override void OnCreate()
    {
        var languages = LocalizationManager.Instance.GetSupportLanguageList();
        m_isLogin = languages.Count == 0;
        // Decided once, at creation: a server list that arrives later changes neither the tabs nor
        // the route in RequestChange.
        if (m_isLogin)
            languages = LanguageConfigMgr.Instance.GetSupportLanguageList();

        // Must run before the loop, which indexes one item per language.
        AdjustIconNum(m_languageItems, languages.Count, m_rectLayout, m_itemLanguage);
        for (var i = 0; i < languages.Count; i++)
        {
            m_languageItems[i].UpdateTabName(LocalizationManager.Instance.GetLanguageDisplayName(languages[i]), setSizeDelta: true);
            // The id is stored as a uint, and the casts of EventParam1 rely on exactly that type.
            m_languageItems[i].BindClickEvent(OnClickLanguage, languages[i]);
        }
    }

    protected override void OnUpdate()
    {
        // m_marked starts as null, which equals no language, so the first update always sets the
        // marks.
        if (m_marked == LocalizationManager.Instance.CurrentLanguageType)
            return;

        m_marked = LocalizationManager.Instance.CurrentLanguageType;
        foreach (var item in m_languageItems)
            item.SetState((uint)item.EventParam1! == (uint)m_marked);
    }

    private void OnClickLanguage(SwitchTabItem item)
    {
        if (item.IsSelect)
            return;

        var question = new ButtonTipTitleConfirmUIParam
        {
            m_title = G.R(TextDefine.ID_TITLE_LANGUAGE_CHANGE),
            m_content = G.R(TextDefine.ID_LABEL_LANGUAGE_CHANGE),
            m_pivotType = TextPivotType.Center,
        };
        // Index 1 is the confirming button; only it gets an action here.
        question.m_arrBtnName[1] = G.R(TextDefine.ID_BTN_LANGUAGE_CHANGE);
        question.m_arrBtnIcon[0] = "sy_button_red";
        question.m_arrBtnIcon[1] = "sy_button_blue";
        question.m_arrBtnAction[1] = () => RequestChange((uint)item.EventParam1!);
        GameEvent.Get<IConfirmUI>().ShowTipTitleConfirmUI(question);
    }

    /// <summary>
    /// With a server, the mark moves only after the reply has led to a successful save.
    /// </summary>
    private void RequestChange(uint language)
    {
        if (m_isLogin)
            LanguageDataMgr.Instance.UpdateLanguage((int)language);
        else
            LanguageNetMgr.Instance.ReqChangeLanguage(language);
    }
}
