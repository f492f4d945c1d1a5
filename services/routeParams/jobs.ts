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
    /** Chooses the cover to show while the request loads. */
    categoryId?: number;
    subCategoryId?: number;
    /** The vertical position of the pressed card. */
    py?: number;
    withTransitionAnimation?: boolean;
  };
}
