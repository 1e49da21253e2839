// The order counts: colours, fonts and day names are computed from the configuration and the texts while modules load.
import 'react-native-gesture-handler';
import './src/i18n';
import './src/app/register';
