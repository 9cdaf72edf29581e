using net;
using ResDef;

namespace Q9Game;

/// <summary>What happens to the effects that show a gain.</summary>
public enum CurrencyEffectType
{
    Show = 0,
    Hide = 1,
    delay = 2, // the effects are played when the window of rewards has closed
}

/// <summary>Plays a sound and an effect for large gains of gold or diamonds while a currency bar is open.</summary>
public sealed class CurrencyDiplayBlockMgr : Singleton<CurrencyDiplayBlockMgr>
{
    private static readonly Gain s_gold = new(FuncIdDef.GoldUiEffectFirst, 100, SysEffectSoundID.SysSoundJinBi1);
    private static readonly Gain s_diamond = new(FuncIdDef.DiamondUiEffectFirst, 103, SysEffectSoundID.SysSoundYuYeZi1);

    /// <summary>The largest delayed gain of each kind.</summary>
    private readonly Dictionary<Gain, int> m_delayed = [];

    private CurrencyEffectType m_currencyEffectType;
    private bool m_showGetEff = true;

    /// <summary>Number of open currency bars.</summary>
    public int m_blockCount;

    public CurrencyDiplayBlockMgr()
    {
        GameEvent.AddListener<CSBootyAwardList, bool, bool, AdType>(ICommUI_Event.ShowGetRewardUI, DelayForRewards);
        GameEvent.AddListener<uint, uint>(IActorLogicEvent_Event.OnMainPlayerGoldChange, (old, now) => PlayIfVisible(s_gold, old, now));
        GameEvent.AddListener<uint, uint>(IActorLogicEvent_Event.OnMainPlayerDiamondChange, (old, now) => PlayIfVisible(s_diamond, old, now));
    }

    public CurrencyEffectType CurrencyEffectType
    {
        set
        {
            if (value == CurrencyEffectType.Show)
                m_delayed.Clear();

            m_currencyEffectType = value;
        }
    }

    public void SetShowGetEffect(bool isShow) => m_showGetEff = isShow;

    /// <summary>Plays the delayed effects.</summary>
    public void PlayAllCurrencyEffect()
    {
        if (m_currencyEffectType != CurrencyEffectType.delay)
            return;

        foreach (var (gain, tier) in m_delayed)
            gain.Play(tier);

        m_delayed.Clear();
    }

    /// <summary>Delays the effects until the reward window closes. For experience alone there is no such window.</summary>
    private void DelayForRewards(CSBootyAwardList awardList, bool bShowExp, bool haveAdFun, AdType adType)
    {
        if (CommonUIController.HasShownReward(awardList, bShowExp))
            m_currencyEffectType = CurrencyEffectType.delay;
    }

    private void PlayIfVisible(Gain gain, uint oldVal, uint newVal)
    {
        if (m_showGetEff && m_blockCount > 0)
            PlayOrDelay(gain, oldVal, newVal);
    }

    private void PlayOrDelay(Gain gain, uint oldVal, uint newVal)
    {
        var tier = newVal > oldVal ? gain.GetTier(newVal - oldVal) : 0;
        if (tier == 0)
            return;

        if (m_currencyEffectType == CurrencyEffectType.Show)
            gain.Play(tier);

        if (m_currencyEffectType == CurrencyEffectType.delay)
            m_delayed[gain] = Math.Max(tier, m_delayed.GetValueOrDefault(gain));
    }

    /// <summary>A currency whose gains have effects in three tiers. Their limits, effects and sounds have consecutive ids.</summary>
    private sealed record Gain(FuncIdDef FirstLimit, uint FirstEffect, SysEffectSoundID FirstSound)
    {
        private const int c_tiers = 3;

        /// <returns>The tier from 1; 0 for a gain that is too small.</returns>
        public int GetTier(uint gained) => Enumerable.Range(0, c_tiers).Count(i => gained >= ParamConfigMgr.Instance.GetIntParam(FirstLimit + i));

        public void Play(int tier)
        {
            TopEffectUIMgr.PlayUIEffect(FirstEffect + (uint)tier - 1);
            AudioSys.GameMgr.PlayUISoundEffect(FirstSound + tier - 1);
        }
    }
}
