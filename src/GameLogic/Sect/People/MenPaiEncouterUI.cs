namespace Q9Game;

/// <summary>Shows an encounter with two options. After a choice the next one follows, until none is left.</summary>
public sealed class MenPaiEncouterUI : MenPaiWindow
{
    [Child] private MenPaiPortrait m_portrait;
    [Child] private RewardRow m_rewards;
    [Child] private EncouterOptionBtn m_itemOptionOne, m_itemOptionTwo;
    private ZorText m_textEcnouterTxt, m_textEncouterCount;

    public void ShowEncouter()
    {
        if (!ShowFirstEncounter())
            Close();
    }

    protected override void RegisterEvent() => AddUIEvent(IMenPaiUI_Event.OnMenPaiEncouterChanged, ShowEncouter);

    /// <summary>Shows the first waiting encounter. False when there is none.</summary>
    private bool ShowFirstEncounter()
    {
        var waiting = Data.GetUnFinishEncouterList();
        if (waiting is not [var first, ..] || Cfg.GetMenPaiQiYuConfig(first.QiYuID) is not { } cfg || Cfg.GetNpcCfg(cfg.NpcID) is not { } npc)
            return false;

        m_portrait.ShowNpc(npc);
        // Each option has a list of rewards. There is room for one: the last that holds any.
        m_rewards.ShowRewards(first.BootyList.LastOrDefault(static list => list.AwardItemCnt > 0));
        m_textEcnouterTxt.Text = cfg.Dialogue;
        m_textEncouterCount.Text = G.R(TextDefine.ID_LABEL_MENPAI_ENCOUNTERS_WAITING, waiting.Count);
        m_itemOptionOne.InitOptionBtn(cfg, 0);
        m_itemOptionTwo.InitOptionBtn(cfg, 1);
        return true;
    }
}
