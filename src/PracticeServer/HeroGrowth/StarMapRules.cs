/*
 * Raises star maps, and equips, upgrades and rerolls the beads in them, all of which the role's
 * Sky holds. The request handlers run their change through ChangeStarMap, which checks that the
 * function is open and then pushes strength and state; TryGive adds beads from prizes and pushes
 * the state itself. A bead stores only its slot number, and its config row names the map, so both
 * together give its place. StarBead does the drawing, the growth and the attributes of a single
 * bead.
 */
using net;
using ResDef;

namespace PracticeServer;

/// <summary>
/// Star map (HeroGrowth/StarMap). Lights star maps and inlays beads. Beads are upgraded by consuming others, and their attributes can be rerolled.
/// </summary>
public sealed class StarMapRules : Feature
{
    /// <summary>Number of beads that a hero can have.</summary>
    private const int c_mostBeads = 256;

    public StarMapRules()
    {
        On<CSPlayerStarMapUpLevelReq, CSPlayerStarMapUpLevelRes>(static (player, req, res) => ChangeStarMap(player, sky =>
        {
            // A map without an entry counts as level 0, so the first step pays by row 0 and stores
            // level 1. Each step pays by the row of the level it leaves.
            var row = Sky.LevelRow(req.ID, sky.Levels.GetValueOrDefault(req.ID));
            sky.Levels[req.ID] = Sky.LevelRow(req.ID, row.Level + 1).Level;
            player.PayStep(row.NeedItemID, (uint)row.NeedItemCnt, row.NeedCurrencyType, (uint)row.NeedCurrencyCnt);
            res.ID = req.ID;
        }));
        On<CSPlayerStarMapWearBeadReq, CSPlayerStarMapWearBeadRes>(static (player, req, _) => ChangeStarMap(player, sky =>
        {
            var bead = sky.Bead(req.GID);
            var slot = Tables<StarMapInlayConfig>.Get(row => row.ID == req.ID && row.Slot == req.Slot);
            // The slot is saved without the map, and Inlaid takes the map from the bead's row. A
            // bead accepted for another map would turn up in its own map's slot of that number.
            Refusal.Unless(bead.Row().StarMapID == req.ID, RefusalReason.NoSuchThing);
            Refusal.Unless(sky.Levels.GetValueOrDefault(req.ID) >= slot.NeedLevel && player.Role.Base.Level >= slot.NeedPlayerLevel, RefusalReason.NotYet);
            // Emptying the slot first keeps it to one bead, which InSlot relies on. If the same
            // bead is already there, it gets its slot back below.
            if (sky.InSlot(req.ID, req.Slot) is { } old)
                old.Slot = 0;

            bead.Slot = req.Slot;
        }));
        On<CSPlayerStarMapUnWearBeadReq, CSPlayerStarMapUnWearBeadRes>(static (player, req, _) =>
            ChangeStarMap(player, sky => (sky.InSlot(req.ID, req.Slot) ?? throw new Refusal(RefusalReason.NotOwned)).Slot = 0));
        On<CSPlayerStarMapUpLevelBeadReq, CSPlayerStarMapUpLevelBeadRes>(static (player, req, _) => ChangeStarMap(player, sky =>
        {
            var eater = sky.InSlot(req.ID, req.Slot) ?? throw new Refusal(RefusalReason.NotOwned);
            Refusal.Unless(eater.CanGrow(), RefusalReason.DoneAlready);
            // Select is lazy: each id is looked up only after the beads before it are gone. An id
            // that is listed twice is therefore not found the second time, and the request is
            // refused.
            foreach (var bead in req.BeadList.Select(sky.Bead))
            {
                // Equipped beads can't be consumed. This also keeps the eater from devouring
                // itself, since it sits in a slot.
                Refusal.Unless(bead.Slot == 0 && sky.Beads.Remove(bead), RefusalReason.NotOwned);
                eater.Devour(bead);
            }
        }));
        On<CSPlayerStarMapBeadXiLianReq, CSPlayerStarMapBeadXiLianRes>(static (player, req, _) => ChangeStarMap(player, sky =>
        {
            var bead = sky.Bead(req.GID);
            var row = Tables<StarMapBeadXiLianConfig>.Get(row => row.BeadID == bead.Kind);
            player.PayStep(row.NeedItemID, (uint)row.NeedItemCnt);
            // The current attributes stay in force until the hero saves the draw. Drawing again
            // replaces a draw that wasn't saved.
            bead.Drawn = StarBead.Draw(row.LibMaxCnt);
        }));
        On<CSPlayerStarMapXiLianSaveReq, CSPlayerStarMapXiLianSaveRes>(static (player, req, _) => ChangeStarMap(player, sky =>
        {
            var bead = sky.Bead(req.GID);
            // Without a draw, saving would replace the current attributes with nothing.
            Refusal.Unless(bead.Drawn.Count > 0, RefusalReason.NotYet);
            bead.Extras = bead.Drawn;
            // Needs a new dictionary: Extras now refers to the old one, and clearing that would
            // empty both.
            bead.Drawn = [];
        }));
    }

