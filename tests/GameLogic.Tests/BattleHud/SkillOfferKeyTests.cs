using Engine;
using GameLogic.Tests.UI;
using Q9Game;

namespace GameLogic.Tests.BattleHud;

public class SkillOfferKeyTests : SampleTest
{
    [Theory]
    [InlineData(typeof(NewLevelUpRandomSkillUI))]
    [InlineData(typeof(QuickNewLevelUpRandomSkillUI))]
    public void The_number_on_a_card_takes_it_also_while_the_battle_runs(Type offer)
    {
        var game = Begin();
        game.Show(offer);
        var window = UISys.Mgr.GetSeenTopWindow()!;
        Assert.IsType(offer, window);
        InputSimulator.PressKey(Key.D2);
        Frame();
        Frame();
        Assert.False(window.Visible);
    }
}
