export interface JobParams {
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
