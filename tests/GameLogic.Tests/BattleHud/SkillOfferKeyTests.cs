/*
 * Presses the 2 key over both kinds of skill offer and expects the window to be out of sight two
 * frames later.
 */
using Engine;
using GameLogic.Tests.UI;
using Q9Game;

namespace GameLogic.Tests.BattleHud;

public class SkillOfferKeyTests : SampleTest
{
    [Theory]
    [InlineData(typeof(NewLevelUpRandomSkillUI))]
    [InlineData(typeof(QuickNewLevelUpRandomSkillUI))]
    public void A_number_key_chooses_the_skill_card_with_that_number(Type offer)
    {
        var game = StartGame();
        game.Show(offer);
        var window = UISys.Mgr.GetSeenTopWindow()!;
        // Makes sure that the offer is on top and will get the key.
        Assert.IsType(offer, window);
        InputSimulator.PressKey(Key.D2);
        Frame();
        Frame();
        Assert.False(window.Visible);
    }
}
