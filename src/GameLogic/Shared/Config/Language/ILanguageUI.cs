namespace Q9Game;

/// <summary>Events of the window for choosing a language.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface ILanguageUI
{
    void ShowLanguageUI();

    void CloseLanguageUI();
}
