/*
 * Pastes two commands into the command panel by simulated keys, and checks their output and the
 * recall of the input.
 */
using Engine;
using Q9Game;

namespace GameLogic.Tests.UI;

public class GMPanelTests : WindowTest
{
    [Fact]
    public void Commands_run_in_order_and_the_arrow_key_restores_the_last_input()
    {
        ClientGm.Instance.RegGmCmd("say", args => GmCmdHandle.ShowText("said {0}", args[0]));
        GameEvent.Get<ICommUI>().ShowGmPannel();
        Frame();
        var panel = Mgr.GetWindow<GMPanel>()!;
        var input = panel.gameObject.GetInChildren<InputField>()!;
        Assert.True(input.IsFocused);

        // The empty line and the spaces around the second command must not keep either from
        // running.
        Clipboard.Write("$say 1\r\n\r\n $say 2 ");
        InputSimulator.PressKey(Key.V, Key.Control);
        InputSimulator.PressKey(Key.Enter);
        Frame();

        Assert.Equal("\r\nsaid 1\r\nsaid 2", panel.FindChild("center/Panel")!.SceneObject.GetInChildren<Label>()!.Text);
        Assert.Equal("", input.Text);
        InputSimulator.PressKey(Key.Up);
        Frame();
        // The whole input returns as one entry, spaces included, with its line breaks turned into
        // \n.
        Assert.Equal("$say 1\n\n $say 2 ", input.Text);
    }
}
