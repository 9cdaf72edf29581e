using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Window of a new player to choose his hero's body type and name.</summary>
public sealed class InputRoleNameUI : UIWindow
{
    private const float c_modelScale = 270;

    private Toggle m_toggleMale, m_toggleFemale;
    private InputField m_inputName;
    private Button m_btnRandom, m_btnCommit, m_btnReturn;
    private SceneObject m_goMain, m_goShadow;
    private UIActorWidget? m_modelWidget;
    private RoleBodyType m_bodyType;

    public override bool IsFullScreen => true;

    public override bool IsFixedUI() => true;

    public override void Dismiss() => LoginSys.Instance.AskToLeave();

    /// <summary>Length of a name: ASCII characters count 1, all others 2. So does the question mark, which replaces them in ASCII.</summary>
    public static int GetStringLength(string name) => name.EnumerateRunes().Sum(static rune => rune.IsAscii && rune.Value != '?' ? 1 : 2);

    /// <summary>Checks the name's length. The server checks the rest.</summary>
    public static bool CheckRoleName(string name, bool showTips)
    {
        DEventLogReport.StartCheckRoleNameLegal();
        var isTooLong = GetStringLength(name) > ParamConfigMgr.Instance.GetIntParam(FuncIdDef.RoleNameMaxLen);
        if (name.Length > 0 && !isTooLong)
        {
            DEventLogReport.EndCheckRoleNameLegal();
            return true;
        }

        if (showTips)
            UISys.Mgr.ShowTipMsg(isTooLong ? TextDefine.ID_TIPS_EXCEED_MAX_ROLE_NAME_LEN : TextDefine.ID_TIPS_PLS_ENTER_NAME);

        return false;
    }

    protected override void BindMemberProperty()
    {
        m_toggleMale.Changed.Add(isOn => ChooseBodyType(isOn, RoleBodyType.ROLE_BODY_MALE));
        m_toggleFemale.Changed.Add(isOn => ChooseBodyType(isOn, RoleBodyType.ROLE_BODY_FEMALE));
        m_btnRandom.Clicked.Add(RequestRandomName);
        m_btnCommit.Clicked.Add(CreateRole);
        m_btnReturn.Clicked.Add(DataCenterSys.Instance.AuthMgr.LogoutToSelectServer);
        SensitiveWords.FilterInput(m_inputName);
        m_inputName.FocusAndSubmitWith(m_btnCommit);
        m_modelWidget = CreateWidget<UIActorWidget>(m_goMain);
        m_modelWidget?.ChangeScale(c_modelScale);
        m_modelWidget?.SetModelCreateCallBack(_ => OnModelCreated(m_modelWidget));
    }

    protected override void RegisterEvent()
    {
        AddUIEvent<string>(ILoginUI_Event.UpdateRandomName, ShowRandomName);
        AddUIEvent(ILoginUI_Event.ShowMainLogin, Close);
    }

    protected override void OnCreate()
    {
        m_toggleMale.IsOn = true;

        // Who has a hero elsewhere may be here by mistake, and looks for that one the next time. Once he has named one here, the server knows of this visit.
        if (DataCenterSys.Instance.DirMgr.GetAllHaveRoleDataSvrInfo().Count > 0)
            ClientSaveData.Instance.GetSaveData<LoginSaveData>().ForgetServer();
    }

    private void ChooseBodyType(bool isOn, RoleBodyType bodyType)
    {
        if (!isOn)
            return;

        m_bodyType = bodyType;
        var weapon = (uint)ParamConfigMgr.Instance.GetIntParam(FuncIdDef.DefaultWeaponID);
        m_modelWidget?.UpdatePlayerModel(bodyType, clothId: 0, weapon, horseID: 0, equipSuitStarLv: 0, wingID: 0, faBaoList: null);
        RequestRandomName();
    }

    private void OnModelCreated(UIActorWidget model)
    {
        model.PlayRandomPose();
        m_goShadow.SetActive(true);
    }

    private void RequestRandomName()
    {
        DEventLogReport.StartRandomRoleName();
        LoginShareData.Instance.ReqRandomName((byte)m_bodyType);
    }

    private void ShowRandomName(string name)
    {
        m_inputName.Text = name;

        // Selects the random name, so that typing replaces it, also after a click on a body type.
        m_inputName.Activate();
        DEventLogReport.EndRandomRoleName();
    }

    private void CreateRole()
    {
        if (CheckRoleName(m_inputName.Text, showTips: true))
            LoginShareData.Instance.RequestCreate((byte)m_bodyType, m_inputName.Text);
    }
}
