/*
 * Checks which error code AuthAccountObject.Parse puts into ret when a login reply lacks a field.
 * Each reply with a negative code lacks something that the next such reply has, so the rows also
 * fix the order of the checks. The server's own error, here 7, is kept.
 */
using Q9Game;

namespace GameLogic.Tests.Session;

public class AuthAccountObjectTests
{
    [Theory]
    [InlineData("no json", null)]
    [InlineData("""{"ret":0}""", -2)]
    [InlineData("""{"ret":7,"info":""}""", 7)]
    [InlineData("""{"ret":0,"info":"","authtime":1,"loginkey":"k"}""", -3)]
    [InlineData("""{"ret":0,"info":"","uin":1,"authtime":1,"loginkey":"k"}""", -4)]
    [InlineData("""{"ret":0,"info":"","uin":1,"authtime":1,"loginkey":"k","channelname":"c"}""", -5)]
    [InlineData("""{"ret":0,"info":"","uin":4294967295,"authtime":1,"loginkey":"k","channelname":"c","channeltype":2}""", 0)]
    public void Login_replies_with_missing_fields_have_their_error_code(string text, int? expected)
    {
        DJson.RegistImp(new JsonImp());
        var account = AuthAccountObject.Parse(text);
        Assert.Equal(expected, account?.ret);
        // A refused reply yields no uin, even where the text has one, as in the rows for -4 and
        // -5.
        Assert.Equal(expected == 0 ? uint.MaxValue : 0, account?.uin ?? 0);
    }
}
