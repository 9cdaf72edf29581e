namespace Q9Game;

/// <summary>List of heads and photos, of frames, or of chat frames.</summary>
public sealed class HeadSettingPage : HeadListPage;
