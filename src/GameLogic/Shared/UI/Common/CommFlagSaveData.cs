namespace Q9Game;

/// <summary>Saved settings of the common windows.</summary>
public sealed class CommFlagSaveData : BaseClientData
{
    /// <summary>1 once the player has seen the terms: the opposite of what the name says.</summary>
    [SaveKey] public int Login_IsFirstOpenUserPrivacy;

    /// <summary>1 while the player agrees to the terms.</summary>
    [SaveKey] public int Login_SetAgreeUserPrivacy;

    /// <summary>The last filters of decomposing; -1 for none.</summary>
    [SaveKey] public int Equip_DecomposePinJie = -1, Equip_DecomposeQuality = -1;

    [SaveKey] public int Select_Language_Type; // the player's language; nothing reads it, as LanguageSetting stores the choice

    /// <summary>Above 0 only warnings and worse are logged.</summary>
    [SaveKey] public int DLogger_IsCloseLog2;

    /// <summary>1 if the testers' buttons in battles are hidden.</summary>
    [SaveKey] public int HideBattleGm;
    /// <summary>1 once the player has accepted the terms in the window before the first login. Nothing reads it.</summary>
    [SaveKey] public int Login_IsConsentAgreement;
    /// <summary>1 once the device's properties were reported.</summary>
    [SaveKey] public int Lgoin_IsFirstExportDeviceInfo;
}
