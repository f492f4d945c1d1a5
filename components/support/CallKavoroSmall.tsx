import { List } from '@tornelo/tornelo-ui';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { CallRow, NewTicketRow } from './contactRows';

interface CallKavoroSmallProps {
  /** The line that is called. */
  type?: 'booking' | 'kavoro_direct';
  /** Offers to write too. */
  emailContact?: boolean;
  /** The style of the call row. */
  containerStyle?: StyleProp<ViewStyle>;
}

/** The ways to reach customer service. */
export const CallKavoroSmall = ({ type = 'kavoro_direct', emailContact, containerStyle }: CallKavoroSmallProps) => (
  <View>
    <List.Title.Heading title={emailContact ? 'Besoin d’une assistance ?' : 'Besoin d’une assistance téléphonique ?'} />
    {emailContact && <NewTicketRow divider />}
    <CallRow line={type} containerStyle={containerStyle} />
  </View>
);
