using net;
using ResDef;

namespace Q9Game;

/// <summary>Talks with the server about the player's language.</summary>
public sealed class LanguageNetMgr : DataCenterModule<LanguageNetMgr>
{
    public override void Init()
    {
        GameEvent.AddListener(ICommUI_Event.OnActivityOpenChg, UpdateIsMultiLanguage);
        GameClient.Instance.Listen<CSLanguageConfigNotify>(LanguageDataMgr.Instance.UpdateSupportLanguageList);
    }

    /// <summary>The server has the last word on which language it will be.</summary>
    public void ReqChangeLanguage(uint languageId) =>
        GameClient.Instance.Ask<CSSetLangReq, CSSetLangRes>(req => req.Lang = (int)languageId, static res => LanguageDataMgr.Instance.UpdateLanguage(res.Lang));

    private static void UpdateIsMultiLanguage() =>
        LocalizationManager.Instance.UpdateCanChangeLanguage(ActivityDataMgr.Instance.IsActivtyOpen(ActivityType.ACTIVITY_TYPE_MULTILANGUAGE));
}
