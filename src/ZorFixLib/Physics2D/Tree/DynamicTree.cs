namespace BattleCore.Physics2D;

/// <summary>
/// A balanced bounding-box (AABB) tree for ray casts. Its shape follows from the order of additions, moves and removals, and the
/// shape decides which of two equally near colliders a ray reports: every step here is part of a battle's result.
/// </summary>
internal sealed class DynamicTree<T>
{
    public const int NullNode = -1;

    private readonly Stack<int> _raycastStack = new(256);
    private TreeNode<T>[] _nodes = new TreeNode<T>[16];
    private int _freeList;
    private int _root = NullNode;

    public DynamicTree() => ChainFreeNodes(0);

    /// <summary>
    /// Called for each leaf that the ray may hit. Returns 0 to end the search, a positive fraction to shorten the ray, or a
    /// negative value to continue unchanged.
    /// </summary>
    public delegate FP RayCastCallback(in RayCastInput input, int proxyId, int layerMask);

    public int AddProxy(in AABB aabb, T userData)
    {
        var id = AllocateNode();
        _nodes[id].AABB = aabb.Widen(Settings.AABBExtension);
        _nodes[id].UserData = userData;
        InsertLeaf(id);
        return id;
    }

    public void RemoveProxy(int proxyId)
    {
        RemoveLeaf(proxyId);
        FreeNode(proxyId);
    }

    /// <summary>Updates a collider's box. False when the collider is still within its enlarged box, so that nothing changed.</summary>
    public bool MoveProxy(int proxyId, in AABB aabb, in TSVector2 displacement)
    {
        if (_nodes[proxyId].AABB.Contains(aabb))
            return false;

        RemoveLeaf(proxyId);
        var ahead = displacement * Settings.AABBMultiplier;
        var box = aabb.Widen(Settings.AABBExtension);
        box.LowerBound += TSVector2.Min(ahead, TSVector2.zero);
        box.UpperBound += TSVector2.Max(ahead, TSVector2.zero);
        _nodes[proxyId].AABB = box;
        InsertLeaf(proxyId);
        return true;
    }

    public T GetUserData(int proxyId) => _nodes[proxyId].UserData!;

    /// <summary>Calls the callback for every leaf that the ray may hit.</summary>
    public void RayCast(RayCastCallback callback, in RayCastInput input, int layerMask)
    {
        var p1 = input.Point1;
        var direction = (input.Point2 - p1).normalized;
        var across = new TSVector2(-direction.y, direction.x);
        var absAcross = MathUtils.Abs(across);
        var maxFraction = input.MaxFraction;
        var segment = GetSegmentBox(input, maxFraction);

        _raycastStack.Clear();
        _raycastStack.Push(_root);
        while (_raycastStack.TryPop(out var id))
        {
            if (id == NullNode)
                continue;

            ref readonly var node = ref _nodes[id];
            if (!AABB.TestOverlap(node.AABB, segment))
                continue;

            if (FP.Abs(TSVector2.Dot(across, p1 - node.AABB.Center)) - TSVector2.Dot(absAcross, node.AABB.Extents) > FP.Zero)
                continue;

            if (!node.IsLeaf)
            {
                _raycastStack.Push(node.Child1);
                _raycastStack.Push(node.Child2);
                continue;
            }

            var value = callback(input with { MaxFraction = maxFraction }, id, layerMask);
            if (value == FP.Zero)
                return;

            if (value > FP.Zero)
            {
                maxFraction = value;
                segment = GetSegmentBox(input, maxFraction);
            }
        }
    }

    private static AABB GetSegmentBox(in RayCastInput input, FP fraction)
    {
        var end = input.Point1 + fraction * (input.Point2 - input.Point1);
        return new AABB(TSVector2.Min(input.Point1, end), TSVector2.Max(input.Point1, end));
    }

    private void ChainFreeNodes(int from)
    {
        for (var i = from; i < _nodes.Length; i++)
            _nodes[i].ParentOrNext = i + 1;

        _nodes[^1].ParentOrNext = NullNode;
        _freeList = from;
    }

    private int AllocateNode()
    {
        if (_freeList == NullNode)
        {
            var used = _nodes.Length;
            Array.Resize(ref _nodes, used * 2);
            ChainFreeNodes(used);
        }

        var id = _freeList;
        _freeList = _nodes[id].ParentOrNext;
        _nodes[id] = new TreeNode<T> { ParentOrNext = NullNode, Child1 = NullNode, Child2 = NullNode };
        return id;
    }

    private void FreeNode(int id)
    {
        _nodes[id] = new TreeNode<T> { ParentOrNext = _freeList, Height = -1 };
        _freeList = id;
    }

