namespace Q9Game;

/// <summary>The pages of the main window, in the order of its buttons.</summary>
public enum GameMainButton
{
    BtnJiangHu = 0, // world map
    BtnShop = 1,
    BtnRole = 2, // hero and gear
    BtnChallenge = 3, // story, and home
    BtnWuXue = 4, // arts
    BtnMenPai = 5, // sect
    BtnPlay = 6, // trials
    BtnMax = 7, // number of pages
}
