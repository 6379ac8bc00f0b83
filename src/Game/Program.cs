return App.Run("Larder Lane", "larder-lane", typeof(Program).Assembly, "Showroom", args);