    private void InsertLeaf(int leaf)
    {
        if (_root == NullNode)
        {
            _root = leaf;
            _nodes[leaf].ParentOrNext = NullNode;
            return;
        }

        var sibling = ChooseSibling(_nodes[leaf].AABB);
        var oldParent = _nodes[sibling].ParentOrNext;
        var parent = AllocateNode();
        _nodes[parent].ParentOrNext = oldParent;
        _nodes[parent].Child1 = sibling;
        _nodes[parent].Child2 = leaf;
        _nodes[sibling].ParentOrNext = parent;
        _nodes[leaf].ParentOrNext = parent;
        ReplaceChild(oldParent, sibling, parent);
        UpdateNode(parent);
        FixUpwards(parent);
    }

    private int ChooseSibling(in AABB leafBox)
    {
        var index = _root;
        while (!_nodes[index].IsLeaf)
        {
            ref readonly var node = ref _nodes[index];
            var combined = AABB.Combine(node.AABB, leafBox).Perimeter;
            var cost = 2 * combined;
            var inheritance = 2 * (combined - node.AABB.Perimeter);
            var cost1 = GetDescendCost(node.Child1, leafBox) + inheritance;
            var cost2 = GetDescendCost(node.Child2, leafBox) + inheritance;

            // Comparing cost1 with cost2 instead of cost is intended: the tree's shape decides in which order colliders are found.
            if (cost < cost1 && cost1 < cost2)
                break;

            index = cost1 < cost2 ? node.Child1 : node.Child2;
        }

        return index;
    }

    private FP GetDescendCost(int child, in AABB leafBox)
    {
        ref readonly var node = ref _nodes[child];
        var combined = AABB.Combine(leafBox, node.AABB).Perimeter;
        return node.IsLeaf ? combined : combined - node.AABB.Perimeter;
    }

    private void RemoveLeaf(int leaf)
    {
        if (leaf == _root)
        {
            _root = NullNode;
            return;
        }

        var parent = _nodes[leaf].ParentOrNext;
        var grandParent = _nodes[parent].ParentOrNext;
        var sibling = _nodes[parent].Child1 == leaf ? _nodes[parent].Child2 : _nodes[parent].Child1;
        _nodes[sibling].ParentOrNext = grandParent;
        ReplaceChild(grandParent, parent, sibling);
        FreeNode(parent);
        FixUpwards(grandParent);
    }

    /// <summary>Replaces a child of the parent, or the root if there is no parent.</summary>
    private void ReplaceChild(int parent, int child, int replacement)
    {
        if (parent == NullNode)
            _root = replacement;
        else if (_nodes[parent].Child1 == child)
            _nodes[parent].Child1 = replacement;
        else
            _nodes[parent].Child2 = replacement;
    }

    private void FixUpwards(int index)
    {
        while (index != NullNode)
        {
            index = Balance(index);
            UpdateNode(index);
            index = _nodes[index].ParentOrNext;
        }
    }

    private void UpdateNode(int index)
    {
        ref var node = ref _nodes[index];
        node.Height = 1 + Math.Max(_nodes[node.Child1].Height, _nodes[node.Child2].Height);
        node.AABB = AABB.Combine(_nodes[node.Child1].AABB, _nodes[node.Child2].AABB);
    }

    /// <summary>Rotates the higher child up when the heights differ by more than one. Returns the node that is now in this place.</summary>
    private int Balance(int index)
    {
        ref readonly var node = ref _nodes[index];
        if (node.IsLeaf || node.Height < 2)
            return index;

        var lean = _nodes[node.Child2].Height - _nodes[node.Child1].Height;
        return lean > 1 ? RotateUp(index, node.Child2) : lean < -1 ? RotateUp(index, node.Child1) : index;
    }

    /// <summary>Tree rotation: puts a child in its parent's place. The child keeps its higher subtree, the old parent gets the lower one.</summary>
    private int RotateUp(int index, int child)
    {
        ref var node = ref _nodes[index];
        ref var lifted = ref _nodes[child];
        var (keep, give) = _nodes[lifted.Child1].Height > _nodes[lifted.Child2].Height
            ? (lifted.Child1, lifted.Child2)
            : (lifted.Child2, lifted.Child1);

        lifted.ParentOrNext = node.ParentOrNext;
        ReplaceChild(node.ParentOrNext, index, child);
        node.ParentOrNext = child;
        lifted.Child1 = index;
        lifted.Child2 = keep;
        if (node.Child1 == child)
            node.Child1 = give;
        else
            node.Child2 = give;

        _nodes[give].ParentOrNext = index;
        UpdateNode(index);
        UpdateNode(child);
        return child;
    }
}
