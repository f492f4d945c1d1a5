import { List } from '@tornelo/tornelo-ui';
import type { StyleProp, ViewStyle } from 'react-native';
import { useAuth } from '../../services/account/AuthContext';
import { t } from '../../services/localizer';
import { navigate } from '../../services/navigation';
import { IconDisc } from '../labels/IconDisc';
import { type SavLine, useSavPhoneNumber } from './useSavPhoneNumber';

const Title = { color: 'primary500', fontWeight: 'medium' } as const;

const openForm = () => navigate('ContactCustomerService');

/** Opens a new support request. A visitor signs in first. */
export const NewTicketRow = ({ divider }: { divider?: boolean }) => {
  const { userToken } = useAuth();
  return (
    <List.Compact
      title={t('contact.newTicket')}
      LeftComponent={<IconDisc icon="envelope" />}
      chevron={false}
      divider={divider}
      override={{ Title, Divider: { type: 'semi' } }}
      onPress={userToken ? openForm : () => navigate('LoginRegisterNavigator', { redirect: openForm })}
    />
  );
};

/** Calls customer service, and says when it answers. */
export const CallRow = ({ line, containerStyle }: { line: SavLine; containerStyle?: StyleProp<ViewStyle> }) => {
  const { callSav } = useSavPhoneNumber();
  return (
    <List.Large
      title={t('contact.callSav')}
      subtitle={t(line === 'booking' ? 'contact.savBookingAvailableAt' : 'contact.savAvailableAt')}
      LeftComponent={<IconDisc icon="phone" />}
      chevron={false}
      override={{ Title }}
      containerStyle={containerStyle}
      onPress={() => callSav(line)}
    />
  );
};
