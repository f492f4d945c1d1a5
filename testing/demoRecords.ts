import { get } from '../requests/Api';
import type { DiscussionList } from '../store/actions/discussions';
import type { JobList } from '../store/actions/jobs';

/** The signed-in customer's request of that title, as the stand-in has it now. */
export const jobTitled = async (title: string) => {
  const { active_jobs, done_jobs } = (await get<JobList>('/jobs', { per_page: 50 })).data.data;
  return [...active_jobs, ...done_jobs].find((job) => job.title === title)!.job_item_long;
};

/** The current discussion about that request in which something was said last. */
export const discussionAbout = async (title: string) => {
  const { discussions } = (await get<DiscussionList>('/discussions')).data.data;
  return discussions.find(({ discussable_title }) => discussable_title === title)!;
};
