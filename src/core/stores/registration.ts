// Modules load when they are first used. These stores outlive the app, and whoever asks one first must find what
// the traveller left there, so they begin to read their entries now.
import '../services/betaFeatures/betaFeaturesStore';
import './attributionStore';
import './consentStore';
import './dailyDealsStore';
import './favouritesStore';
import './flashSalesStore';
import './recentSearchesStore';
import './searchStore';
