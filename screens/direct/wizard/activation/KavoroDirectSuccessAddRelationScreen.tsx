import { useEffect } from 'react';
import { SuccessPage } from '../../../../components/page/SuccessPage';
import { t } from '../../../../services/localizer';
import type { ScreenProps } from '../../../../services/routeParams';
import { useDispatch } from '../../../../store/useDispatch';
import { openRelation } from '../../relation/openRelation';
import { closeWizard } from '../steps';

export const KavoroDirectSuccessAddRelationScreen = ({ route }: ScreenProps<'KavoroDirectSuccessAddRelation'>) => {
  const dispatch = useDispatch();
  useEffect(() => {
    // For who comes from the bank's page, which knows nothing of the wizard below it.
    closeWizard();
    // The way back leads through the list.
    dispatch({ type: 'GET_KAVORO_DIRECT_RELATION', afterChange: 'drop' });
  }, []);

  return (
    <SuccessPage
      title={t('kavoroDirect.successRelation.congratulation')}
      buttonTitle={t('kavoroDirect.messaging.seeRelation')}
      onPress={() => openRelation(route.params.relationId)}
    />
  );
};
