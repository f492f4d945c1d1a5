import { loadPhoneLibrary, NewHeader, PageContainer } from '@tornelo/tornelo-ui';
import { useState } from 'react';
import { Unloaded } from '../../components/page/Unloaded';
import { useAnswer } from '../../components/page/useAnswer';
import { useHandBack } from '../../components/page/useHandBack';
import { usePageTitle } from '../../components/page/usePageTitle';
import { formOf } from '../../jobForm/CategoriesDictionaryBeta';
import { type InitialValues, initialValuesOf, type NewJobAnswer } from '../../jobForm/initialValues';
import { JobFormFlow } from '../../jobForm/JobFormFlow';
import { takeInterrupted } from '../../jobForm/requestInProgress';
import { get } from '../../requests/Api';
import { useAuth } from '../../services/AuthContext';
import { attempt } from '../../services/attempt';
import { report } from '../../services/crashReports';
import { failureOf } from '../../services/failure';
import { codeText, Localizer } from '../../services/localizer';
import { goBack } from '../../services/navigation';
import type { ScreenProps } from '../../services/routeParams';
import { useDispatch } from '../../store/useDispatch';

/** Describes a need: what the marketplace knows already is filled in. */
export const JobFormBetaScreen = ({ route: { params } }: ScreenProps<'JobFormBeta'>) => {
  const { userToken } = useAuth();
  const dispatch = useDispatch();
  const categoryId = Number(params.categoryId);
  const form = formOf(params.categoryId);
  const leave = useHandBack<void>(undefined);
  const [initialValues, setInitialValues] = useState<InitialValues>();
  usePageTitle(codeText(`categories.${categoryId}.name`));

  const ask = async () => {
    if (!form) throw new Error(`Category ${categoryId} has no form`);
    const asked = get<NewJobAnswer>('/jobs/new', {
      category: categoryId,
      previous_job_id: params.previousJobId,
      country: userToken ? undefined : Localizer.country,
      version: form.version,
      category_origin_id: params.categoryOriginId,
    });
    const [answer] = await Promise.all([asked, attempt(loadPhoneLibrary)]);
    return answer;
  };
  const load = useAnswer(ask, {
    onAnswer: (answer) => {
      const interrupted = takeInterrupted(categoryId);
      const savedData = params.savedData ?? (params.search || params.previousJobId ? undefined : interrupted);
      setInitialValues(initialValuesOf(answer, { ...params, savedData, categoryId }));
    },
    onError: (error) => {
      void report(error);
      dispatch({ type: 'DISPATCH_ERROR', error: failureOf(error).message });
      leave();
    },
  });

  if (form && initialValues) return <JobFormFlow form={form} initialValues={initialValues} />;
  return (
    <PageContainer>
      <NewHeader.Flow percent={0} goBack={goBack} />
      <Unloaded load={load} />
    </PageContainer>
  );
};
