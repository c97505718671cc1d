/*
 * Gives each package one bit, from 1 up to 8388608 (bit 23), so that a sum stays unambiguous: 2049
 * can only be LitteDiamondBundle with VIPBundle. State also uses single values as keys of its
 * popup items.
 */
namespace Tallowen.Data.Enumerations;

/// <summary>Kinds of packages; combined, the packages a player has bought.</summary>
[Flags]
public enum PackageCategoryFlag
{
    None = 0,
    LitteDiamondBundle = 1,
    BigDiamondBundle = 2,
    HugeDiamondBundle = 4,
    CoinLuckyBundle = 8,
    FEXCharacterBundle = 16,
    MILCharacterBundle = 32,
    RENCharacterBundle = 64,
    OBCharacterBundle = 128,
    SPetBundle = 256,
    NewPlayerBundle = 512,
    FragmentBundle = 1024,
    VIPBundle = 2048,
    CoinABundle = 4096,
    CoinBBundle = 8192,
    CoinCBundle = 16384,
    CoinDBundle = 32768,
    CoinEBundle = 65536,
    CoinFBundle = 131072,
    VIPGift_0 = 262144,
    VIPGift_1 = 524288,
    VIPGift_2 = 1048576,
    VIPGift_3 = 2097152,
    VIPGift_4 = 4194304,
    VIPGift_5 = 8388608,
}
