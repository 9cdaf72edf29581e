using net;
using ResDef;

namespace Q9Game;

/// <summary>Asks whether to continue a battle that was interrupted.</summary>
public sealed class ShowContinueLastLevelProgress : UnlockProgress
{
    private LevelBaseConfig? m_unFinishLevelCfg;

    public override void Init()
    {
        GameEvent.AddListener<CSNotifyUnFinishLevelData>(ICommUI_Event.CacheUnFinishLevelData, data =>
        {
            m_unFinishLevelCfg ??= LevelCfgMgr.Instance.GetLevelCfg((uint)data.LevelID);
            RequestReCheck();
        });

        // The player is in a battle again, so the question is obsolete.
        GameEvent.AddListener<int>(IBattleLogic_Event.OnStartLevel, _ => m_unFinishLevelCfg = null);
    }

    public override void OnRoleLogout() => m_unFinishLevelCfg = null;

    public override void StartProgress()
    {
        if (m_unFinishLevelCfg is not { LevelID: var levelId })
            return;

        // Cleared before the answer. Without one, the question appears again after the next login.
        m_unFinishLevelCfg = null;
        MessageBox.Show(
            G.R(TextDefine.ID_LABEL_CHALLENGE_TITLE),
            G.R(TextDefine.ID_LABEL_CHALLENGE_CONTENT),
            G.R(TextDefine.ID_LABEL_GO_CHALLENGE),
            G.R(TextDefine.ID_LABEL_GIVEUP_CHALLENGE),
            LevelNetMsgMgr.Instance.RequestContinueLevel,
            () => LevelNetMsgMgr.Instance.GiveUpContinueLevel((int)levelId));
    }
}
