namespace Q9Game;

/// <summary>Titles, which are wider.</summary>
public sealed class TitleSettingPage : HeadListPage;
