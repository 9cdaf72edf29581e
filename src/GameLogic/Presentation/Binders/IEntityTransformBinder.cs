namespace Q9Game;

/// <summary>A view that glides after something.</summary>
public interface IEntityTransformBinder
{
    /// <summary>Stands in the pool's list while the view glides.</summary>
    LinkedListNode<IEntityTransformBinder> PoolNode { get; }

    /// <summary>One frame of the glide.</summary>
    /// <returns>False when it has come to its end.</returns>
    bool UpdateTransformPos();
}
