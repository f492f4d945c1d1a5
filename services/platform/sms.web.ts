import type * as phone from './sms';

export const composeSms: typeof phone.composeSms = async (numbers, message) => {
  const recipients = numbers.map((number) => number.replace(/[^\d+]/g, '')).join(',');
  window.open(`sms:${recipients}?body=${encodeURIComponent(message)}`, '_self');
  return true;
};
