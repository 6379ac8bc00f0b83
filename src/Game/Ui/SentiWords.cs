namespace LarderLane;

/// <summary>Masks unwanted words in a text field while somebody types.</summary>
public sealed class SentiWords : Component
{
    TextField? _field;

    protected override void Start()
    {
        _field = Get<TextField>();
        if (_field != null) _field.Changed += OnValueChanged;
    }

    /// <summary>Setting the field's text calls this once more; by then there is nothing left to mask.</summary>
    public void OnValueChanged(string typed)
    {
        if (_field == null || GlobalInit.Instance?.SentiWords is not { } words) return;
        foreach (string word in words)
            if (word.Length > 0 && typed.Contains(word.Trim(), StringComparison.OrdinalIgnoreCase))
                _field.Value = _field.Value.Replace(word, new string('*', word.Length), StringComparison.OrdinalIgnoreCase);
    }
}
