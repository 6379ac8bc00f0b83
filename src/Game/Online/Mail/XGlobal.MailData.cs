namespace LarderLane;

public sealed partial class XGlobal
{
    public enum MailType { None, WeekRankReward, Notice }

    /// <summary>A letter to the player. Whether he has read it is kept in the store.</summary>
    public sealed class MailData
    {
        public string mailId = "", mailTitle = "", mailContent = "";

        /// <summary>None in a letter that only tells something.</summary>
        public List<GoodsData>? goodsList;
        public string mailFrom = "", mailStartTime = "", mailEndTime = "";
        public bool hasRead;
        public MailType mailtype;

        /// <summary>Place, ranking and score of a prize. Its type ends in year and week, such as "week:202511".</summary>
        public string rank = "", tag = "", type = "", score = "";

        /// <summary>The service chooses the ids: only numbers are keys as they are, or a letter could overwrite the player's progress.</summary>
        Stored<bool> ReadMark => new(mailId.All(char.IsAsciiDigit) ? mailId : "mail_" + mailId);

        public bool IsHasRead() => ReadMark;
        public void initReadState() => hasRead = IsHasRead();
        public void updateReadState(bool read) => ReadMark.Value = hasRead = read;

        /// <summary>The text with what it says about week, place and score.</summary>
        public string Content
        {
            get
            {
                string week = type.Split(':') is [_, { Length: >= 6 } date, ..] ? date : "";
                return mailContent.Replace("{year}", week == "" ? "" : week[..4]).Replace("{week}", week == "" ? "" : week[4..6])
                    .Replace("{rank}", rank).Replace("{score}", long.TryParse(score, out long points) ? Engine.Text.Write(points) : score);
            }
        }

        /// <summary>What the letter brings. In their first week on the ranking players get half of its prizes.</summary>
        public List<GoodsData>? Rewards => mailtype == MailType.WeekRankReward && IsFirstRankWeek
            ? goodsList?.ConvertAll(static goods => new GoodsData(goods.goodsType, goods.goodsId, goods.goodsNum / 2)) : goodsList;

        /// <exception cref="FormatException">The service has written something that nobody can read.</exception>
        internal static MailData Read(string id, JsonObject from)
        {
            var mail = new MailData
            {
                mailId = id, mailFrom = from["efrom"]?.ToString() ?? throw new FormatException("nobody has sent it"),
                rank = Text("rank"), tag = Text("tag"), type = Text("type"), score = Text("score"),
                mailStartTime = Date("stime"), mailEndTime = Date("etime"),
            };
            mail.initReadState();
            if (mail.mailFrom.Contains("WeekRankReward")) mail.mailtype = MailType.WeekRankReward;
            if (from["emails"] is JsonObject texts)
                (mail.mailTitle, mail.mailContent) = (texts["eTitle"]?.ToString() ?? "", texts["eContent"]?.ToString() ?? "");
            if (from["goods"] is JsonArray { Count: > 0 } goods)
            {
                mail.goodsList = GoodsIn(goods);
                if (mail.goodsList.Exists(static line => line.goodsNum <= 0)) throw new FormatException("no amount of goods");
            }
            return mail;

            string Text(string name) => from[name]?.ToString() ?? "";
            string Date(string name) => Text(name) is var text and not ""
                ? DateTime.Parse(text).ToString("yyyy-MM-dd HH:mm") : "";
        }
    }
}
