// Loaded together: see app/screens.ts.
export * from './MenuNotLoggedScreen';
export * from './MenuScreen';
