namespace Brambleworks.Sound;

/// <summary>Which layer is next: drawn evenly or by weight, with or without the last one.</summary>
public partial class AudioEvent
{
    /// <summary>The sum of the weights up to each layer; 0 for a layer that is out.</summary>
    private float[] _randomWeights = [];

    /// <summary>0 draws evenly.</summary>
    private float _tatalRandomWeight;
    private int _lastPlayedLayerIndex = -1;

    private AudioLayer? Choose()
    {
        if (layers.Count < 2)
        {
            return layers.Count == 1 ? layers[0] : null;
        }

        var excluded = randomNoRepeat ? _lastPlayedLayerIndex : -1;
        if (excluded >= 0 && layers.Count == 2)
        {
            return layers[1 - excluded];
        }

        if (_tatalRandomWeight == 0)
        {
            var index = Chance.Range(0, excluded < 0 ? layers.Count : layers.Count - 1);
            return layers[excluded >= 0 && index >= excluded ? index + 1 : index];
        }

        if (excluded >= 0)
        {
            _CalcRandomWeight(excluded);
        }

        var drawn = Chance.Range(0, _tatalRandomWeight);
        for (var i = 0; i < _randomWeights.Length; i++)
        {
            if (_randomWeights[i] > drawn)
            {
                return layers[i];
            }
        }

        return null;
    }

    private void _CalcRandomWeight(int excluded)
    {
        _tatalRandomWeight = 0;
        if (layers.Count < 2)
        {
            return;
        }

        _randomWeights = new float[layers.Count];
        for (var i = 0; i < layers.Count; i++)
        {
            if (i != excluded)
            {
                _randomWeights[i] = _tatalRandomWeight += layers[i].random;
            }
        }
    }
}
