import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useState } from 'react';
import { useAuth } from '../services/AuthContext';
import { attempt } from '../services/attempt';
import type { JobRequest } from '../store/actions/jobRequest';
import { openFormKey, postedForms } from './postedForms';
import { keepDraft, keepVisitorsDraft } from './requestInProgress';

/** Keeps a form's answers when the app itself closes it, and whenever the function that it gives is called. */
export const useDraft = (request: JobRequest) => {
  const navigation = useContext(NavigationContext);
  const key = useContext(NavigationRouteContext)?.key ?? '';
  const { userToken } = useAuth();
  // A customer whose session ends in the middle of the form is still its writer.
  const [wasSignedIn] = useState(userToken);
  const keep = () => attempt(() => (wasSignedIn || userToken ? keepDraft(request) : keepVisitorsDraft(request)));
  const onClosedByApp = useEffectEvent(() => {
    if (!postedForms.has(key)) void keep();
  });

  useEffect(() => {
    // A refusal or a notification leads elsewhere.
    const stopListening = navigation?.addListener('beforeRemove', ({ data }) => {
      if (data.action.type === 'NAVIGATE') onClosedByApp();
    });
    return () => {
      stopListening?.();
      // The route stays without this form: a link has opened another category in it, or the form has crashed.
      if (openFormKey() === key) onClosedByApp();
    };
  }, []);
  return keep;
};
