// Loaded together: see app/screens.ts.
export * from './extraHours/MyJobConfirmPaymentScreen';
export * from './offer/BookJobberScreen';
