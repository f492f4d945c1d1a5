import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { dropDraft, type JobRequestDraft, readDraft } from '../../jobForm/requestInProgress';
import { isPassedDate } from '../../services/dates';
import { navigate } from '../../services/navigation';

export const resumeDraft = (draft: JobRequestDraft) => {
  const isPast = draft.date && isPassedDate(draft.date);
  const savedData = isPast ? { ...draft, date: null, end_date: null } : draft;
  navigate('JobFormBeta', { categoryId: draft.category, savedData });
};

/** The request that was left unfinished: undefined until the device has been asked, null if there is none. */
export const useSavedDraft = () => {
  const [draft, setDraft] = useState<JobRequestDraft | null>();
  const isFocused = useIsFocused();
  const isUnread = draft === undefined;
  useEffect(() => {
    if (isFocused || isUnread) readDraft().then(setDraft);
  }, [isFocused]);

  const discard = () => {
    setDraft(null);
    void dropDraft();
  };
  return [draft, discard] as const;
};
