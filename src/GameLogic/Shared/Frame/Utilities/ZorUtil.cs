using Engine;
using net;
using ZorGame;

namespace Q9Game;

/// <summary>Helpers that all features use.</summary>
public static class ZorUtil
{
    /// <summary>Returns true, after showing an error message, when a request failed or got no reply. Its handler must then return.</summary>
    /// <param name="type">The expected reply.</param>
    public static bool CheckHaveError(CSMsgResult result, CSPkg? msg, Type type)
    {
        if (msg is { } && result == CSMsgResult.NoError)
            return false;

        DLogger.Note("No answer to {0}: {1}", type.Name, result);
        if (GameClient.Instance.IsTimeoutAfterDisconnect)
            return true;

        UISys.Mgr.ShowTipMsg(G.R(TextDefine.ID_LABEL_NETWORK_ERROR) + (GameCoreConfig.DeveloperTools ? $" ({type.Name})" : ""));
        return true;
    }

    /// <summary>Destroys an object, unless it is null or already destroyed.</summary>
    /// <param name="bDetach">Whether it is also removed from its parent at once.</param>
    public static void SafeDestroy(SceneObject? obj, bool bDetach = false)
    {
        if (obj == null)
            return;

        if (bDetach)
            obj.Transform.SetParent(null);

        DResources.DestroyObject(obj);
    }

    public static void CollectGC() => DResources.CollectGC();

    public static void SetActive(SceneObject? go, bool bActive) => go.OrNull()?.SetActive(bActive);

    public static void SetLayer(SceneObject? go, int layer) => SetLayer(go.OrNull()?.Transform, layer, 0);

    /// <summary>Sets the layer of an object, and that of all below it.</summary>
    /// <param name="childLayer">The layer of all children; 0 for the same one.</param>
    public static void SetLayer(Transform? goTrans, int layer, int childLayer)
    {
        if (goTrans == null)
            return;

        goTrans.SceneObject.SetLayerDeep(childLayer == 0 ? layer : childLayer);
        goTrans.SceneObject.Layer = layer;
    }

    /// <summary>
    /// Returns false and shows a warning when a developer runs the client from a shared folder, which would block updates of its files.
    /// </summary>
    public static bool CheckValidClient()
    {
        var folder = Environment.CurrentDirectory;
        // Shared folders are usually mapped to the drives from M to Z.
        var isShared = char.ToUpperInvariant(folder[0]) is >= 'M' and <= 'Z' || folder.Contains("share");
        if (!GameCoreConfig.DeveloperTools || !ZorPlatform.m_isPcOrEditor || !isShared)
            return true;

        const string warning = "请勿直接在共享目录运行客户端，请先复制到本地磁盘。\nDon't run the game from a shared folder: copy it to a local disk first.";
        var notice = new ButtonTipTitleConfirmUIParam { m_title = "Notify", m_content = warning };
        notice.SetButtonInfo(1, "确认", null, ZorPlatform.QuitGame);
        notice.SetButtonInfo(0, "确认", null, ZorPlatform.QuitGame);
        GameEvent.Get<IConfirmUI>().ShowTipTitleConfirmUI(notice);
        return false;
    }

    /// <summary>Draws items at random by their weights. With <paramref name="isPutBack"/>, an item may be drawn several times.</summary>
    public static List<T> RandomItem<T>(IEnumerable<T> randomList, int randomNum, Func<T, uint> GetWeight, bool isPutBack)
    {
        var left = randomList.Select(item => (Item: item, Weight: GetWeight(item))).ToList();
        var total = left.Sum(entry => entry.Weight);
        var drawn = new List<T>();
        while (drawn.Count < randomNum && total > 0)
        {
            var at = IndexAt(GameRandom.Instance.NextInt64(total));
            drawn.Add(left[at].Item);
            if (isPutBack)
                continue;

            total -= left[at].Weight;
            left.RemoveAt(at);
        }

        return drawn;

        int IndexAt(long point)
        {
            var at = 0;
            for (; point >= left[at].Weight; at++)
                point -= left[at].Weight;

            return at;
        }
    }
}
