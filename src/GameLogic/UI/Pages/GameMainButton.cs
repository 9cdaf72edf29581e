namespace Q9Game;

/// <summary>The pages of the main window, in the order of its buttons.</summary>
public enum GameMainButton
{
    BtnJiangHu = 0,
    BtnShop = 1,
    BtnRole = 2,
    BtnChallenge = 3,
    BtnWuXue = 4,
    BtnMenPai = 5,
    BtnPlay = 6,
    BtnMax = 7,
}
