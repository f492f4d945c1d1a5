import type * as phone from './crashReports';

export const startCrashReports: typeof phone.startCrashReports = async () => {};
export const sendReport: typeof phone.sendReport = async () => {};
