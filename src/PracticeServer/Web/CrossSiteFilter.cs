using Microsoft.AspNetCore.Http;

namespace PracticeServer;

/// <summary>Rejects cross-site requests, which other pages in the player's browser could send.</summary>
public static class CrossSiteFilter
{
    public static Task Check(HttpContext context, RequestDelegate next)
    {
        if (IsOwn(context.Request))
            return next(context);

        context.Response.StatusCode = StatusCodes.Status403Forbidden;
        return Task.CompletedTask;
    }

    /// <summary>The host check stops DNS rebinding. Images and links come without an Origin header, so Sec-Fetch-Site is checked too.</summary>
    private static bool IsOwn(HttpRequest request) =>
        request.Host.Host is "127.0.0.1" or "localhost"
        && (request.Headers.Origin.Count == 0 || request.Headers.Origin == $"http://{request.Host}")
        && $"{request.Headers["Sec-Fetch-Site"]}" is "" or "none" or "same-origin";
}
