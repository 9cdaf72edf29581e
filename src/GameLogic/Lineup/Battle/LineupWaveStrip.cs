namespace Q9Game;

/// <summary>Shows a battle's waves in a row. Belongs on a <c>Row</c> of the template.</summary>
public sealed class LineupWaveStrip : UIWindowWidget
{
    private readonly List<LineupTile> m_waveItems = [];

    /// <param name="waves">A null isn't shown, but counts as a wave.</param>
    /// <param name="won">Number of waves won; null before the battle.</param>
    /// <param name="isNumbered">True numbers the waves; false connects them by a line.</param>
    public void ShowWaves(IEnumerable<LineupWave?> waves, int? won, bool isNumbered = true)
    {
        var shown = waves.Index().Where(static wave => wave.Item is not null).ToList();
        // The lord has a level of his own, so he isn't next before it begins. He stays selected until it is left.
        var isLordLevel = won is not null && BattleSys.Instance.IsRoyalBattleChengZhu();
        AdjustIconNum(m_waveItems, shown.Count, transform);
        foreach (var (place, (index, wave)) in shown.Index())
        {
            m_waveItems[place].ShowPortrait(wave!, isNumbered ? G.R(TextDefine.ID_TIPS_WUJIN_CKALLENGE_PROGRESS, place + 1) : "");
            m_waveItems[place].SetMarks(isSelected: wave!.Frame == LineupWave.LordFrame ? isLordLevel : index == won, isTicked: index < won);
            if (!isNumbered && place > 0)
                m_waveItems[place].ShowLine(isPassed: index <= won);
        }
    }
}
