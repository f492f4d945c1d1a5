import { loadPhoneLibrary, NewHeader, PageContainer } from '@tornelo/tornelo-ui';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingAnimation } from '../../components/page/LoadingAnimation';
import { formOf } from '../../jobForm/CategoriesDictionaryBeta';
import { type InitialValues, initialValuesOf, type NewJobAnswer } from '../../jobForm/initialValues';
import { JobFormFlow } from '../../jobForm/JobFormFlow';
import { takeInterrupted } from '../../jobForm/requestInProgress';
import { get } from '../../requests/Api';
import { useAuth } from '../../services/AuthContext';
import { attempt } from '../../services/attempt';
import { report } from '../../services/crashReports';
import { failureOf } from '../../services/failure';
import { Localizer, t } from '../../services/localizer';
import { screenMark } from '../../services/navigation';
import type { ParamsOf } from '../../services/routeParams';
import { useDispatch } from '../../store/useDispatch';

interface JobFormBetaScreenProps {
  route: { params: ParamsOf<'JobFormBeta'> };
}

/** Describes a need: what the marketplace knows already is filled in. */
export const JobFormBetaScreen = ({ route: { params } }: JobFormBetaScreenProps) => {
  const { userToken } = useAuth();
  const dispatch = useDispatch();
  const [initialValues, setInitialValues] = useState<InitialValues>();
  const categoryId = Number(params.categoryId);
  const form = formOf(params.categoryId);

  const load = async () => {
    const leave = screenMark();
    const giveUp = (error: string) => {
      dispatch({ type: 'DISPATCH_ERROR', error });
      leave();
    };
    if (!form) return giveUp(t('alert.error'));
    const interrupted = takeInterrupted(categoryId);
    // Who comes with other words or an earlier request doesn't go on with the interrupted one.
    const isAnew = params.search || params.previousJobId;
    const savedData = params.savedData ?? (isAnew ? undefined : interrupted);
    try {
      const asked = get<NewJobAnswer>('/jobs/new', {
        category: categoryId,
        previous_job_id: params.previousJobId,
        country: userToken ? undefined : Localizer.country,
        version: form.version,
        category_origin_id: params.categoryOriginId,
      });
      const [{ data }] = await Promise.all([asked, attempt(loadPhoneLibrary)]);
      setInitialValues(initialValuesOf(data.data, { ...params, savedData, categoryId }));
    } catch (error) {
      void report(error);
      giveUp(failureOf(error).message);
    }
  };
  useEffect(() => {
    void load();
  }, []);

  if (form && initialValues) return <JobFormFlow form={form} initialValues={initialValues} />;
  return (
    <PageContainer>
      <NewHeader.Flow percent={0} />
      <View style={styles.waiting}>
        <LoadingAnimation />
      </View>
    </PageContainer>
  );
};

const styles = StyleSheet.create({ waiting: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
