using Engine;
using GameLogic.Tests.UI;
using net;
using Q9Game;

namespace GameLogic.Tests.Social;

public class ChatInputTests : WindowTest
{
    [Fact]
    public void The_next_message_can_be_written_before_the_server_has_accepted_the_last()
    {
        var field = Mgr.ShowWindow<ChatUI>()!.transform.FindDeep("m_inputChat")!.Get<InputField>()!;
        GameEvent.Get<IChatUI>().AddInput("[1|Fan|7|1|0|10001]", "Fan");
        field.Activate();
        InputSimulator.PressKey(Key.End);
        InputSimulator.TypeText("one");
        InputSimulator.PressKey(Key.Enter);
        InputSimulator.TypeText("two");
        Frame();
        Assert.Equal("Fanonetwo", field.Text);
        const string sent = "[1|Fan|7|1|0|10001]one";
        GameEvent.Get<IChatUI>().ClearContentInput(new(new(CS_CHAT_TYPE.CS_CHAT_GLOBAL), sent));
        Assert.Equal("Fanonetwo", field.Text);
        GameEvent.Get<IChatUI>().ClearContentInput(new(new(CS_CHAT_TYPE.CS_CHAT_WORLD), sent));
        Assert.Equal("two", field.Text);
    }

    [Fact]
    public void Item_names_in_chat_input_are_encoded_as_links_once()
    {
        var input = new ChatInputMgr();
        var text = input.AddInput(input.AddInput("", "<long>", "Iron sword"), "<short>", "sword");
        Assert.Equal(text, input.AddInput(text, "<again>", "sword"));
        Assert.Equal("<long><short> sword", input.Encode(text + " sword"));
        input.ForgetUnusedLinks("");
        Assert.Equal("sword", input.Encode("sword"));
    }

    [Theory]
    [InlineData("[1|Fan|7|1|0|10001]", "[Fan]")]
    [InlineData("[1|Fan|99999999999999999999999|1|0|1]", "")]
    [InlineData("[300|Fan|7|1|0|1]", "")]
    [InlineData("[1|a|b|7|1|0|1]", "")]
    public void Only_valid_chat_links_are_shown(string mark, string shown)
    {
        var link = new ChatLinkParam();
        link.InitParam(mark, null);
        Assert.Equal(shown, link.GetText());
    }
}
