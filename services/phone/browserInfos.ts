import { languageTag } from '@tornelo/tornelo-ui';
import { Dimensions } from 'react-native';
import { userAgent } from '../platform/device';
import { now } from '../time/clock';

const { height, width } = Dimensions.get('window');

/** A language and a region: the payment provider refuses more, such as "zh-Hans-FR" or "en-GB-oxendict". */
const LANGUAGE = languageTag().match(/^[a-z]+|-[A-Z]{2}\b/g);

/** What a bank wants to know about the device before it checks a card payment. */
export const BROWSER_INFOS = {
  JavaEnabled: true,
  Language: LANGUAGE?.join(''),
  ColorDepth: 24,
  // 3-D Secure takes whole numbers only, and Android's sizes in points have decimals.
  ScreenHeight: Math.round(height),
  ScreenWidth: Math.round(width),
  TimeZoneOffset: now().getTimezoneOffset(),
  UserAgent: undefined as string | undefined,
};

// On phones the user agent arrives asynchronously, long before any payment.
userAgent().then(
  (text) => {
    BROWSER_INFOS.UserAgent = text;
  },
  () => {},
);
