/*
 * Holds the state of hero cards for the current role and answers the questions that pages and red
 * dots ask. Cards and chapters are built from configuration on first use; the update methods then
 * write server data into them or into the sets beside them. Each update stores first and raises
 * its events afterwards, because the handlers read back from here. Scores, bonuses and red dots
 * are not stored but derived on each call. Logout empties everything for the next role.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>Stores the player's hero cards, active bonds and draws.</summary>
public sealed class QunYingDataMgr : DataCenterModule<QunYingDataMgr>
{
    private readonly HashSet<uint> m_activeBonds = [];
    /// <summary>
    /// Keyed by TakeCardType, with one state for each kind of draw.
    /// </summary>
    private readonly Dictionary<int, CSTakeCardBaseData> m_draws = [];
    /// <summary>
    /// The owned numbers live in these entries, so dropping the list during a session would lose
    /// them.
    /// </summary>
    private List<CardEntry>? m_cards;
    private List<QunyingChapterData>? m_chapters;

    public List<CardEntry> CardList => m_cards ??= CardConfigMgr.Instance.Cards.ConvertAll(static cfg => new CardEntry(cfg));

    public List<QunyingChapterData> GetQunyingChapterList =>
        m_chapters ??= CardConfigMgr.Instance.Chapters.ConvertAll(static cfg => new QunyingChapterData(cfg));

    public int CardChipNum { get; private set; } // currency from draws and salvaged cards

    /// <summary>Total score of the active bonds.</summary>
    public int YuanFenJiFen => GetQunyingChapterList.Sum(static chapter => chapter.YuanFenScore);

    /// <summary>
    /// Adds value times weight for each bonus of active bonds and chapters: 100 at weight 2 gives
    /// 200. An attribute without configuration counts as 0.
    /// </summary>
    public float FightVal => Bonuses.Sum(static impact =>
    {
        var weight = AttrDataConfigMgr.Instance.GetAttrDataConfigByAttrID(impact.DataType)?.FightValWeight ?? 0;
        return impact.Value * weight;
    });

    private IEnumerable<ResAttrImpactData> Bonuses => GetQunyingChapterList.SelectMany(static chapter => chapter.ActiveBonuses);

    /// <summary>
    /// The currency system gets a callback and not a number, so it reads the current amount.
    /// </summary>
    public override void Init() => FeatureMoney.Instance.Register(CurrencyType.CURRENCY_CARDCHIP, () => (uint)CardChipNum);

    public override void OnRoleLogout()
    {
        m_activeBonds.Clear();
        m_draws.Clear();
        // Null makes the next read build new entries, which own 0 cards.
        m_cards = null;
        m_chapters = null;
        CardChipNum = 0;
    }

    public CardEntry? GetCardEntryById(uint cardId) => CardList.Find(card => card.CardId == cardId);

    public QunyingChapterData? GetQunyingChapterDataById(uint chapterId) => GetQunyingChapterList.Find(chapter => chapter.Config.CombineID == chapterId);

    /// <summary>Whether the bond is active.</summary>
    public bool GetQunyingId(uint bondId) => m_activeBonds.Contains(bondId);

    /// <summary>State of a kind of draw; null until the server has sent it.</summary>
    public CSTakeCardBaseData? GetTakeCardData(int takeCardType) => m_draws.GetValueOrDefault(takeCardType);

    /// <summary>
    /// Merges the bonuses through AddTo, so the result has one element per dictionary key, not one
    /// per bonus. It is empty without bonuses.
    /// </summary>
    public List<ResAttrImpactData> GetAllActivedAttrImpactDataList()
    {
        Dictionary<int, ResAttrImpactData> sums = [];
        foreach (var impact in Bonuses)
            impact.AddTo(sums, impact.Value);

        return [.. sums.Values];
    }

    /// <summary>Whether a bond of an unlocked chapter still lacks the card.</summary>
    public bool IsNeedCardById(uint cardId)
    {
        // Locked chapters are left out, so their bonds do not mark a card as needed.
        var bonds = GetQunyingChapterList.Where(static chapter => chapter.UnLock).SelectMany(static chapter => chapter.YuanfenDataList);
        return bonds.Any(bond => !bond.isActive && bond.NeedCards.Exists(need => need.CardID == cardId && !QunyingChapterEntry.IsMet(need)));
    }

    /// <summary>Whether a bond of an unlocked chapter can be activated.</summary>
    public bool IsCanActiveYFUnlockChapter() => GetQunyingChapterList.Exists(static chapter => chapter.GetIsCanAtive());

    /// <summary>
    /// Tests the single draw of each kind the server has sent, and is false before the first one.
    /// </summary>
    public bool IsCanFreeTakeCard() => m_draws.Keys.Any(static type => CardDraw.Create(type, isMulti: false) is { IsFree: true });

    public bool IsCanUseItemTakeCard() => m_draws.Keys.Any(static type => CardDraw.Create(type, isMulti: false) is { IsPaidByTokens: true });

    /// <summary>Whether the buttons that open the hero cards have a red dot.</summary>
    public bool HasRedPoint() => FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_QXL)
        && (IsCanFreeTakeCard() || IsCanUseItemTakeCard() || IsCanActiveYFUnlockChapter());

    public void UpdataCard(CSNotifyCardBagCardData data)
    {
        // Sets the numbers rather than adding to them. Cards absent from the message keep theirs,
        // and unknown ids are skipped.
        foreach (var entry in data.CardData)
            GetCardEntryById(entry.CardId)?.HadNum = entry.CardNum;

        GameEvent.Get<IQunYingLuUI>().UpdateQunYingBagUI();
        GameEvent.Get<IFuncOpenLogic>().UpdateEnterRedNote(FuncType.FUNC_TYPE_QXL);
    }

    public void UpdataActivedYuanfen(CSNotifyCardActivatedData data)
    {
        // A SendTotal of 1 starts the set anew, and other values add to it: bonds 1 and 2 sent
        // with 1, then bond 3 sent with 2, give all three.
        if (data.SendTotal == 1)
            m_activeBonds.Clear();

        m_activeBonds.UnionWith(data.YuanfenList);
        GameEvent.Get<IQunYingLuUI>().UpdateQunYingChapeterData();
        GameEvent.Get<IFuncOpenLogic>().UpdateEnterRedNote(FuncType.FUNC_TYPE_QXL);
    }

    public void UpdatateCardChipNum(int num)
    {
        var old = CardChipNum;
        // Stored before the events, so handlers that read CardChipNum get the new number; the old
        // one is kept for the second event.
        CardChipNum = num;
        GameEvent.Get<IQunYingLuUI>().RefreshCardChip();
        GameEvent.Get<IActorLogicEvent>().OnMainPlayerQunYingBiChange((uint)old, (uint)num);
    }

    public void UpdateTakeCardData(params IEnumerable<CSTakeCardBaseData> states)
    {
        // Replaces the state of each kind received and leaves the others. The copy keeps the
        // stored state apart from the message.
        foreach (var state in states)
            m_draws[state.TakeCardType] = ProtoUtil.Copy(state)!;

        // Raises only the update of the entry's red mark, not the events that CardDrawButton
        // watches.
        GameEvent.Get<IFuncOpenLogic>().UpdateEnterRedNote(FuncType.FUNC_TYPE_JIUSI);
    }
}
