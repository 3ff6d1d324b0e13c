import 'react-native-get-random-values';
import { registerRootComponent } from 'expo';
import { App } from './src/app/App';
import { getStartedApp } from './src/app/start';

// Its requests are on their way while the first frame is drawn.
void getStartedApp();
registerRootComponent(App);
