namespace Q9Game;

/// <summary>Says how good a bargain is.</summary>
/// <param name="Word">What a percentage means; empty for a discount.</param>
public sealed record BargainTag(string Text, string Word = "")
{
    /// <summary>The number and its word, in the order of the language.</summary>
    public string Line => TextConfigMgr.IsChinese ? Word + Text : $"{Text} {Word}".Trim();

    /// <summary>In Chinese the tenths of the price that are left to pay, in other languages the percentage taken off.</summary>
    public static BargainTag Discount(float tenths) => new(G.R(
        TextDefine.ID_LABEL_SHOP_DISCOUNT, MathF.Round(TextConfigMgr.IsChinese ? tenths : 100 - (10 * tenths), 1)));

    /// <param name="percent">By how much a pack's worth exceeds its price.</param>
    public static BargainTag Gain(float percent) => new($"+{percent}%", G.R(TextDefine.ID_LABEL_SHOP_BONUS));

    /// <param name="percent">Worth of a pack in percent of its price.</param>
    public static BargainTag Worth(float percent) => new($"{percent}%", G.R(TextDefine.ID_LABEL_SHOP_VALUE));
}
