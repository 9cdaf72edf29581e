namespace Q9Game;

/// <summary>Loads the frames of monsters that are drawn frame by frame, and keeps them.</summary>
public sealed class FrameSpriteManager : BaseLogicSys<FrameSpriteManager>
{
    private const string c_folder = "Config/MonsterSpriteConfig";

    private readonly Dictionary<string, FrameSpritePool> m_monsters = [];

    /// <param name="callback">Not called when there are no frames for the monster.</param>
    public void InitFrameSpritePool(string monsterName, Action<FrameSpritePool> callback)
    {
        if (m_monsters.TryGetValue(monsterName, out var known))
            callback(known);
        else
            LoadSpriteInfo(monsterName, callback);
    }

    private void LoadSpriteInfo(string monsterName, Action<FrameSpritePool> callback) => DResources.AllocGameObjectAsync(
        $"{c_folder}/{monsterName}",
        go =>
        {
            if (go?.Get<FrameSpritePool>() is not { } pool)
                return;

            // Two monsters may have started to load the same frames.
            if (!m_monsters.TryAdd(monsterName, pool))
                DResources.DestroyObject(go);
            else
                go.KeepAcrossScenes();

            callback(m_monsters[monsterName]);
        });
}
