namespace BattleCore;

/// <summary>Names of the attachment points in the models' skeletons.</summary>
public static class AvatarDefine
{
    public static string? GetDummyPointName(int dm_point) =>
        dm_point is >= 0 and < (int)DummyPoint.DM_MAX ? Enum.GetName((DummyPoint)dm_point) : null;

    public static DummyPoint GetDummyPointByName(string name) =>
        Enum.TryParse(name, out DummyPoint point) && GetDummyPointName((int)point) == name ? point : DummyPoint.DM_NONE;
}
