import { colors, Icon, type IconName, List, Shape } from '@tornelo/tornelo-ui';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { t } from '../../services/localizer';
import { navigate } from '../../services/navigation';
import { useSavPhoneNumber } from './useSavPhoneNumber';

interface CallKavoroSmallProps {
  /** The line that is called. */
  type?: 'booking' | 'kavoro_direct';
  /** Offers to write too. */
  emailContact?: boolean;
  /** Of the row that calls. */
  containerStyle?: StyleProp<ViewStyle>;
}

const Title = { color: 'primary500', fontWeight: 'medium' } as const;

/** The ways to reach customer service. */
export const CallKavoroSmall = ({ type = 'kavoro_direct', emailContact, containerStyle }: CallKavoroSmallProps) => {
  const { callSav } = useSavPhoneNumber();
  return (
    <View>
      <List.Title.Heading
        title={emailContact ? 'Besoin d’une assistance ?' : 'Besoin d’une assistance téléphonique ?'}
      />
      {emailContact && (
        <List.Compact
          title={t('contact.newTicket')}
          LeftComponent={<Disc icon="envelope" />}
          chevron={false}
          divider
          override={{ Title, Divider: { type: 'semi' } }}
          onPress={() => navigate('ContactCustomerService')}
        />
      )}
      <List.Large
        title={t('contact.callSav')}
        subtitle={t(type === 'booking' ? 'contact.savBookingAvailableAt' : 'contact.savAvailableAt')}
        LeftComponent={<Disc icon="phone" />}
        chevron={false}
        override={{ Title }}
        containerStyle={containerStyle}
        onPress={() => callSav(type)}
      />
    </View>
  );
};

const Disc = ({ icon }: { icon: IconName }) => (
  <Shape.Circle.Medium containerStyle={{ backgroundColor: colors.primary50 }}>
    <Icon name={icon} size="xlarge" color="primary500" />
  </Shape.Circle.Medium>
);
