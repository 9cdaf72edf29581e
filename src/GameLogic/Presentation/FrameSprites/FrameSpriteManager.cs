namespace Q9Game;

/// <summary>Loads the pictures of monsters that are shown frame by frame, each kind once.</summary>
public sealed class FrameSpriteManager : BaseLogicSys<FrameSpriteManager>
{
    private const string c_folder = "Config/MonsterSpriteConfig";

    private readonly Dictionary<string, FrameSpritePool> m_monsters = [];

    /// <param name="callback">Isn't called when there are no such pictures.</param>
    public void InitFrameSpritePool(string monsterName, Action<FrameSpritePool> callback)
    {
        if (m_monsters.TryGetValue(monsterName, out var known)) callback(known);
        else LoadSpriteInfo(monsterName, callback);
    }

    private void LoadSpriteInfo(string monsterName, Action<FrameSpritePool> callback) => DResources.AllocGameObjectAsync(
        $"{c_folder}/{monsterName}",
        go =>
        {
            if (go?.Get<FrameSpritePool>() is not { } pool) return;

            // Two monsters may have asked before the first answer came.
            if (!m_monsters.TryAdd(monsterName, pool)) DResources.DestroyObject(go);
            else go.Keep();
            callback(m_monsters[monsterName]);
        });
}
