namespace BattleCore.Physics2D;

/// <summary>A leaf holds one collider's enlarged box, an inner node the box around both its children.</summary>
internal struct TreeNode<T>
{
    public AABB AABB;
    public int Child1;
    public int Child2;

    /// <summary>Number of levels below the node: 0 for a leaf, -1 for a free node.</summary>
    public int Height;

    /// <summary>The parent; for a free node the next free one.</summary>
    public int ParentOrNext;
    public T? UserData;

    public readonly bool IsLeaf => Child1 == DynamicTree<T>.NullNode;
}
