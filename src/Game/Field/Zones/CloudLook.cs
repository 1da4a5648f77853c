namespace Qel.Vo;

/// <summary>How the cloud over a cell looks: gold over land for sale, in the colours of a trip, and here and there one that naps.</summary>
sealed record CloudLook(IngameActivityType Place, bool IsPremium, bool IsNapping)
{
    const string Gold = ".a{fill:#F5B031}.b{fill:#FFDF55}.c{fill:#FFFCD6}", Isle = ".a{fill:#F0B58A}.b{fill:#FFE3C4}", Reef = ".a{fill:#7FCFC9}.b{fill:#CDF5EC}";

    internal Sprite Cloud => Coloured(IsNapping ? Art.cloud_nap : Art.cloud);
    internal Sprite Awake => Cloud.In("#shut{display:none}#open{display:inline}");
    internal Sprite Mist => IsPremium ? Art.mist.In(".b{fill:#FFDF55}.c{fill:#FFFCD6}") : Art.mist;

    Sprite Coloured(Sprite sprite) => this switch
    {
        { IsPremium: true } => sprite.In(Gold),
        { Place: IngameActivityType.Madagascar } => sprite.In(Isle),
        { Place: IngameActivityType.Atlantis } => sprite.In(Reef),
        _ => sprite,
    };
}
