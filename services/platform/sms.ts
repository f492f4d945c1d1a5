import { sendSMSAsync } from 'expo-sms';

/** Opens the SMS composer, and tells whether the message left. Android never knows: handing it over counts. */
export const composeSms = async (numbers: string[], message: string) =>
  (await sendSMSAsync(numbers, message)).result !== 'cancelled';
