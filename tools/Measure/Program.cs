Tindra.Measure.DataSpeed.Print();
