using net;
using ResDef;

namespace PracticeServer;

/// <summary>Titles (Player/Titles). Unlocks titles and puts them on and off.</summary>
public sealed class TitleRules : Feature
{
    /// <summary>How a title is unlocked.</summary>
    private const int c_free = 0, c_byItem = 1;

    /// <summary>Marks in the client's list: an unlocked title, and one that can be unlocked for free.</summary>
    private const uint c_owned = 1, c_onOffer = 2;

    /// <summary>The title for winning the last chapter.</summary>
    private const uint c_lamplighter = 5;

    public TitleRules()
    {
        On<CSTitleUnlockReq, CSTitleUnlockRes>((player, req, _) =>
        {
            var titles = player.Role.Get<Looks>().Titles;
            var cfg = Tables<TitleConfig>.Rows.Find(cfg => cfg.TitleID == req.TitleID && (cfg.ActiveType == c_byItem || IsOnOffer(player.Role, cfg)));
            if (cfg is null || titles.ContainsKey(cfg.TitleID))
                throw new Refusal(RefusalReason.NotOwned);

            if (cfg.ActiveType == c_byItem)
                player.Pay(cfg.ActiveParam[0], cfg.ActiveParam[1]);

            titles.Add(cfg.TitleID, GameServer.Now);
            Push(player);
        });
        On<CSTitleWearReq, CSTitleWearRes>((player, req, res) =>
        {
            Refusal.Unless(player.Role.Get<Looks>().Titles.ContainsKey(req.TitleID), RefusalReason.NotOwned);
            res.WearTitleID = req.TitleID;
            Wear(player, req.TitleID);
        });
        On<CSTitleUnwearReq, CSTitleUnwearRes>(static (player, _, _) => Wear(player, 0));
    }

    public override void OnRoleLogin(Player player) => Push(player);

    public override IEnumerable<ResAttrImpactData> Attributes(Role role) =>
        Tables<TitleConfig>.Rows.Find(cfg => cfg.TitleID == role.Base.TitleID)?.AttrList ?? [];

    /// <summary>Gives a title that the hero can't unlock himself.</summary>
    public static void GiveTitle(Player player, uint titleId)
    {
        if (player.Role.Get<Looks>().Titles.TryAdd(titleId, GameServer.Now))
            Push(player);
    }

    /// <summary>Whether the hero can unlock the title without an item.</summary>
    private static bool IsOnOffer(Role role, TitleConfig cfg) =>
        cfg.ActiveType == c_free || (cfg.TitleID == c_lamplighter && role.Get<Progress>().Won.ContainsKey(Progress.LastOfStory.LevelID));

    /// <summary>Puts a title on, or takes it off with 0.</summary>
    private static void Wear(Player player, uint titleId)
    {
        player.Role.Base.TitleID = titleId;
        player.PushStrength();
        Push(player);
        player.Server.WorldMap.UpdateAppearance(player);
    }

    public static void Push(Player player) => player.Push<CSTitleDataNotify>(push =>
    {
        var titles = player.Role.Get<Looks>().Titles;
        push.IsAll = 1;
        push.WearTitleID = player.Role.Base.TitleID;
        foreach (var cfg in Tables<TitleConfig>.Rows)
        {
            var entry = push.TitleList.AddNew();
            var isOwned = titles.TryGetValue(cfg.TitleID, out var since);
            entry.TitleID = cfg.TitleID;
            entry.ExpireTimestamp = isOwned && cfg.Duration > 0 ? since + cfg.Duration : 0;
            entry.IsUnlock = isOwned ? c_owned : IsOnOffer(player.Role, cfg) ? c_onOffer : 0;
        }
    });
}
