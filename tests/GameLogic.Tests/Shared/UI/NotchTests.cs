/*
 * Opens a window with and without the simulated notch and checks that its close button moves down
 * by the given share of the notch offset.
 */
using Engine;
using Q9Game;

namespace GameLogic.Tests.UI;

public class NotchTests : SampleTest
{
    [Theory]
    [InlineData(typeof(HorseMainUI), "m_btnCloseScreen", 1)]
    [InlineData(typeof(LuckWheelUI), "m_btnClose", 1)]
    [InlineData(typeof(MenPaiTaskUI), "m_btnClose", 0.5f)]
    public void Close_buttons_move_below_the_notch(Type window, string button, float share)
    {
        var game = StartGame();
        var plain = Height();
        ClientGm.Instance.debugNotchScreen = true;
        Assert.Equal(plain - (share * UISys.NotchScreenOffset), Height(), 0.1f);
        ClientGm.Instance.debugNotchScreen = false;

        // Opens the window anew for each measurement, so that it is laid out under the current
        // flag, and measures in canvas units like the offset.
        float Height()
        {
            game.Show(window);
            var open = Mgr.GetUIWindowByType(window.Name)!;
            var place = open.gameObject.GetAllInChildren<Button>(true).First(other => other.SceneObject.Name == button).Transform.Position;
            open.Close();
            return Mgr.CanvasTrans!.WorldToLocal(place).Y;
        }
    }
}
