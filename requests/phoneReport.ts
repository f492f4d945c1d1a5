import { phoneModel } from '../services/platform/device';
import { platformName } from '../services/platform/platformName';
import { appVersion, buildNumber } from '../services/settings';
import { API_VERSION } from './client';

/** The app and the phone that a message to customer service comes from. */
export const phoneReport = () => ({
  app: 'customer',
  app_version: `${appVersion}.${buildNumber}`,
  api_version: API_VERSION,
  platform: platformName,
  ...phoneModel(),
});
