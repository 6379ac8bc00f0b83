/*
 * Builds the news popup: a picture above a scrolling list of papers. Make hands one paper from
 * MakePaper to the list and gives the popup the LoopList it has to fill.
 */
using static LarderLane.Widgets;

namespace LarderLane;

partial class NoticePopup
{
    const float Width = 660, Height = 800, PaperWidth = 584, PaperHeight = 236;

    [Template("UIPrefab/Popups/NoticePopup")]
    static SceneObject Make()
    {
        var popup = new NoticePopup();
        var list = List("Notices", 0, -96, PaperWidth + 16, 512, MakePaper(), 12);
        popup._list = list.Get<LoopList>()!;
        return Popup(popup, Width, Height, "Menu_News",
            Stage(0, 250, 590, 158, Tones.Teal,
                Picture("Icon", 0, 4, 130, 130, Icons.Get("news")).With(new Breathes { Depth = 0.05f, Speed = 3 })), list);
    }

    static SceneObject MakePaper()
    {
        // The texts are created here and attached to their boxes below, so Paper refers to the
        // very components that are displayed.
        var paper = new Paper
        {
            title = Written(Lettering.Head with { Size = 31 }), content = Written(Lettering.Body with { Size = 25 }), days = Written(Lettering.Body),
        };
        // With a room of 524, the clock is centred at -242 and the days box spans -214 to 262,
        // ending level with the title's right edge.
        const float room = PaperWidth - 60;
        return Card("Paper", 0, 0, PaperWidth, PaperHeight).With(paper).Holding(
            Ui.Box("Title", 0, 76, room, 46).With(paper.title),
            Ui.Box("Content", 0, 0, room, 102).With(paper.content),
            Picture("Clock", 20 - room / 2, -78, 36, 36, Icons.Get("clock")),
            Ui.Box("Days", 24, -78, room - 48, 32).With(paper.days));

        static Text Written(TextStyle style) => new() { Style = style, AlignX = Align.Start };
    }
}
