// phoneNumbers.ts is left out on purpose: it is heavy, and an import of this file would load it too.
export * from './abTestVersion';
export * from './analytics';
export * from './browserInfos';
export * from './cesuCodes';
export * from './checkIfExist';
export { initSentry } from './crashReports';
export * from './dates';
export * from './disabledDays';
export * from './distance';
export * from './hours';
export { getCurrentRoute, goBack, navigate, navigationRef, pop, popToTop } from './navigation';
export * from './pickers';
export * from './prices';
export * from './push';
export * from './resetLocalStorage';
export * from './scroll';
export * from './showAlert';
