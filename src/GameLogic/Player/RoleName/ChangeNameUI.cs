/*
 * Takes a new name and sends it to the server. A click on OK first settles the price, a free
 * rename or one card, and only then checks the name and sends the request. ShowCost draws that
 * price on opening and again on each equipment event; the server's reply closes the dialog.
 */
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>Dialog to rename the hero, free of charge or for a card.</summary>
public sealed class ChangeNameUI : ProfileDialog
{
    private const string c_missingColor = "e13913";

    private InputField m_inputField;
    private Button m_btnOK;
    private SceneObject m_goCost, m_goFree;
    private ZorText m_textCost;

    private static PlayerData? Player => DataCenterSys.Instance.m_curPlayerData;

    /// <summary>
    /// Without a player the comparison with null is false, so the card's price is shown.
    /// </summary>
    private static bool IsFree => Player?.FreeRenameTimes > 0;

    private static Cost Card => Cost.Item(ParamConfigMgr.Instance.GetIntParam(FuncIdDef.RenameCardItemID), 1);

    protected override void BindMemberProperty()
    {
        base.BindMemberProperty();
        SensitiveWords.FilterInput(m_inputField);
        m_btnOK.Clicked.Add(Rename);
        m_inputField.FocusAndSubmitWith(m_btnOK);
    }

    protected override void RegisterEvent() => AddUIEvent(IActorLogicEvent_Event.OnMainPlayerEquipChange, ShowCost);

    protected override void OnCreate()
    {
        base.OnCreate();
        ShowCost();
    }

    private void ShowCost()
    {
        m_goFree.SetActive(IsFree);
        m_goCost.SetActive(!IsFree);
        // Three cards give "3/1"; with none, the 0 is coloured to mark what is missing.
        m_textCost.Text = Card.Have > 0 ? $"{Card.Have}/1" : $"<color=#{c_missingColor}>0</color>/1";
    }

    private void Rename()
    {
        // A free rename skips the card check altogether. Otherwise a missing card ends the attempt
        // here, before the name is looked at.
        if (!IsFree && !Card.CheckOrOfferPurchase(TextDefine.ID_TIPS_HORSE_NOT_ENOUGH_ITEM))
            return;

        if (InputRoleNameUI.CheckRoleName(m_inputField.Text, showTips: true))
            RoleRenameReq(m_inputField.Text);
    }

    private static void RoleRenameReq(string name) => GameClient.Instance.SendRequest<CSRoleRenameReq, CSRoleRenameRes>(req => req.RoleName = name, static _ =>
    {
        GameEvent.Get<ICommUI>().CloseChangeNameUI();
        UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_CHANGE_NAME_SUCC);
    });
}
