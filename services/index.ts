// Nothing in the app imports this catalogue: whoever needs a service takes it from its own file, where it is explained.
// phoneNumbers.ts is left out on purpose: it is heavy, and an import of this file would load it too.
export * from './account/abTestVersion';
export * from './account/resetLocalStorage';
export * from './checkIfExist';
export * from './money/cesuCodes';
export * from './money/prices';
export { getCurrentRoute, goBack, navigate, navigationRef, pop, popToTop } from './navigation';
export * from './phone/browserInfos';
export * from './phone/pickers';
export * from './phone/push';
export * from './phone/scroll';
export * from './phone/showAlert';
export * from './places/distance';
export * from './reports/analytics';
export { initSentry } from './reports/crashReports';
export * from './time/dates';
export * from './time/disabledDays';
export * from './time/hours';
