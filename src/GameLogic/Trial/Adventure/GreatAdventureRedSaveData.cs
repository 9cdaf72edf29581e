namespace Q9Game;

/// <summary>Tiers of the adventure's shop that were unlocked since the player last viewed them.</summary>
public sealed class GreatAdventureRedSaveData : BaseClientData, IRoleSaveData
{
    private const string c_key = "LastGreatAdventureRed";

    public List<int> LastChooseIndexs { get; private set; } = [];

    protected override void Serialize(DJsonData json) => json.AddDictData(c_key, string.Join(',', LastChooseIndexs));

    protected override void Deserialize(DJsonData json)
    {
        var tiers = (json.GetStringDataByKey(c_key) ?? "").Split(',').Select(static piece => int.TryParse(piece, out var tier) ? tier : 0);
        LastChooseIndexs = [.. tiers.Where(static tier => tier > 0)];
    }
}
