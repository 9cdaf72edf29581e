namespace ResDef;

/// <summary>A level of the road puzzle.</summary>
[Record]
public partial class JieMiConfig
{
    public uint ID;
    public int Row; // tiles from top to bottom
    public int Col; // tiles from left to right
    public int Size; // side of a tile, in UI units
    public int StartIndex, EndIndex; // row * Col + column
    [Text(64)] public string DataString; // tile types, one digit for each tile
    [Text(64)] public string RotateDataString; // quarter turns, one digit for each tile
    public int Time; // seconds; below 1 it is 60
}

[Record]
public partial class JieMiCommonConfig
{
    public uint ID; // 1: model of the figure that waits at the end of the road; nothing reads the others
    [Text(64)] public string Desc;
    public int Arg; // value of the parameter
}
