// Loaded together: see app/screens.ts.
export * from './date/ChangeDateHourFlowOnboardingScreen';
export * from './date/ChangeDateHourFlowScreen';
export * from './date/MyJobDetailsEditDateScreen';
export * from './jobber/MyJobEditJobberCancelScreen';
export * from './jobber/MyJobEditJobberChangeScreen';
export * from './jobber/MyJobEditJobberChoiceScreen';
export * from './jobber/MyJobEditJobberScreen';
export * from './request/MyJobDetailsCloseScreen';
export * from './request/MyJobsDetailsMoreScreen';
