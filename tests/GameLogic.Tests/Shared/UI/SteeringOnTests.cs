/*
 * Checks that a press meant for the scene before a window doesn't answer the window that has just
 * opened. Each case shows the window once to learn where its button lies, closes everything,
 * presses elsewhere as a steering hand would, and opens the window again. A press about half a
 * second later must leave it open, and one about a second and a half after opening must close or
 * hide it.
 */
using System.Numerics;
using Engine;
using Q9Game;

namespace GameLogic.Tests.UI;

public class SteeringOnTests : SampleTest
{
    private static readonly Vector2 s_beside = new(375, 60);

    /// <summary>A hand that steers lets go, and presses again half a second after the window has opened. It is heard once it can have read it.</summary>
    /// <param name="button">Null for a place beside the window; "1" for the key.</param>
    [Theory]
    [InlineData(typeof(XDXDBuySkillShopUI), "m_btnContinueFight")]
    [InlineData(typeof(MysteriousLadyBossUI), "m_btnHomePage")]
    [InlineData(typeof(EndlessStartSkillUI), "m_btnRestart")]
    [InlineData(typeof(ButtonTipTitleConfirmUI), "btn1")]
    [InlineData(typeof(WuGuanBattleResultUI), null)]
    [InlineData(typeof(NewLevelUpRandomSkillUI), "m_btnConfirm")]
    [InlineData(typeof(NewLevelUpRandomSkillUI), "1")]
    public void Who_steers_on_answers_nothing_that_he_hasnt_seen(Type type, string? button)
    {
        var game = StartGame();
        game.Show(type);
        Frame(1);
        var window = Mgr.GetUIWindowByType(type.Name)!;
        var target = InputSimulator.Find($"{window.gameObject.Name}/{button}");
        // Measured now, because the later presses must hit the spot without looking at the
        // reopened window.
        var place = target is null ? s_beside : InputSimulator.PixelOf((RectTransform)target.Transform)!.Value;
        window.Close();
        Frame();
        SampleGame.CloseAllWindows();
        // The steering press lands 150 pixels to the side, towards the middle: from 375 it goes to
        // 525.
        Answer(place with { X = place.X > 375 ? place.X - 150 : place.X + 150 });
        WindowSamples.Open(type);
        window = Mgr.GetUIWindowByType(type.Name)!;
        Frame(0.05f);
        Frame(0.5f);
        Answer(place);
        Assert.True(window is { IsFreed: false, Visible: true }, "it was answered unread");

        Frame(0.9f);
        Answer(place);
        Frame(1);
        Assert.False(window is { IsFreed: false, Visible: true }, "it isn't heard");

        void Answer(Vector2 at)
        {
            if (button == "1")
            {
                InputSimulator.PressKey(Key.D1);
            }
            else
            {
                InputSimulator.Press(at);
                InputSimulator.Release(at);
            }

            Frame(0.05f);
        }
    }
}
