/*
 * Runs the generators in Pages.All and compares their results with the page files in the
 * repository.
 */
namespace ContentBuilder.Tests;

public sealed class PagesTests
{
    public static TheoryData<string> Written => [.. Pages.All.Keys];

    [Theory]
    [MemberData(nameof(Written))]
    public void Every_written_page_is_up_to_date(string page)
    {
        // Generated text is compared with "\n" endings, so a checkout with "\r\n" passes too.
        var written = File.ReadAllText(Path.Combine(NamesInCodeTests.Root, page)).ReplaceLineEndings("\n");
        Assert.True(
            written == Pages.All[page](NamesInCodeTests.Root),
            $"{page} is old. This writes it anew: dotnet run --project tools/ContentBuilder -- pages .");
    }
}
