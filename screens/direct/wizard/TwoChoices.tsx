import { Selectable, spacing } from '@tornelo/tornelo-ui';
import { StyleSheet, View } from 'react-native';

interface TwoChoicesProps {
  /** What true and false are called. */
  titles: [string, string];
  value?: boolean | null;
  onChange: (value: boolean) => void;
}

export const TwoChoices = ({ titles, value, onChange }: TwoChoicesProps) => (
  <View role="radiogroup" style={styles.choices}>
    {[true, false].map((choice, index) => (
      <Selectable
        key={titles[index]}
        title={titles[index]}
        size="large"
        width="100%"
        selected={value === choice}
        onPress={() => onChange(choice)}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  choices: { paddingHorizontal: spacing.m, paddingVertical: spacing.s, gap: spacing.sm },
});
