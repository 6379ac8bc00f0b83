using System.Reflection;
using System.Runtime.CompilerServices;

namespace LarderLane.Tests;

/// <summary>Rules of the house that a machine can check.</summary>
public class HouseTests
{
    /// <summary>What a static field remembers would leak from one world into the next; a <see cref="Scoped{T}"/> slot forgets.</summary>
    [Fact]
    public void Nothing_is_remembered_outside_of_slots()
    {
        var loose = typeof(Program).Assembly.GetTypes()
            .Where(type =>
                !type.IsDefined(typeof(CompilerGeneratedAttribute)) && type.DeclaringType?.Name.StartsWith('<') != true && !type.Name.StartsWith('<'))
            .SelectMany(type => type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
            .Where(field => field is { IsInitOnly: false, IsLiteral: false })
            .Select(field => $"{field.DeclaringType!.Name}.{field.Name}");
        Assert.Empty(loose);
    }

    [Fact]
    public void Every_label_of_every_scene_and_template_has_its_text()
    {
        using var game = GameWorld.InMenu();
        var texts = LanguageManager.instance!.languageLocalDict;
        var labels = game.World.Roots.SelectMany(root => root.GetAllInChildren<LanguageLocal>()).ToList();
        foreach (string path in Resources.TemplatePaths) labels.AddRange(Resources.Load<SceneObject>(path)!.GetAllInChildren<LanguageLocal>());
        Assert.Empty(labels.Where(label => label.languageKey != "" && !texts.ContainsKey(label.languageKey))
            .Select(label => $"{label.Object.Path}: {label.languageKey}"));
    }
}
