/*
 * Declares the events that open and close the language window.
 */
namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface ILanguageUI
{
    void ShowLanguageUI();

    void CloseLanguageUI();
}
