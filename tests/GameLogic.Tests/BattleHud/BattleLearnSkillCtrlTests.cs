using BattleCore;
using GameLogic.Tests.Frame;
using Q9Game;

namespace GameLogic.Tests.BattleHud;

public sealed class BattleLearnSkillCtrlTests : FrameTest
{
    private readonly BattleLearnSkillCtrl m_ctrl = new();

    public BattleLearnSkillCtrlTests()
    {
        GameEvent.Init();
        GameTime.StartFrame();
        GameEvent.AddListener<LevelEventParam>(IBattleUI_Event.ShowRandomSkillUI, offer => Calls.Add($"level {offer.GID}"));
        GameEvent.AddListener<LevelBoxEventParam>(IBattleUI_Event.ShowBattleTurnTable, offer => Calls.Add($"box {offer.GID}"));
        m_ctrl.Init();
        m_ctrl.OnStartLevel();
    }

    private static IBattleUI UI => GameEvent.Get<IBattleUI>();

    private static IBattleLogic Logic => GameEvent.Get<IBattleLogic>();

    [Fact]
    public void One_window_opens_after_the_other_and_levels_come_before_boxes()
    {
        Offer(1);
        m_ctrl.OnLearnBoxSkillEvent(new() { GID = 2 });
        Offer(3);
        UI.OnLvUpRandomSkillUIClose(); // an older window; the new one hasn't opened yet
        Frame(2);
        Answer(1);
        Frame(2);
        Answer(3);
        Assert.Equal(["level 1", "level 3", "box 2"], Calls);

        Logic.OnSendBoxSkillCmd(2);
        UI.OnMiJiResultUIClose();
        Assert.False(m_ctrl.IsShowing());
    }

    [Fact]
    public void What_has_been_answered_is_not_asked_again()
    {
        Offer(1);
        Frame(2);
        Offer(2);
        Logic.OnSendRandomSkillCmd(2, 7);
        Answer(1);
        Offer(1);
        Frame(2);
        Assert.Equal(["level 1"], Calls);
        Assert.False(m_ctrl.IsShowing());
    }

    [Fact]
    public void Leaving_the_level_forgets_what_waits()
    {
        Offer(1);
        Offer(2);
        m_ctrl.OnLeaveLevel();
        Frame(2);
        Offer(3);
        Assert.Empty(Calls);
    }

    private static void Answer(uint gid)
    {
        Logic.OnSendRandomSkillCmd(gid, 7);
        UI.OnLvUpRandomSkillUIClose();
    }

    private void Offer(uint gid) => m_ctrl.OnLearnRandomSkillEvent(new() { GID = gid, canLearnNum = 1 });
}
