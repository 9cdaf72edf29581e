using net;
using ResDef;

namespace Q9Game;

/// <summary>Sends and receives the messages about the player's language.</summary>
public sealed class LanguageNetMgr : DataCenterModule<LanguageNetMgr>
{
    public override void Init()
    {
        GameEvent.AddListener(ICommUI_Event.OnActivityOpenChg, UpdateIsMultiLanguage);
        GameClient.Instance.Listen<CSLanguageConfigNotify>(LanguageDataMgr.Instance.UpdateSupportLanguageList);
    }

    /// <summary>Requests another language. The reply says which one the server has set.</summary>
    public void ReqChangeLanguage(uint languageId) =>
        GameClient.Instance.SendRequest<CSSetLangReq, CSSetLangRes>(
            req => req.Lang = (int)languageId, static res => LanguageDataMgr.Instance.UpdateLanguage(res.Lang));

    private static void UpdateIsMultiLanguage() =>
        LocalizationManager.Instance.UpdateCanChangeLanguage(ActivityDataMgr.Instance.IsActivtyOpen(ActivityType.ACTIVITY_TYPE_MULTILANGUAGE));
}
