import { storeData } from '@tornelo/tornelo-ui';
import { sendEvent } from '../platform/analytics';
import * as platform from '../platform/platformName';
import { EVENTS, logEvent, logEventWithProperties } from './analytics';

jest.mock('../platform/platformName', () => ({ __esModule: true, platformName: 'ios' }));
jest.mock('../platform/analytics', () => ({ sendEvent: jest.fn() }));

const sent = jest.mocked(sendEvent);
beforeEach(() => sent.mockReset());

test.each([
  ['ios', undefined, 0],
  ['ios', false, 0],
  ['ios', 'true', 0],
  ['ios', true, 1],
  ['android', false, 1],
] as const)('on %s with the consent %s', async (phone, consent, times) => {
  jest.replaceProperty(platform, 'platformName', phone);
  await storeData('trackingPermission', consent);
  await logEvent(EVENTS.press_home_trust_pricing);
  expect(sent).toHaveBeenCalledTimes(times);
});

test('an event takes its properties along, and its failure stays its own', async () => {
  jest.replaceProperty(platform, 'platformName', 'android');
  sent.mockRejectedValue(new Error('no native side'));
  await expect(logEventWithProperties(EVENTS.book_booking_page, { abTest: 2 })).resolves.toBeUndefined();
  expect(sent).toHaveBeenCalledWith(expect.anything(), 'book_booking_page', { abTest: 2 });
});
