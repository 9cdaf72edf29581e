/*
 * Stores the chosen levels as comma-separated text under a key that contains the type's name:
 * levels 3 and 4 for ChoosePet become "3,4" under "LastChooseIndexsChoosePet".
 */
namespace Q9Game;

/// <summary>The last choice of quality levels. Only that of the last <see cref="CommonChooseType"/> is saved.</summary>
public sealed class CommonChooseSaveData : BaseClientData
{
    private const string c_type = nameof(ChooseType), c_levels = nameof(LastChooseIndexs);

    public List<int> LastChooseIndexs = [];
    public CommonChooseType ChooseType;

    protected override void Serialize(DJsonData json)
    {
        json.AddDictData(c_type, (int)ChooseType);
        json.AddDictData(c_levels + ChooseType, string.Join(',', LastChooseIndexs));
    }

    protected override void Deserialize(DJsonData json)
    {
        // Must be read first, as the key of the levels depends on it.
        ChooseType = (CommonChooseType)json.GetIntDataByKey(c_type);
        var levels = json.GetStringDataByKey(c_levels + ChooseType) ?? "";
        // Dropping empty entries turns "" into an empty list; int.Parse would throw on it.
        LastChooseIndexs = [.. levels.Split(',', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse)];
    }
}
