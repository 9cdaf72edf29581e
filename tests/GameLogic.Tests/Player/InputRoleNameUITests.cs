/*
 * Checks how long a role name counts and whether it is accepted. Seven Chinese characters make 14,
 * the longest that fits, and one more letter is too much. The emoji counts 2.
 */
using GameLogic.Tests.UI;
using Q9Game;

namespace GameLogic.Tests.Player;

public class InputRoleNameUITests : WindowTest
{
    [Theory]
    [InlineData("", 0, false)]
    [InlineData("a b", 3, true)]
    [InlineData("a?", 3, true)]
    [InlineData("令狐冲独孤求败", 14, true)]
    [InlineData("令狐冲独孤求败a", 15, false)]
    [InlineData("😀", 2, true)]
    public void Name_lengths_count_Chinese_characters_twice(string name, int length, bool isFit)
    {
        Assert.Equal(length, InputRoleNameUI.GetStringLength(name));
        Assert.Equal(isFit, InputRoleNameUI.CheckRoleName(name, showTips: false));
    }
}
