/*
 * Fills two rows of icon tiles for one floor: its enemy waves, looked up by floor id, and its
 * effects, looked up by the floor's effect id. Only the effect tiles get a click handler here,
 * which opens the details of that effect.
 */
using ResDef;

namespace Q9Game;

/// <summary>Shows the enemies and effects of a floor. Belongs on a <c>FloorFacts</c> of the template.</summary>
public sealed class ElementTowerFloorFacts : UIWindowWidget
{
    [Child] private SkillTiles m_enemies, m_effects;

    public void ShowFloor(ElementTowerLevelConfig floor)
    {
        var cfg = ElementTowerConfigMgr.Instance;
        m_enemies.SetItems(cfg.GetElementTowerWaveConfigs(floor.FloorID), static (tile, wave) => tile.ShowPicture(wave.UnitIcon, "", ColorQuality.COLOR_CHEN));
        m_effects.SetItems(cfg.GetElementTowerEffectConfigList(floor.LevelEffID), static (tile, effect) =>
        {
            // Enemy buffs share the colour of the enemy tiles, and effects of other types get the
            // second colour.
            var isEnemies = effect.EffectType == (uint)LevelEffectType.LEVEL_EFFECT_ENEMY_BUFF;
            tile.ShowPicture(effect.EffectIcon, "", isEnemies ? ColorQuality.COLOR_CHEN : ColorQuality.COLOR_LV);
            tile.BindClickEvent(_ => GameEvent.Get<IElementTowerUI>().ShowElementBuffDetailsUI(effect));
        });
    }
}
