import { report } from './reports/crashReports';

/** Runs a step that must not block the customer: a failure is reported and then ignored. */
export const attempt = async <Result>(step: () => Promise<Result> | Result): Promise<Result | undefined> => {
  try {
    return await step();
  } catch (error) {
    report(error);
  }
};
