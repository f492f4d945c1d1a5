import {
  Avatar,
  Body14,
  Body16,
  colors,
  drawSlot,
  NewDivider,
  normalizePx,
  Pressable,
  Shape,
  type Slot,
  spacing,
} from '@tornelo/tornelo-ui';
import { StyleSheet, View } from 'react-native';

interface ContactItemProps {
  firstName?: string;
  lastName?: string;
  phone?: string;
  avatar?: string;
  /** Given for a row that can be ticked. */
  checked?: boolean;
  RightComponent?: Slot;
  onPress?: () => void;
}

/** A friend, or a contact who may become one. */
export const ContactItem = ({
  firstName,
  lastName,
  phone,
  avatar,
  checked,
  RightComponent,
  onPress,
}: ContactItemProps) => {
  const names = [firstName, lastName].flatMap((name) => name || []);
  const checkbox = checked !== undefined && ({ role: 'checkbox', 'aria-checked': checked } as const);
  return (
    <View>
      <Pressable {...checkbox} onPress={onPress} containerStyle={styles.row}>
        <View aria-hidden>
          {avatar ? (
            <Avatar uri={avatar} name={firstName} size={normalizePx(48)} />
          ) : (
            <Shape.Circle.Medium containerStyle={styles.initials}>
              <Body16 color="white" fontWeight="medium">
                {names.map(([initial]) => initial).join('')}
              </Body16>
            </Shape.Circle.Medium>
          )}
        </View>
        <View style={styles.texts}>
          <Body16 fontWeight="medium" numberOfLines={1}>
            {names.join(' ')}
          </Body16>
          {phone ? (
            <Body14 color="gray600" numberOfLines={1}>
              {phone}
            </Body14>
          ) : null}
        </View>
        {drawSlot(RightComponent)}
      </Pressable>
      <NewDivider.Cell artworkSize={normalizePx(48) + 2 * spacing.m} />
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    minHeight: normalizePx(64),
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.m,
    paddingHorizontal: spacing.m,
  },
  initials: { backgroundColor: colors.gray600 },
  texts: { flex: 1 },
});
