import { DialogHost, fingerNotes } from '@tornelo/tornelo-ui';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Provider } from 'react-redux';
import { keepLaunchScreen } from '../services/platform/launchScreen';
import { allowMouseDrag } from '../services/platform/mouseDrag';
import { allowPageScroll } from '../services/platform/pageScroll';
import { store } from '../store/store';
import { RedirectNavigator } from './RedirectNavigator';
import { ScreenBoundary } from './ScreenBoundary';
import { type Start, startUp, whoStarts } from './startUp';

keepLaunchScreen();
allowMouseDrag();
allowPageScroll();

export const App = () => {
  const [start, setStart] = useState<Start>();
  useEffect(() => {
    startUp().then(setStart);
  }, []);

  // The launch screen stays up until the first screen is ready.
  if (!start) return null;
  return (
    <Provider store={store}>
      <ScreenBoundary beforeRetry={() => whoStarts().then(setStart)}>
        <View style={{ flex: 1 }} {...fingerNotes}>
          <RedirectNavigator {...start} />
          <DialogHost />
        </View>
      </ScreenBoundary>
    </Provider>
  );
};
