import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';
import { useAuth } from '../services/AuthContext';
import { attempt } from '../services/attempt';
import type { JobRequest } from '../store/actions/jobRequest';
import { postedForms } from './postedForms';
import { keepDraft, keepVisitorsDraft } from './requestInProgress';

/** Keeps a form's answers when the app closes it, after a refusal or for a notification; and whenever it is asked to. */
export const useDraft = (request: JobRequest) => {
  const navigation = useContext(NavigationContext);
  const { userToken } = useAuth();
  // A customer whose session ends in the middle of the form is still its writer.
  const [wasSignedIn] = useState(userToken);
  const keep = () => attempt(() => (wasSignedIn || userToken ? keepDraft(request) : keepVisitorsDraft(request)));

  useEffect(() =>
    navigation?.addListener('beforeRemove', ({ data, target = '' }) => {
      if (data.action.type === 'NAVIGATE' && !postedForms.has(target)) void keep();
    }),
  );
  return keep;
};
