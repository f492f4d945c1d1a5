import { type ComponentPropsWithRef, useState } from 'react';
import { AppState, Image } from 'react-native';

const failed = new Set<() => void>();

export const retryPictures = () => {
  for (const retry of failed) retry();
  failed.clear();
};

AppState.addEventListener('change', (state) => state === 'active' && retryPictures());

/** React Native for iOS never loads an address again that has failed: the picture has to be mounted anew. */
export const OnlinePicture = (props: ComponentPropsWithRef<typeof Image>) => {
  const [tries, setTries] = useState(0);
  return <Image key={tries} {...props} onError={() => failed.add(() => setTries(tries + 1))} />;
};
