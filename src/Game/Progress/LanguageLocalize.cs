/*
 * A nickname in one language, as GlobalData.GetNickName picks it.
 */
namespace LarderLane;

public sealed class LanguageLocalize
{
    public LaguageType mlanguage;
    public string nickName = "";
}
