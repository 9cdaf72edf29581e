namespace Q9Game;

/// <summary>Emoticons by their code, and the factory for link handlers. The chat registers both.</summary>
public static class RichTextCfgHelper
{
    public const string m_iconPrefix = "[icon_";
    public const string m_iconUpJianTouName = "[icon_Com_img_37]"; // an upward arrow

    private static readonly Dictionary<string, ExpressionFrameData> s_dicExpression = [];
    private static Func<IZorLinkParam>? s_linkParamCreator;

    /// <param name="frameNo">Number of the frame, from 1.</param>
    public static void AddExpressData(string token, string iconName, int frameNo)
    {
        if (!s_dicExpression.TryGetValue(token, out var data))
            s_dicExpression[token] = data = new();

        data.AddOneFrameIcon(frameNo, iconName);
    }

    public static ExpressionFrameData? GetExpressionData(string token) => s_dicExpression.GetValueOrDefault(token);

    public static void SetCreateLinkParamFunc(Func<IZorLinkParam> creator) => s_linkParamCreator = creator;

    /// <returns>Null if no factory is registered.</returns>
    public static IZorLinkParam? CreateLinkParam(string formatString, object? exData = null)
    {
        var param = s_linkParamCreator?.Invoke();
        param?.InitParam(formatString, exData);
        return param;
    }
}
