namespace Qel.Vo;

public enum Language
{
    Undefined = -1,
    EN = 0,
    DE = 1,
    RU = 2,
    ES = 3,
    FR = 4,
    IT = 5,
    JA = 6,
    BR = 7,
    PT = 8,
    DA = 9,
    NO = 10,
    NL = 11,
    SE = 12,
    KO = 13,
    TW = 14,
}
