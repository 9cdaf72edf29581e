using System.Globalization;

namespace Q9Game;

/// <summary>Hands a command on to the battle.</summary>
/// <param name="hundredths">Positions of the values that are written as fractions; the battle takes them in hundredths.</param>
public sealed class BattleCoreGmWrap(string gmName, int[] hundredths)
{
    public void Dispatch(List<string> listParams)
    {
        var words = new List<string> { gmName };
        for (var i = 0; i < listParams.Count; i++)
        {
            var word = listParams[i];
            if (hundredths.Contains(i))
            {
                if (!decimal.TryParse(word, CultureInfo.InvariantCulture, out var value)) return;
                word = ((long)(value * 100)).ToString();
            }

            words.Add(word);
        }

        var gm = string.Join(' ', words);
        BattleSys.Instance.AddBattleGM(gm);
        BattleCoreSys.Instance.SendBattleGm(gm);
    }
}
