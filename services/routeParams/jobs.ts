import type { ShownJobber } from '../../store/actions/jobber';

export interface JobParams {
  JobberProfile: {
    jobber: ShownJobber;
    jobberId: number;
    /** Goes on to the booking. */
    onPress?: () => void;
  };
  MyJobDetails: {
    jobId: number;
    jobName?: string;
    askForNotification?: boolean;
    /** Whose picture shows before the request itself is there. */
    categoryId?: number;
    subCategoryId?: number;
    /** Where the card stood that was pressed. */
    py?: number;
    withTransitionAnimation?: boolean;
  };
}
