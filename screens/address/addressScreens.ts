// Loaded together: see app/screens.ts.
export * from './SearchAddressCityScreen';
export * from './SearchAddressManualScreen';
export * from './SearchAddressScreen';
