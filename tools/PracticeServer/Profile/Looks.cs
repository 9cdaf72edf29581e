using net;
using PracticeServer.Connections;
using PracticeServer.World;
using ResDef;

namespace PracticeServer.Profile;

/// <summary>The heads, frames, photos and titles that a hero owns. What he wears stands in his role.</summary>
public sealed class Looks
{
    /// <summary>The table's key, and the server seconds since when it is his.</summary>
    public Dictionary<ulong, uint> Heads = [], Frames = [], ChatFrames = [], Titles = [];

    public List<Photo> Photos = [];
    public ulong WornPhoto, LastPhoto;

    public static ulong HeadKey(uint id, byte sex) => ((ulong)id << 32) | sex;

    public void Tell(CSGetHeadInfoRes info, CSRoleBaseData role)
    {
        (info.CurrPhotoGID, info.HeadID, info.Sex, info.HeadFrameID, info.ChatFrameID) = (WornPhoto, (uint)role.Head, role.HeadSex, (uint)role.HeadFrame, (uint)role.ChatFrame);
        foreach (var photo in Photos)
        {
            var entry = info.PhotoList[info.PhotoCnt++];
            (entry.GID, entry.URL, entry.IsVerified) = (photo.Gid, photo.Url, (byte)(photo.IsVerified ? 1 : 0));
        }

        foreach (var (key, time) in Owned(Heads, key => Tables<HeadConfig>.Rows.Find(cfg => HeadKey((uint)cfg.HeadID, cfg.Sex) == key)?.ValidTime))
        {
            var entry = info.HeadList[info.HeadCnt++];
            (entry.HeadID, entry.Sex, entry.IsActive, entry.ActiveTime) = ((uint)(key >> 32), (byte)key, 1, time);
        }

        foreach (var (key, time) in Owned(Frames, key => Tables<HeadFrameConfig>.Rows.Find(cfg => (ulong)cfg.HeadFrameID == key)?.ValidTime))
        {
            var entry = info.HeadFrameList[info.HeadFrameCnt++];
            (entry.HeadFrameID, entry.IsActive, entry.ActiveTime) = ((uint)key, 1, time);
        }

        foreach (var (key, time) in Owned(ChatFrames, key => Tables<ChatFrameConfig>.Rows.Find(cfg => (ulong)cfg.ChatFrameID == key)?.ValidTime))
        {
            var entry = info.ChatFrameList[info.ChatFrameCnt++];
            (entry.ChatFrameID, entry.IsActive, entry.ActiveTime) = ((uint)key, 1, time);
        }
    }

    /// <summary>Without those that the tables have lost, or whose time is over.</summary>
    private static IEnumerable<KeyValuePair<ulong, uint>> Owned(Dictionary<ulong, uint> things, Func<ulong, int?> validTime) =>
        things.Where(thing => validTime(thing.Key) is { } seconds && (seconds < 1 || thing.Value + (long)seconds > GameServer.Now));

    public sealed class Photo
    {
        public ulong Gid;
        public string Url = "";

        /// <summary>Somebody has looked at it, and it may be worn.</summary>
        public bool IsVerified;
    }
}
