export interface SupportParams {
  MyHelpsJobsDetails: { jobId: number };
}
