using Microsoft.AspNetCore.Http;

namespace PracticeServer;

/// <summary>Keeps out the pages of other sites that are open in the player's browser.</summary>
public static class OwnPagesOnly
{
    public static Task Check(HttpContext context, RequestDelegate next)
    {
        if (IsOwn(context.Request)) return next(context);
        context.Response.StatusCode = StatusCodes.Status403Forbidden;
        return Task.CompletedTask;
    }

    /// <summary>A site may point its own name at this machine; and for a picture or a link a browser sends no origin, only its kind.</summary>
    private static bool IsOwn(HttpRequest request) =>
        request.Host.Host is "127.0.0.1" or "localhost"
        && (request.Headers.Origin.Count == 0 || request.Headers.Origin == $"http://{request.Host}")
        && $"{request.Headers["Sec-Fetch-Site"]}" is "" or "none" or "same-origin";
}
