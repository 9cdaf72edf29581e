/*
 * Makes a line from each star configuration of the treasure given to Init, with another label and
 * colour for the player's current star.
 */
namespace Q9Game;

/// <summary>Lists the effects of a treasure at each star level.</summary>
public sealed class FaBaoNewUpStarTipsUI : FaBaoListUI
{
    public override ModalType GetModalType() => ModalType.NormalType;

    public void Init(uint faBaoId) => ShowLines(FaBaoNewConfigMgr.Instance.GetFaBaoStarUpConfigs(faBaoId).Select(static cfg =>
    {
        var desc = FaBaoNewConfigMgr.Instance.GetEffectDesc(cfg.FaBaoID, cfg.Star);
        // If the player has no data for the treasure, null equals no star and no line is marked.
        return FaBaoNewDataMgr.Instance.GetFaBaoNewData(cfg.FaBaoID)?.Star == cfg.Star
            ? (G.R(TextDefine.ID_LABEL_FABAO_STARS_NEW, cfg.Star), $"<color=#288f56>{desc}</color>")
            : (G.R(TextDefine.ID_LABEL_FABAO_STARS, cfg.Star), $"<color=#644E3B>{desc}</color>");
    }));
}
