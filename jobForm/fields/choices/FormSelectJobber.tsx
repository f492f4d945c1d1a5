import { colors, Icon, List, NewDivider, Radio, Shape } from '@tornelo/tornelo-ui';
import { Fragment } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CARD_TEXT_START, CardJobberOffer } from '../../../components/cards/CardJobberOffer';
import { jobberProps } from '../../../components/cards/jobberProps';
import { t } from '../../../services/localizer';
import type { Jobber } from '../../../store/actions/jobber';

interface FormSelectJobberProps {
  /** Those who have worked for the customer before. */
  jobbers?: (Jobber & { external?: boolean })[];
  /** False means any jobber; no value means not answered yet. */
  selectedJobber?: Jobber | false | null;
  onChange: (jobber: Jobber | false) => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Asks for everybody's offers, or for one of the customer's former jobbers alone. */
export const FormSelectJobber = ({ jobbers = [], selectedJobber, onChange, containerStyle }: FormSelectJobberProps) => (
  <View role="radiogroup" style={containerStyle}>
    <List.Compact
      role="radio"
      aria-checked={selectedJobber === false}
      title={t('formSelectJobber.no')}
      onPress={() => onChange(false)}
      chevron={false}
      divider
      LeftComponent={
        <Shape.Circle.Medium containerStyle={styles.everybody}>
          <Icon name="user" size="large" color="white" />
        </Shape.Circle.Medium>
      }
      RightComponent={<Radio selected={selectedJobber === false} />}
      override={{ Title: { fontWeight: 'medium' }, Divider: { artworkSize: CARD_TEXT_START } }}
    />
    <List.Title.Heading title={t('formSelectJobber.yourJobber', { count: jobbers.length })} />
    {jobbers.map((jobber) => {
      const selected = !!selectedJobber && selectedJobber.id === jobber.id;
      return (
        <Fragment key={jobber.id}>
          <CardJobberOffer
            role="radio"
            aria-checked={selected}
            {...jobberProps(jobber)}
            external={jobber.external}
            showPrice={false}
            RightComponent={<Radio selected={selected} />}
            onPress={() => onChange(jobber)}
          />
          <NewDivider.Semi artworkSize={CARD_TEXT_START} />
        </Fragment>
      );
    })}
  </View>
);

const styles = StyleSheet.create({ everybody: { backgroundColor: colors.gray400 } });
