namespace Qel.Vo;

/// <summary>The bar over a birdhouse: the number of resting birds, and the time until they wake. The house sets its values.</summary>
public sealed partial class ProgressBarBirdhouse : Component
{
    Slider _progBar;
    Text _timer, _animalCounter;
    Button _speedUpRefillButton;

    public Slider ProgBar => _progBar;
    public Text Timer => _timer;
    public Text AnimalCounter => _animalCounter;
    public Button SpeedUpRefillButton => _speedUpRefillButton;
}
