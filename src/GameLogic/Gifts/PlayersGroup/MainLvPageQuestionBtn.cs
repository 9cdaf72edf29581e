/*
 * Shows only while a questionnaire is configured and unrewarded, and builds the page's address at
 * the tap.
 */
using ResDef;

namespace Q9Game;

/// <summary>Home screen button that opens the questionnaire, until it has been rewarded.</summary>
public sealed class MainLvPageQuestionBtn() : MainLevelPageBtnBase(FuncType.FUNC_TYPE_QUESTIONNAIRE, ActivityType.ACTIVITY_TYPE_QUESTIONNAIRE)
{
    protected override bool IsShown => base.IsShown && WelfareDataMgr.Instance is { QuestionnaireCfg: not null, IsDoneQuestionAward: false };

    protected override int[] Events => [IWelfareUI_Event.UpdateQuestuionData];

    protected override void Open()
    {
        if (WelfareDataMgr.Instance.QuestionnaireCfg is not { } cfg || DataCenterSys.Instance is not { m_curPlayerData: { } player } center)
            return;

        // The ids are appended directly to the configured address: role 12 in world 3 gives an
        // ending of "12;3". A delay of 0 means no timer closes the window.
        GameEvent.Get<IWelfareUI>().ShowQuestionUI(cfg.Title, $"{cfg.Url}{player.roleid};{center.DirMgr.LoginWorldId}", delayCloseTime: 0);
    }
}
