namespace Tindra.Content.Travelers;

/// <summary>Everybody who comes to the camp, by the number of the row.</summary>
internal static class Everybody
{
    private const string Folder = "Prefabs/Traveler/", Views = "Prefabs/Traveler/Preview/";

    [Template(Folder + "Fenni")]
    private static SceneObject Fenni() => TravelerBuilder.Build(1);

    [Template(Folder + "Liv")]
    private static SceneObject Liv() => TravelerBuilder.Build(2);

    [Template(Folder + "Ulla")]
    private static SceneObject Ulla() => TravelerBuilder.Build(3);

    [Template(Folder + "Aksel")]
    private static SceneObject Aksel() => TravelerBuilder.Build(4);

    [Template(Folder + "Orvo")]
    private static SceneObject Orvo() => TravelerBuilder.Build(5);

    [Template(Folder + "Nynna")]
    private static SceneObject Nynna() => TravelerBuilder.Build(6);

    [Template(Folder + "Eira")]
    private static SceneObject Eira() => TravelerBuilder.Build(7);

    [Template(Folder + "Isak")]
    private static SceneObject Isak() => TravelerBuilder.Build(8);

    [Template(Folder + "Berit")]
    private static SceneObject Berit() => TravelerBuilder.Build(9);

    [Template(Folder + "Folke")]
    private static SceneObject Folke() => TravelerBuilder.Build(10);

    [Template(Folder + "Raimo")]
    private static SceneObject Raimo() => TravelerBuilder.Build(11);

    [Template(Folder + "Edvin")]
    private static SceneObject Edvin() => TravelerBuilder.Build(12);

    [Template(Folder + "Signe")]
    private static SceneObject Signe() => TravelerBuilder.Build(13);

    [Template(Folder + "Jonna")]
    private static SceneObject Jonna() => TravelerBuilder.Build(14);

    [Template(Folder + "Tibor")]
    private static SceneObject Tibor() => TravelerBuilder.Build(5001);

    [Template(Folder + "Bodil")]
    private static SceneObject Bodil() => TravelerBuilder.Build(5002);

    [Template(Folder + "Mirja")]
    private static SceneObject Mirja() => TravelerBuilder.Build(5003);

    [Template(Folder + "Jorid")]
    private static SceneObject Jorid() => TravelerBuilder.Build(5004);

    [Template(Folder + "Alrik")]
    private static SceneObject Alrik() => TravelerBuilder.Build(10001);

    [Template(Folder + "Kaldo")]
    private static SceneObject Kaldo() => TravelerBuilder.Build(10002);

    [Template(Folder + "Zelma")]
    private static SceneObject Zelma() => TravelerBuilder.Build(10003);

    [Template(Folder + "Corri")]
    private static SceneObject Corri() => TravelerBuilder.Build(10004);

    [Template(Folder + "Pluvo")]
    private static SceneObject Pluvo() => TravelerBuilder.Build(10005);

    [Template(Folder + "Dusko")]
    private static SceneObject Dusko() => TravelerBuilder.Build(10006);

    [Template(Views + "Fenni")]
    private static SceneObject FenniView() => TravelerBuilder.BuildView(1);

    [Template(Views + "Liv")]
    private static SceneObject LivView() => TravelerBuilder.BuildView(2);

    [Template(Views + "Ulla")]
    private static SceneObject UllaView() => TravelerBuilder.BuildView(3);

    [Template(Views + "Aksel")]
    private static SceneObject AkselView() => TravelerBuilder.BuildView(4);

    [Template(Views + "Orvo")]
    private static SceneObject OrvoView() => TravelerBuilder.BuildView(5);

    [Template(Views + "Nynna")]
    private static SceneObject NynnaView() => TravelerBuilder.BuildView(6);

    [Template(Views + "Eira")]
    private static SceneObject EiraView() => TravelerBuilder.BuildView(7);

    [Template(Views + "Isak")]
    private static SceneObject IsakView() => TravelerBuilder.BuildView(8);

    [Template(Views + "Berit")]
    private static SceneObject BeritView() => TravelerBuilder.BuildView(9);

    [Template(Views + "Folke")]
    private static SceneObject FolkeView() => TravelerBuilder.BuildView(10);

    [Template(Views + "Raimo")]
    private static SceneObject RaimoView() => TravelerBuilder.BuildView(11);

    [Template(Views + "Edvin")]
    private static SceneObject EdvinView() => TravelerBuilder.BuildView(12);

    [Template(Views + "Signe")]
    private static SceneObject SigneView() => TravelerBuilder.BuildView(13);

    [Template(Views + "Jonna")]
    private static SceneObject JonnaView() => TravelerBuilder.BuildView(14);

    [Template(Views + "Tibor")]
    private static SceneObject TiborView() => TravelerBuilder.BuildView(5001);

    [Template(Views + "Bodil")]
    private static SceneObject BodilView() => TravelerBuilder.BuildView(5002);

    [Template(Views + "Mirja")]
    private static SceneObject MirjaView() => TravelerBuilder.BuildView(5003);

    [Template(Views + "Jorid")]
    private static SceneObject JoridView() => TravelerBuilder.BuildView(5004);

    [Template(Views + "Alrik")]
    private static SceneObject AlrikView() => TravelerBuilder.BuildView(10001);

    [Template(Views + "Kaldo")]
    private static SceneObject KaldoView() => TravelerBuilder.BuildView(10002);

    [Template(Views + "Zelma")]
    private static SceneObject ZelmaView() => TravelerBuilder.BuildView(10003);

    [Template(Views + "Corri")]
    private static SceneObject CorriView() => TravelerBuilder.BuildView(10004);

    [Template(Views + "Pluvo")]
    private static SceneObject PluvoView() => TravelerBuilder.BuildView(10005);

    [Template(Views + "Dusko")]
    private static SceneObject DuskoView() => TravelerBuilder.BuildView(10006);
}
