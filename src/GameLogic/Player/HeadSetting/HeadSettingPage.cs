namespace Q9Game;

/// <summary>Heads, photos, frames and chat frames.</summary>
public sealed class HeadSettingPage : HeadListPage;
