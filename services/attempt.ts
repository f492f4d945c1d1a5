import { report } from './crashReports';

/** For a step that the customer must not be held up by: its failure is reported, and life goes on without it. */
export const attempt = async <Result>(step: () => Promise<Result> | Result): Promise<Result | undefined> => {
  try {
    return await step();
  } catch (error) {
    report(error);
  }
};
