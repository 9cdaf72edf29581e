/*
 * Checks how TextConfigMgr looks up, formats and shortens texts. The constructor puts a small
 * table into the store of TableTest, and the tests read it through the shared instance. A row
 * carries the number of arguments its text expects, which decides whether placeholders are filled
 * in. Tests that change the language or the area rely on the base classes to undo it.
 */
using net;
using Q9Game;
using ResDef;

namespace GameLogic.Tests.Config;

public class TextConfigMgrTests : TableTest
{
    private static readonly string[] s_numerals = ["零", "一", "二", "三", "四", "五", "六", "七", "八", "九", "十"];

    /// <summary>
    /// The numerals must have consecutive ids from ID_LABEL_ZERO on, because the number is the
    /// offset: 7 is found at ID_LABEL_ZERO + 7. Text 4 has a broken placeholder on purpose.
    /// </summary>
    public TextConfigMgrTests() => Store.Add(
    [
        .. s_numerals.Select((text, i) => Text((int)TextDefine.ID_LABEL_ZERO + i, text)),
        Text((int)TextDefine.ID_LABEL_COMM_MONEY_WAN, "{0}万", 1),
        Text((int)TextDefine.ID_LABEL_COMMON_FIGHTING, "{0}w", 1),
        Text(1, "{0} beats {1}", 2),
        Text(2, "a<cid=3>red</cid>b {{}}"),
        Text(3, "<cid=1><cid=2>x</cid></cid>"),
        Text(4, "{0", 1),
    ]);

    private static TextConfigMgr Texts => TextConfigMgr.Instance;

    [Fact]
    public void Texts_are_formatted_only_with_the_right_number_of_arguments()
    {
        Assert.Equal("Li beats Bai", Texts.GetText(1, "Li", "Bai"));
        // With too few arguments the raw text comes back instead of an exception.
        Assert.Equal("{0} beats {1}", Texts.GetText(1, "Li"));
        Assert.Equal("{0} beats {1}", Texts.GetText(1));
        // Without an argument list only the colour tags go and doubled braces stay. The empty list
        // in the next call does format the text, which turns {{}} into {}.
        Assert.Equal("aredb {{}}", Texts.GetText(2));
        Assert.Equal("aredb {}", Texts.GetText(2, []));
        // One pair of tags is removed, so a nested pair stays in the text.
        Assert.Equal("<cid=2>x</cid>", Texts.GetText(3));
        Assert.Equal("{0", Texts.GetText(4, "x"));
        Assert.Equal("id:-5", Texts.GetText(-5, "x"));
    }

    [Fact]
    public void Result_codes_are_translated_with_their_colours()
    {
        Assert.Equal("", Texts.GetText(new ProtoResult()));
        Assert.Equal("Error msg not in textConf, id:9", Texts.GetText(new ProtoResult { Ret = 9 }));
        // Unlike a lookup by id, a result code keeps the colour tags of its text.
        Assert.Equal("a<cid=3>red</cid>b {{}}", Texts.GetText(new ProtoResult { Ret = 2 }));
        var result = new ProtoResult { Ret = 1, Params = ["Li", "Bai"] };
        Assert.Equal("Li beats Bai", Texts.GetText(result));
        result.Params.RemoveAt(1);
        Assert.Equal("{0} beats {1}", Texts.GetText(result));
    }

    [Theory]
    [InlineData(0, "零")]
    [InlineData(7, "七")]
    [InlineData(10, "十")]
    [InlineData(11, "十一")]
    [InlineData(20, "二十")]
    [InlineData(35, "三十五")]
    [InlineData(99, "九十九")]
    [InlineData(100, "100")]
    public void Numbers_below_100_are_written_in_Chinese_numerals(int number, string text)
    {
        // 35 is put together as 三, 十, 五. 11 has no leading 一, 20 has no trailing 零, and from 100
        // on digits are used.
        Assert.Equal(text, Texts.NumberToChinese(number));
        BaseConfigInfo.LocalAreaType = LocalAreaType.TW;
        // In this area digits replace the numerals, except for 0.
        Assert.Equal(number == 0 ? "零" : number.ToString(), Texts.NumberToChinese(number));
    }

    [Theory]
    [InlineData(100000, "100000", "100000")]
    [InlineData(300800, "30万", "300800")]
    [InlineData(1234567, "123万", "123万")]
    public void Large_amounts_are_shortened(ulong amount, string aboveThousands, string aboveMillion)
    {
        SetLanguage("en");
        // Both divide by 10000 and drop the rest, so 300800 becomes 30. They differ in where they
        // begin: 100000 is still written out by the first, 300800 by the second.
        Assert.Equal((aboveThousands, aboveMillion), (Texts.GetThousandFormatStr(amount), Texts.GetMillionFormatStr(amount)));
    }

    /// <summary>
    /// The amount is divided by 10000 once it exceeds the given limit, so 9999 stays as it is.
    /// 1234567 gives 123.4567, cut to 123.4. With 0 decimals no digit is cut, and a whole result
    /// such as 2 gets no decimals at all.
    /// </summary>
    [Theory]
    [InlineData(123456, 9999, 0, "12.3456w")]
    [InlineData(1234567, 1000000, 1, "123.4w")]
    [InlineData(12050, 9999, 2, "1.20w")]
    [InlineData(12000, 9999, 3, "1.200w")]
    [InlineData(20000, 9999, 2, "2w")]
    [InlineData(9999, 9999, 2, "9999")]
    [InlineData(123456780000, 9999, 1, "12345678w")]
    public void Shortened_amounts_are_truncated_not_rounded(ulong amount, ulong most, int decimals, string text) =>
        Assert.Equal(text, Texts.GetThousandFormatStr(amount, most, decimals));

    [Theory]
    [InlineData(1253900, 1, "1253w")]
    [InlineData(12345, 0, "12.345w")]
    [InlineData(20000, 0, "20w")]
    public void English_amounts_are_shortened_to_thousands(ulong amount, int decimals, string text)
    {
        // English divides by 1000 instead of 10000: 12345 gives 12.345, and 20000 gives 20.
        SetLanguage("en");
        Assert.Equal(text, Texts.GetThousandFormatStr(amount, 9999, decimals));
    }

    [Fact]
    public void Looking_up_a_text_allocates_nothing()
    {
        // Loads the table and strips the tags of text 2 before the measurement, so that only
        // repeated lookups are counted.
        Texts.GetText(2);
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 100; i++)
            Texts.GetText(TextDefine.ID_LABEL_ZERO + i % 10);

        // The text has tags, so this allocates nothing only if the stripped text was kept.
        Texts.GetText(2);
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }

    private static TextConfig Text(int id, string content, short argNum = 0) => new() { ID = (uint)id, ArgNum = argNum, Content = content };
}
