// Loaded together: see app/screens.ts.
export * from './DiscussionsNotLoggedScreen';
export * from './DiscussionsScreen';
export * from './MyJobsNotLoggedScreen';
export * from './MyJobsScreen';
