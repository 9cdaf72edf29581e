using net;
using ProtoBase;

namespace Q9Game;

/// <summary>Sends the requests for a random name, for a new role and for the role's login.</summary>
public sealed class LoginShareData : Singleton<LoginShareData>
{
    private static int Lang => (int)LocalizationManager.Instance.CurrentLanguageType;

    /// <summary>Requests a random name, which arrives with <see cref="ILoginUI.UpdateRandomName"/>.</summary>
    public void ReqRandomName(byte bodyType) => GameClient.Instance.SendRequest<CSQueryRandNameReq, CSQueryRandNameRes>(
        req => (req.BodyType, req.Lang) = (bodyType, Lang),
        static res => GameEvent.Get<ILoginUI>().UpdateRandomName(res.Name));

    /// <summary>Creates a role and logs it in. If the server refuses the name, the role creation opens.</summary>
    public void RequestCreate(byte bodyType, string roleName) =>
        SendOrShowRoleCreation<CSRoleCreateReq, CSRoleCreateRes>(
            req =>
            {
                req.BodyType = bodyType;
                req.RoleName = roleName;
                req.Lang = Lang;
            },
            HandleRoleCreateRes);

    /// <summary>Creates a male role with a random name, without asking the player.</summary>
    public void CreateAnyRole()
    {
        const byte man = (byte)ResDef.RoleBodyType.ROLE_BODY_MALE;
        SendOrShowRoleCreation<CSQueryRandNameReq, CSQueryRandNameRes>(
            static req => (req.BodyType, req.Lang) = (man, Lang), res => RequestCreate(man, res.Name));
    }

    /// <summary>Sends the role's login. <see cref="DataCenterSys"/> handles the reply.</summary>
    public void ReqRoleLogin(ulong roleID)
    {
        DEventLogReport.StartEnterGameScene();
        GameClient.Instance.SendForListeners<CSRoleLoginReq, CSRoleLoginRes>(req => (req.RoleID, req.Lang) = (roleID, Lang));
    }

    /// <summary>Sends a request. If the server refuses it, the role creation opens.</summary>
    private static void SendOrShowRoleCreation<TReq, TRes>(Action<TReq> fill, Action<TRes> onReply)
        where TReq : ProtoBaseMessage where TRes : ProtoBaseMessage =>
        GameClient.Instance.SendRequest(fill, onReply, onRefused: static refusal =>
        {
            // The button was pressed twice, and the hero has already entered the game.
            if (DataCenterSys.Instance.m_curPlayerData is not null)
                return;

            UISys.Mgr.ShowTipMsg(refusal);
            if (!UISys.Mgr.CheckWindowValid<InputRoleNameUI>())
                GameEvent.Get<ILoginUI>().ShowCreateRoleUI();
        });

    private void HandleRoleCreateRes(CSRoleCreateRes res)
    {
        DZorLib.DealMessage(SdkMessage.RoleName, res.RoleName);
        DZorLib.DealMessage(SdkMessage.NewRoleCreateTime, $"{res.CreateTime}");
        DZorLib.DealMessage(SdkMessage.RoleId, $"{res.RoleID}");
        DZorLib.DealMessage(SdkMessage.RoleCreated, "");
        DEventLogReport.EndCreateRole();
        ReqRoleLogin(res.RoleID);
    }
}
