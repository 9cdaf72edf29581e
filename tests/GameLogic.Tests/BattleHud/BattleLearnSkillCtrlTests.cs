/*
 * Checks how BattleLearnSkillCtrl queues skill offers until their windows may open. No window
 * takes part: listeners write each request to open one into Calls, and the tests play the windows
 * by sending the choice and the close event themselves.
 */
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
        // Offers count only within a level, as the last test shows by making one after
        // OnLeaveLevel.
        m_ctrl.OnStartLevel();
    }

    private static IBattleUI UI => GameEvent.Get<IBattleUI>();

    private static IBattleLogic Logic => GameEvent.Get<IBattleLogic>();

    /// <summary>
    /// Box 2 is offered before level-up 3 but opens after it. The early close event must neither
    /// drop level-up 1 nor let another window open beside it.
    /// </summary>
    [Fact]
    public void Skill_windows_open_one_at_a_time_and_level_ups_before_boxes()
    {
        OfferSkill(1);
        m_ctrl.OnLearnBoxSkillEvent(new() { GID = 2 });
        OfferSkill(3);
        UI.OnLvUpRandomSkillUIClose(); // Closes an older window. The new one hasn't opened yet.
        Frame(2);
        ChooseSkill(1);
        Frame(2);
        ChooseSkill(3);
        Assert.Equal(["level 1", "level 3", "box 2"], Calls);

        Logic.OnSendBoxSkillCmd(2);
        UI.OnMiJiResultUIClose();
        Assert.False(m_ctrl.IsShowing());
    }

    /// <summary>
    /// Offer 2 is answered while it still waits behind offer 1, and offer 1 is made again after its
    /// answer. Neither may reach Calls.
    /// </summary>
    [Fact]
    public void An_answered_offer_is_not_shown_again()
    {
        OfferSkill(1);
        Frame(2);
        OfferSkill(2);
        Logic.OnSendRandomSkillCmd(2, 7);
        ChooseSkill(1);
        OfferSkill(1);
        Frame(2);
        Assert.Equal(["level 1"], Calls);
        Assert.False(m_ctrl.IsShowing());
    }

    [Fact]
    public void Leaving_the_level_clears_waiting_offers()
    {
        OfferSkill(1);
        OfferSkill(2);
        m_ctrl.OnLeaveLevel();
        Frame(2);
        OfferSkill(3);
        Assert.Empty(Calls);
    }

    private static void ChooseSkill(uint gid)
    {
        Logic.OnSendRandomSkillCmd(gid, 7);
        UI.OnLvUpRandomSkillUIClose();
    }

    private void OfferSkill(uint gid) => m_ctrl.OnLearnRandomSkillEvent(new() { GID = gid, canLearnNum = 1 });
}
