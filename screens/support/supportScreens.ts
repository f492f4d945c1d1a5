// Loaded together: see app/screens.ts.
export * from './help/MyHelpsItemScreen';
export * from './help/MyHelpsJobsDetailsScreen';
export * from './help/MyHelpsJobsScreen';
export * from './help/MyHelpsListArticlesScreen';
export * from './help/MyHelpsScreen';
export * from './requests/BugReportScreen';
export * from './requests/BugReportSuccessScreen';
export * from './requests/ContactCustomerServiceScreen';
export * from './requests/ContactCustomerServiceSuccessScreen';
export * from './tickets/TicketChatScreen';
export * from './tickets/TicketsScreen';