    /// <summary>
    /// Goes through the maps that have a level, as Sky.Attributes can't be asked about others.
    /// </summary>
    public override IEnumerable<ResAttrImpactData> Attributes(Role role) => role.Get<Sky>().Levels.Keys.SelectMany(role.Get<Sky>().Attributes);

    public override void OnRoleLogin(Player player) => Push(player);

    public override bool TryGive(Player player, Prize prize)
    {
        if (prize.Type != BootyItemType.BOOTY_ITEM_TYPE_ADD_STAR_MAP_BEAD)
            return false;

        var sky = player.Role.Get<Sky>();
        // Checks the whole prize before adding any of it: with 250 beads, 6 more fit, but 7 are
        // refused together.
        Refusal.Unless(sky.Beads.Count + prize.Count <= c_mostBeads, RefusalReason.TooMany);
        // The counter only goes up, so the id of a consumed bead isn't given out again. The first
        // bead gets 1.
        for (var i = 0; i < prize.Count; i++)
            sky.Beads.Add(new() { Gid = ++sky.LastGid, Kind = (int)prize.Item, Extras = StarBead.Draw(1) });

        Push(player);
        return true;
    }

    private static void ChangeStarMap(Player player, Action<Sky> change)
    {
        player.MustHaveOpened(FuncType.FUNC_TYPE_STAR_MAP);
        change(player.Role.Get<Sky>());
        player.PushStrength();
        Push(player);
    }

    private static void Push(Player player) => player.Push<CSNotifyPlayerStarMapData>(push =>
    {
        var sky = player.Role.Get<Sky>();
        foreach (var (id, level) in sky.Levels)
        {
            var power = Strength.FightValue(sky.Attributes(id));
            var map = new CSStarMapEntry { ID = id, Level = level, FightVal = power };
            push.StarMapData.StarMapList.Add(map);
            foreach (var bead in sky.Inlaid(id))
                map.SlotList.Add(new() { Slot = bead.Slot, BeadData = bead.Entry() });

            push.FightVal += map.FightVal;
        }

        // Equipped beads were sent with their maps above; these are the loose ones.
        foreach (var bead in sky.Beads.Where(static bead => bead.Slot == 0))
            push.BeadData.BeadList.Add(bead.Entry());
    });

    internal sealed class Sky
    {
        /// <summary>Levels of the star maps.</summary>
        public Dictionary<int, int> Levels = [];
        public List<StarBead> Beads = [];
        public int LastGid;

        public static StarMapUpLevelConfig LevelRow(int map, int level) => Tables<StarMapUpLevelConfig>.Get(row => row.ID == map && row.Level == level);

        public StarBead Bead(int gid) => Beads.Find(bead => bead.Gid == gid) ?? throw new Refusal(RefusalReason.NotOwned);

        public IEnumerable<StarBead> Inlaid(int map) => Beads.Where(bead => bead.Slot != 0 && bead.Row().StarMapID == map);

        public StarBead? InSlot(int map, int slot) => Inlaid(map).FirstOrDefault(bead => bead.Slot == slot);

        /// <summary>
        /// The map must have an entry in Levels, or the indexer throws. The callers pass keys of
        /// that dictionary.
        /// </summary>
        public IEnumerable<ResAttrImpactData> Attributes(int map) =>
            LevelRow(map, Levels[map]).AttrList.Concat(Inlaid(map).SelectMany(static bead => bead.Attributes()));
    }
}
