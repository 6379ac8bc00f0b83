using System.Reflection;
using System.Runtime.CompilerServices;

namespace LarderLane.Tests;

/// <summary>Rules of the house that a machine can check.</summary>
public class HouseTests
{
    /// <summary>The world can't reset these: what they remember would leak into the next one. A <see cref="Scoped{T}"/> slot forgets.</summary>
    [Fact]
    public void Generic_types_remember_nothing_outside_of_slots()
    {
        var loose = typeof(Program).Assembly.GetTypes()
            .Where(type => type.ContainsGenericParameters &&
                !type.IsDefined(typeof(CompilerGeneratedAttribute)) && type.DeclaringType?.Name.StartsWith('<') != true && !type.Name.StartsWith('<'))
            .SelectMany(type => type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
            .Where(field => field is { IsInitOnly: false, IsLiteral: false })
            .Select(field => $"{field.DeclaringType!.Name}.{field.Name}");
        Assert.Empty(loose);
    }

    [Fact]
    public void Every_scene_and_template_finds_its_texts_and_models()
    {
        using var game = GameWorld.InMenu();
        var texts = LanguageManager.instance!.languageLocalDict;
        var labels = game.World.Roots.SelectMany(root => root.GetAllInChildren<LanguageLocal>()).ToList();
        foreach (string path in Resources.TemplatePaths) labels.AddRange(Resources.Load<SceneObject>(path)!.GetAllInChildren<LanguageLocal>());
        Assert.Empty(labels.Where(label => label.languageKey != "" && !texts.ContainsKey(label.languageKey))
            .Select(label => $"{label.Object.Path}: {label.languageKey}"));
        Assert.DoesNotContain(CollectionKind.All, kind => kind.Icon == null || !texts.ContainsKey(kind.Title));
        Assert.DoesNotContain(Log.Recent, static line => line.Contains("There is no ", StringComparison.Ordinal));
    }

    /// <summary>
    /// The manager looks for a screen by its name; with a slip of the pen it would silently not open. A behaviour that bears its
    /// template's name is called by that.
    /// </summary>
    [Fact]
    public void Screens_have_a_class_of_their_name_that_the_manager_knows()
    {
        var astray = from type in typeof(Program).Assembly.GetTypes()
                     from method in type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
                     from template in method.GetCustomAttributes<TemplateAttribute>()
                     let folders = template.Path.Split('/')
                     let isKnown = folders.Length <= 2 || Enum.IsDefined(typeof(UITypeName), type.Name) || type.IsSubclassOf(typeof(UIBaseScreen))
                     where folders[0] == "UIPrefab" && (folders[^1] != type.Name || !isKnown)
                     select template.Path;
        Assert.Empty(astray);
    }
}
