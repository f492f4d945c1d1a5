import { useEffect } from 'react';
import { SuccessPage } from '../../../../components/page/SuccessPage';
import { t } from '../../../../services/localizer';
import { close } from '../../../../services/navigation';
import type { ScreenProps } from '../../../../services/routeParams';
import { openRelation } from '../../relation/openRelation';
import { STEP_NAMES } from '../steps';

export const KavoroDirectSuccessAddRelationScreen = ({ route }: ScreenProps<'KavoroDirectSuccessAddRelation'>) => {
  // Going back must not find the button that would create and charge a second relation.
  useEffect(() => close('KavoroDirectInformation', 'KavoroDirectParagraphInfos', ...STEP_NAMES, 'WebView'), []);

  return (
    <SuccessPage
      title={t('kavoroDirect.successRelation.congratulation')}
      buttonTitle={t('kavoroDirect.messaging.seeRelation')}
      onPress={() => openRelation(route.params.relationId)}
    />
  );
};
