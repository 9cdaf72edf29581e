using net;
using ResDef;

namespace PracticeServer;

/// <summary>The portraits, frames, photos and titles that a hero owns. Those he wears are in his base data.</summary>
public sealed class Looks
{
    /// <summary>Time of unlocking, by id in the table.</summary>
    public Dictionary<ulong, uint> Heads = [], Frames = [], ChatFrames = [], Titles = [];

    public List<Photo> Photos = [];
    /// <summary>Number of the photo in use, 0 for none; and the last number given to one.</summary>
    public ulong WornPhoto, LastPhoto;

    /// <summary>Key of a portrait in <see cref="Heads"/>: some ids exist for both body types.</summary>
    public static ulong HeadKey(uint id, byte sex) => ((ulong)id << 32) | sex;

    public void FillHeadInfo(CSGetHeadInfoRes info, CSRoleBaseData role)
    {
        info.CurrPhotoGID = WornPhoto;
        info.HeadID = (uint)role.Head;
        info.Sex = role.HeadSex;
        info.HeadFrameID = (uint)role.HeadFrame;
        info.ChatFrameID = (uint)role.ChatFrame;
        foreach (var photo in Photos)
            info.PhotoList.Add(new() { GID = photo.Gid, URL = photo.Url, IsVerified = (byte)(photo.IsVerified ? 1 : photo.IsRefused ? 2 : 0) });

        foreach (var cfg in Tables<HeadConfig>.Rows)
        {
            var entry = info.HeadList.AddNew();
            entry.HeadID = (uint)cfg.HeadID;
            entry.Sex = cfg.Sex;
            (entry.IsActive, entry.ActiveTime) = StateOf(Heads, HeadKey(entry.HeadID, entry.Sex));
        }

        foreach (var cfg in Tables<HeadFrameConfig>.Rows)
        {
            var entry = info.HeadFrameList.AddNew();
            entry.HeadFrameID = (uint)cfg.HeadFrameID;
            (entry.IsActive, entry.ActiveTime) = StateOf(Frames, entry.HeadFrameID);
        }

        foreach (var cfg in Tables<ChatFrameConfig>.Rows)
        {
            var entry = info.ChatFrameList.AddNew();
            entry.ChatFrameID = (uint)cfg.ChatFrameID;
            (entry.IsActive, entry.ActiveTime) = StateOf(ChatFrames, entry.ChatFrameID);
        }
    }

    /// <summary>Removes expired items. Defaults replace those that the hero wore.</summary>
    /// <returns>Whether anything was removed.</returns>
    public bool Expire(CSRoleBaseData role)
    {
        var isOver = Expire(Heads, static key => Tables<HeadConfig>.Rows.Find(cfg => HeadKey((uint)cfg.HeadID, cfg.Sex) == key)?.ValidTime)
            | Expire(Frames, static key => Tables<HeadFrameConfig>.Rows.Find(cfg => (ulong)cfg.HeadFrameID == key)?.ValidTime)
            | Expire(ChatFrames, static key => Tables<ChatFrameConfig>.Rows.Find(cfg => (ulong)cfg.ChatFrameID == key)?.ValidTime)
            | Expire(Titles, static key => Tables<TitleConfig>.Rows.Find(cfg => cfg.TitleID == key)?.Duration);
        if (!isOver)
            return false;

        if (role.Head != 0 && !Heads.ContainsKey(HeadKey((uint)role.Head, role.HeadSex)))
        {
            role.Head = NewHero.Head;
            role.HeadSex = (byte)role.BodyType;
        }

        if (!Frames.ContainsKey((ulong)role.HeadFrame))
            role.HeadFrame = NewHero.HeadFrame;

        if (!ChatFrames.ContainsKey((ulong)role.ChatFrame))
            role.ChatFrame = NewHero.ChatFrame;

        if (!Titles.ContainsKey(role.TitleID))
            role.TitleID = 0;

        return true;
    }

    private static (uint IsActive, uint ActiveTime) StateOf(Dictionary<ulong, uint> things, ulong key) =>
        things.TryGetValue(key, out var since) ? (1u, since) : default;

    /// <summary>Removes what is out of date. Returns whether there was any.</summary>
    private static bool Expire(Dictionary<ulong, uint> things, Func<ulong, long?> validTime)
    {
        var over = things.Where(thing => validTime(thing.Key) is > 0 and var seconds && thing.Value + seconds <= GameServer.Now).ToArray();
        foreach (var (key, _) in over)
            things.Remove(key);

        return over.Length > 0;
    }

    public sealed class Photo
    {
        public ulong Gid;
        public string Url = "";

        /// <summary>Whether the photo was reviewed and accepted.</summary>
        public bool IsVerified;

        /// <summary>Whether the photo was reviewed and rejected.</summary>
        public bool IsRefused;
    }
}
