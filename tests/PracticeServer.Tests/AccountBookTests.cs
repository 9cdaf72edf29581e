namespace PracticeServer.Tests;

public class AccountBookTests
{
    /// <summary>Earlier versions made an account for each spelling.</summary>
    [Theory]
    [InlineData(" hero ", "Hero", "Hero")]
    [InlineData("Hero", "hero ", "hero ")]
    [InlineData("HERO ", "Hero|HERO", "HERO")]
    [InlineData(" hero", "Hero|HERO", "hero")]
    [InlineData("ｈｅｒｏ　１", "Hero 1", "Hero 1")]
    [InlineData("hero", "Hero|Ｈｅｒｏ", "Hero")]
    [InlineData(" ", "", null)]
    public void A_typed_name_means_the_only_account_that_it_fits(string typed, string accounts, string? meant)
    {
        var book = new AccountBook();
        var salt = book.SaltOf("");
        foreach (var name in accounts.Split('|'))
            book.Add(name, salt, AccountBook.Hash("", salt));

        Assert.Equal(meant, book.LogInOrRegister(typed, "")?.Name);
    }

    /// <summary>Saves hold only the hash, so everybody would be locked out by another way to make it.</summary>
    [Fact]
    public void A_saved_password_still_fits()
    {
        var account = new Account { Name = "hero", Salt = "salt"u8.ToArray(), Password = Convert.FromHexString("3FA094211C0CF2ED1D332AB43ADC69AA") };
        Assert.Same(account, new AccountBook { Accounts = { account } }.LogInOrRegister("hero", "secret"));
    }
}
