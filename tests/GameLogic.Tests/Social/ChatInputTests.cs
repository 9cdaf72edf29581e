/*
 * Checks how item names typed into the chat become links, and which received links are shown.
 */
using Q9Game;

namespace GameLogic.Tests.Social;

public class ChatInputTests
{
    [Fact]
    public void Item_names_in_chat_input_are_encoded_as_links_once()
    {
        var input = new ChatInputMgr();
        var text = input.AddInput(input.AddInput("", "<long>", "Iron sword"), "<short>", "sword");
        // A name that already has a link is not added again.
        Assert.Equal(text, input.AddInput(text, "<again>", "sword"));
        // Both links are replaced once, the longer name as a whole; the third "sword" was typed
        // and stays text.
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
        // The invalid marks have a number that is too large or one separator too many.
        var link = new ChatLinkParam();
        link.InitParam(mark, null);
        Assert.Equal(shown, link.GetText());
    }
}
