namespace PracticeServer.Items;

/// <summary>A piece of equipment that a hero has.</summary>
public sealed class Piece
{
    public uint Gid, ItemId, Level = 1;
    public int Quality = 1;
    public bool IsWorn, IsLocked, IsNew = true;
}
