namespace Qel.Vo;

/// <summary>Who rests in a birdhouse, and when they are awake again. The house fills it in.</summary>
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
