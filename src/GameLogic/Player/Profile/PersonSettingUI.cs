/*
 * Shows the local player's head, name, id, power, sect, rank, title and signature, and opens the
 * dialogs that change them. The window keeps no copy of these values: each refresh reads the
 * player data and the managers anew, so an event only has to say that something changed.
 * BindMemberProperty creates the head widget, which OnCreate and the event handlers use without a
 * null check, so it must run before them. Changes come back as events that repaint the texts, the
 * head or the title.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>The player's profile and the game's settings.</summary>
public sealed partial class PersonSettingUI : UIWindow
{
    private Transform m_tfHeadIcon;
    private Button m_btnChangName, m_btnChangSex, m_btnPersonSign;
    private SceneObject m_goRedPoint, m_goRank;
    private Image m_imgSexIcon;
    private ZorText m_textName, m_textID, m_textRank, m_textMenPai, m_textLevelProgressName, m_textPower, m_textSign, m_textChengHao;
    [Child] private PlayerTitleItem m_itemTitle;
    private PlayerHeadItem m_playerHeadItem = null!;

    /// <summary>
    /// Null while no player data is loaded. ShowPersonInfo then falls back to empty texts, a power
    /// of 0 and the male icon, and hides the button to change sex.
    /// </summary>
    private static PlayerData? Player => DataCenterSys.Instance.m_curPlayerData;

    public override bool NeedBlur() => true;

    protected override void BindMemberProperty()
    {
        m_btnChangName.Clicked.Add(OpenRenameDialog);
        m_btnChangSex.Clicked.Add(OpenChangeSexDialog);
        m_btnPersonSign.Clicked.Add(static () => UISys.Mgr.ShowWindowAsync<JiangHuSignUI>());
        m_playerHeadItem = CreateWidgetByType<PlayerHeadItem>(m_tfHeadIcon);
        m_playerHeadItem.BinkAction(GameEvent.Get<IHeadSettingUI>().ShowHeadSettingUI);
        BindSettings();
        BindServices();
    }

    protected override void RegisterEvent()
    {
        AddUIEvent(IActorLogicEvent_Event.OnMainPlayerSignDataChange, ShowPersonInfo);
        AddUIEvent(IActorLogicEvent_Event.OnMainPlayerNameChange, ShowPersonInfo);
        AddUIEvent(IActorLogicEvent_Event.OnMainPlayerFightValChange, ShowPersonInfo);
        // Both the head and the texts depend on the body type. ShowPersonInfo also asks
        // CanChangeSex again, so the button disappears once the change is used up.
        AddUIEvent(IActorLogicEvent_Event.OnMainPlayerChangeSex, () =>
        {
            UpdateHeadInfo();
            ShowPersonInfo();
        });
        AddUIEvent(IActorLogicEvent_Event.OnMainPlayerEquipChange, RefreshRed);
        AddUIEvent(IHeadSettingUI_Event.UpdateHeadInfo, UpdateHeadInfo);
        AddUIEvent<uint>(IHeadSettingUI_Event.TitleIdChange, ShowTitle);
        RegisterServiceEvents();
    }

    protected override void OnCreate()
    {
        m_playerHeadItem.SetSelfValue();
        RefreshRed();
        ShowPersonInfo();
        ShowGameClubButton(true);
    }

    protected override void OnDestroy()
    {
        SaveVolumes();
        ShowGameClubButton(false);
    }

    private void ShowPersonInfo()
    {
        m_textName.Text = Player?.roleName ?? "";
        UICommonCfg.SetSprite(m_imgSexIcon, UICommonCfg.GetSexIcon(Player?.BodyType ?? RoleBodyType.ROLE_BODY_MALE));
        m_textID.Text = $"{Player?.roleid}";
        m_textPower.Text = $"{Player?.FightVal ?? 0}";
        // A null and an empty signature both fail the pattern and give the placeholder.
        m_textSign.Text = Player?.Sign is { Length: > 0 } sign ? sign : G.R(TextDefine.ID_LABEL_SETTING_NO_SIGN);
        var sect = MenPaiDataMgr.Instance.GetCurMenPaiCfg()?.Name;
        m_textMenPai.Text = G.R(TextDefine.ID_LABEL_SETTING_CURRENT_TRIBE, sect ?? G.R(TextDefine.ID_LABEL_COMM_NONE));
        m_goRank.SetActive(FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_WLMZ));
        m_textRank.Text = PvpConfigMgr.Instance.GetDivisionName(PvpDataMgr.Instance.GetCurDivisionID());
        m_btnChangSex.SceneObject.SetActive(CanChangeSex());
        m_textLevelProgressName.Text = Player is { } player ? StoryProgress.Format(player.LevelData, TextDefine.ID_LABEL_SETTING_CURRENT_LEVEL) : "";
        ShowTitle(HeadDataMgr.Instance.GetWearTitleID);
        m_goRedPoint.SetActive(Player?.RenameRedState ?? false);
    }

    /// <summary>Shows the new head. The level is seen on it only until the first change.</summary>
    private void UpdateHeadInfo()
    {
        m_playerHeadItem.SetSelfValue(showLevel: false);
        RefreshRed();
    }

    private void RefreshRed() => m_playerHeadItem.SetRedPoint(HeadDataMgr.Instance.HaveCanActiveAny());

    private void ShowTitle(uint titleId)
    {
        var title = HeadConfigMgr.Instance.GetTitleFrameCfg(titleId);
        // The label depends on whether the function is open, the widget below only on whether a
        // title was found. An id that the table doesn't have gives the "no title" text and hides
        // the widget.
        m_textChengHao.SetActive(FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_TITLE));
        m_textChengHao.Text = G.R(title is null ? TextDefine.ID_LABEL_PROFILE_NO_TITLE : TextDefine.ID_LABEL_PROFILE_TITLE);
        m_itemTitle.SetTitleFrame(title);
    }

    private void OpenRenameDialog()
    {
        // CheckCanChangeName shows the reason for a refusal itself, so nothing more is said here.
        if (Player is not { } player || !player.CheckCanChangeName(showTips: true))
            return;

        UISys.Mgr.ShowWindowAsync<ChangeNameUI>();
        // Sent at each opening. The flag checked next only decides whether there is a red point to
        // take off the screen.
        SettingNetMgr.Instance.ClearRedNodeReq(net.RedNodeType.RedNodeTypeClickFreeRename, 0);
        if (!player.RenameRedState)
            return;

        // ClearRedNodeReq handles no reply, so the flag and the point are cleared here at once.
        // The event that follows refreshes heads, but not m_goRedPoint.
        player.RenameRedState = false;
        m_goRedPoint.SetActive(false);
        GameEvent.Get<IHeadSettingUI>().UpdateHeadInfo();
    }

    private static bool CanChangeSex()
    {
        // The pattern fails both without a player and for one who has already changed his body
        // type.
        if (Player is not { IsModifyBodyType: 0 } player)
            return false;

        // The end is exclusive: created at 1000 with a period of 600, a player may change up to
        // 1599 and no longer at 1600. The cast makes the sum a long, so it can't overflow an int.
        // ChangeSexUI calculates its countdown from the same sum.
        return TimeUtil.GetServerSeconds() < player.CreateTime + (long)ParamConfigMgr.Instance.GetIntParam(FuncIdDef.ModifyBodyTypeTime);
    }

    private static void OpenChangeSexDialog()
    {
        if (Player?.IsModifyBodyType == 0)
            GameEvent.Get<ICommUI>().ShowChangeSexUI();
        else
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_CHANGE_SEX_HAVE_CHANGED);
    }
}
