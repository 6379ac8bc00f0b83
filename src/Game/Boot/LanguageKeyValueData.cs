namespace LarderLane;

/// <summary>One text in all languages; a row of the table.</summary>
public sealed class LanguageKeyValueData
{
    public string LanguageKey = "", English = "", Chinese_Simplified = "", Chinese_Traditional = "", Indonesian = "", German = "", Spanish = "",
        French = "", Italian = "", Portuguese = "", Russian = "", Turkish = "", Japanese = "", Korean = "", Arabic = "", Thai = "";

    public LanguageKeyValueData Parse(string json) => Json.Fill(this, json);

    public string this[LaguageType language] => language switch
    {
        LaguageType.Chinese_Simplified => Chinese_Simplified,
        LaguageType.Chinese_Traditional => Chinese_Traditional,
        LaguageType.Indonesian => Indonesian,
        LaguageType.German => German,
        LaguageType.Spanish => Spanish,
        LaguageType.French => French,
        LaguageType.Italian => Italian,
        LaguageType.Portuguese => Portuguese,
        LaguageType.Russian => Russian,
        LaguageType.Turkish => Turkish,
        LaguageType.Japanese => Japanese,
        LaguageType.Korean => Korean,
        LaguageType.Arabic => Arabic,
        LaguageType.Thai => Thai,
        _ => English,
    };
}
