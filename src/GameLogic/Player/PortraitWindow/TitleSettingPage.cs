namespace Q9Game;

/// <summary>List of titles, with wider cells.</summary>
public sealed class TitleSettingPage : HeadListPage;
