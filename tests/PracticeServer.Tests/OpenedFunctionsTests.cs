using ResDef;

namespace PracticeServer.Tests;

public class OpenedFunctionsTests
{
    /// <summary>Treasures once opened at level 8. A hero saved before functions were kept has no record of them.</summary>
    [Fact]
    public void A_hero_keeps_what_he_has_opened_when_it_opens_later_for_others()
    {
        const FuncType treasures = FuncType.FUNC_TYPE_FABAONEW;
        Assert.False(FuncOpenRules.IsOpenAt(8, treasures));
        var (old, young) = (new Role { Base = { Level = 8 } }, new Role { Base = { Level = 7 } });
        Assert.Equal((true, false), (FuncOpenRules.IsOpen(old, treasures), FuncOpenRules.IsOpen(young, treasures)));

        OpenedFunctions.Update(young);
        young.Base.Level = 8;
        Assert.False(FuncOpenRules.IsOpen(young, treasures));
        young.Base.Level = 20;
        OpenedFunctions.Update(young);
        young.Base.Level = 8;
        Assert.True(FuncOpenRules.IsOpen(young, treasures));
    }
}
