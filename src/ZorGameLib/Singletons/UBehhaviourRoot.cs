using Engine;

namespace ZorGame;

/// <summary>The scene object under which all behaviour singletons live.</summary>
public static class UBehhaviourRoot
{
    private static Transform? m_goRootTrans;

    public static Transform GetRootGo()
    {
        if (m_goRootTrans.OrNull() is { } existing)
            return existing;

        var root = new SceneObject("__instset_root");
        root.KeepAcrossScenes();
        return m_goRootTrans = root.Transform;
    }
}
