namespace Q9Game;

/// <summary>Overlay of a battle in the martial hall, or on a floor of the element tower.</summary>
public sealed class BattleWuGuanMainPage : LineupBattlePage
{
    protected override IEnumerable<LineupWave?> Waves => BattleSys.Instance.IsElementTower() ? WavesOfTower : WuGuanDataMgr.Mode.Battle.Waves;

    private static IEnumerable<LineupWave?> WavesOfTower => ElementTowerDataMgr.Instance.GetCurElementTowerWaveConfigs()
        .Select(static wave => string.IsNullOrEmpty(wave.UnitIcon) ? null : new LineupWave(wave.UnitIcon));

    protected override void RegisterEvent()
    {
        base.RegisterEvent();
        AddUIEvent(IBattleUI_Event.ReFreshElementWaveConfig, InitWaveInfo);
    }
}
