namespace ResDef;

/// <summary>Effects of goods that the client handles specially.</summary>
public enum GoodsFuncType
{
    GOODS_FUNCTYPE_BOOTY = 2,
    GOODS_FUNCTYPE_ITEM_PACKAGE = 3,
    GOODS_FUNCTYPE_PET = 4,
    GOODS_FUNCTYPE_WUXUE = 6,
    GOODS_FUNCTYPE_CHANGE_NAME = 7,
    GOODS_FUNCTYPE_PET_SUIPIAN = 9,
    GOODS_FUNCTYPE_FASHION_DEBRIS = 10,
    GOODS_FUNCTYPE_BIANSHEN = 11,

    /// <summary>A magic treasure, or a fragment of the one that the first parameter names.</summary>
    GOODS_FUNCTYPE_FABAONEW = 13,
    GOODS_FUNCTYPE_SHENJI = 14,
    GOODS_FUNCTYPE_MULTI_CHOOSE = 19,
    GOODS_FUNCTYPE_BODY_TYPE = 20,
    GOODS_FUNCTYPE_MENKE = 24,
}
