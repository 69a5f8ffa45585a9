using Tindra.Content.Icons;

namespace Tindra.Content;

/// <summary>Something to reach. The game fills its parts and shows one of the two faces.</summary>
public sealed class GoalParts : Component
{
    /// <summary>Still to reach, or ready to be taken.</summary>
    public required SceneObject Open { get; init; }

    public required Image Picture { get; init; }

    public required Label Title { get; init; }

    public required Label Goal { get; init; }

    public required Slider Progress { get; init; }

    public required Label Count { get; init; }

    public required RewardParts Reward { get; init; }

    /// <summary>Reached for good: pale, with a tick.</summary>
    public required SceneObject Done { get; init; }

    public required Label DoneTitle { get; init; }
}

/// <summary>A reward as a button: green when it can be taken, grey until then. The game shows one of the two and fills both.</summary>
public sealed class RewardParts : Component
{
    public required ButtonEX Take { get; init; }

    public required SceneObject Waiting { get; init; }

    public required Image[] Pictures { get; init; }

    public required Label[] Amounts { get; init; }
}

/// <summary>What is needed, and how much of it is there.</summary>
public sealed class NeedParts : Component
{
    /// <summary>Of the first number: short of it, and enough.</summary>
    public static readonly Color[] Colors = [Theme.Alert.Darker(0.12f), Theme.Good.Darker(0.42f)];

    public required Image Picture { get; init; }

    /// <summary>What is there. The game writes 9 here and /3 beside it, or 9/3 here alone.</summary>
    public required Label Have { get; init; }

    public required Label Needed { get; init; }
}

public static partial class Kit
{
    public static GoalParts GoalRow(Action take)
    {
        var (title, goal, count, done) = (Heading(), Label(align: Align.MiddleLeft), Text("", Font.Title, 19, Theme.InkSoft, Align.MiddleRight), Heading());
        var (picture, bar, reward) = (Icon((Sprite?)null, 74), Progress(height: 16), RewardButton(take));
        (goal.Wraps, done.Color) = (false, Theme.InkSoft);
        var open = ListRow(
            Element(new Image { Sprite = new PlainPaper(Theme.PaperShade, 19) }, picture).Sized(96, 96).Untouched(),
            Column(5, title, goal, Row(10, bar, count.FitWidth())),
            reward).Filling();
        var tick = Element(new Group(), Icon(Signs.Check, 52)).Sized(136, 0);
        var past = Element(new Image { Sprite = new PlainPaper(Theme.PaperShade, 24) }, done, tick).Filling().Hidden()
            .With(new LineGroup(vertical: false) { Padding = new Edges(30, 0, 14, 0), Align = Align.MiddleLeft });
        var row = new GoalParts { Open = open.Object, Picture = picture, Title = title, Goal = goal, Progress = bar, Count = count, Reward = reward, Done = past.Object, DoneTitle = done };
        return Element(row, open, past).Named("Goal").Sized(0, 134);
    }

    public static RewardParts RewardButton(Action take)
    {
        const float width = 136, height = 98;
        const string note = "local_achievement_take";
        var (pictures, amounts) = (new[] { Icon((Sprite?)null, 34), Icon((Sprite?)null, 34) }, new[] { ButtonText("", 25), ButtonText("", 25) });
        var green = Press(new ButtonEX(take), Theme.Good, width, height, Row(5, pictures[0], amounts[0].FitWidth()), ButtonNote(note));
        var grey = Press(new ButtonEX(), Theme.Disabled, width, height, Row(5, pictures[1], amounts[1].FitWidth()), ButtonNote(note)).Named("Waiting");
        grey.Interactable = false;
        var reward = new RewardParts { Take = green, Waiting = grey.Object, Pictures = pictures, Amounts = amounts };
        return Element(reward, green.Hidden(), grey).Named("Reward").Sized(width, height);
    }

    public static NeedParts Need(float size = 46)
    {
        var need = new NeedParts { Picture = Icon((Sprite?)null, size), Have = Text("", Font.Title, size * 0.48f, NeedParts.Colors[1]), Needed = Text("", Font.Title, size * 0.48f, Theme.InkSoft) };
        Row(4, need.Picture, Row(0, need.Have.FitWidth(), need.Needed.FitWidth()).FitWidth()).FitWidth().Named("Need").With(need);
        return need;
    }

    /// <summary>All that something takes. A click tells where finds come from.</summary>
    public static LineGroup Needs(float gap, params NeedParts[] needs)
    {
        const int finds = 10;
        return LeftRow(gap, [.. needs]).Named("Needs").With(new TouchArea(), new ButtonEX(static () => ShowHelp(finds)), new UIButtonScale());
    }

    /// <summary>One line of what comes along: a picture, a name, and a few words.</summary>
    public static Image GainRow(Image picture, Label name, Label words)
    {
        (name.Size, words.Size) = (22, 17);
        return ListRow(Element(new Image { Sprite = new PlainPaper(Theme.PaperShade, 15) }, picture.Sized(48, 48)).Sized(58, 58).Untouched(), Column(1, name, words), null).Sized(0, 84);
    }

    /// <summary>Names on the left, numbers on the right, exactly under each other.</summary>
    public static Image ThinRow(Image picture, Label name, params ReadOnlySpan<SceneObject?> numbers) =>
        Element(new Image { Sprite = new CardPaper(Color.White, 18, 2) }, [picture.Sized(46, 46), name, .. numbers]).Sized(0, 64).Named("Row")
            .With(new LineGroup(vertical: false) { Padding = new Edges(14, 0, 20, 2), Spacing = new Vector2(14), Align = Align.MiddleLeft });
}
