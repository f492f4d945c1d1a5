import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';

// Cheap on purpose: tests sign up hundreds of customers, and nothing here outlives the process.
const hash = (password: string, salt: string) => scryptSync(password, salt, 32, { cost: 1024 });

export const hashPassword = (password: string) => {
  const salt = randomBytes(16).toString('hex');
  return `${salt}:${hash(password, salt).toString('hex')}`;
};

export const isPassword = (password: unknown, stored: string) => {
  const [salt = '', hashed = ''] = stored.split(':');
  return typeof password === 'string' && timingSafeEqual(hash(password, salt), Buffer.from(hashed, 'hex'));
};
