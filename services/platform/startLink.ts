import { Linking } from 'react-native';
import { urgentWait } from './urgentWait';

/** Left to itself, React Navigation waits only 150 ms: too little for a busy phone. */
const LONGEST_WAIT = 3000;

/** The link that started the app. */
export const startLink = () => Promise.race([Linking.getInitialURL(), urgentWait(LONGEST_WAIT).then(() => null)]);
