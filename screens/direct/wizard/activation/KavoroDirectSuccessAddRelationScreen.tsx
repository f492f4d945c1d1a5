import { useEffect } from 'react';
import { SuccessPage } from '../../../../components/page/SuccessPage';
import { t } from '../../../../services/localizer';
import type { ScreenProps } from '../../../../services/routeParams';
import { openRelation } from '../../relation/openRelation';
import { closeWizard } from '../steps';

export const KavoroDirectSuccessAddRelationScreen = ({ route }: ScreenProps<'KavoroDirectSuccessAddRelation'>) => {
  // For who comes from the bank's page, which knows nothing of the wizard below it.
  useEffect(closeWizard, []);

  return (
    <SuccessPage
      title={t('kavoroDirect.successRelation.congratulation')}
      buttonTitle={t('kavoroDirect.messaging.seeRelation')}
      onPress={() => openRelation(route.params.relationId)}
    />
  );
};
