import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ContinueJobRequest } from '../../components/home/ContinueJobRequest';
import { dropDraft, type JobRequestDraft, readDraft } from '../../jobForm/requestInProgress';
import { isPassedDate } from '../../services/dates';
import { codeText } from '../../services/localizer';
import { navigate } from '../../services/navigation';
import { ComingSoonScreen } from '../ComingSoonScreen';

const resume = (draft: JobRequestDraft) => {
  const isPast = draft.date && isPassedDate(draft.date);
  const savedData = isPast ? { ...draft, date: null, end_date: null } : draft;
  navigate('JobFormBeta', { categoryId: draft.category, savedData });
};

/** The home tab. So far it brings back the request that was left unfinished. */
export const MainPageScreen = () => {
  const [draft, setDraft] = useState<JobRequestDraft | null>(null);
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) readDraft().then(setDraft);
  }, [isFocused]);

  const discard = () => {
    setDraft(null);
    void dropDraft();
  };
  return (
    <ComingSoonScreen>
      {draft && (
        <ContinueJobRequest
          jobTitle={draft.title || codeText(`categories.${draft.category}.name`)}
          onPress={() => resume(draft)}
          onClose={discard}
        />
      )}
    </ComingSoonScreen>
  );
};
