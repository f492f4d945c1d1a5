import {
  Body16,
  BottomModal,
  type BottomModalHandle,
  ButtonV2,
  colors,
  Icon,
  normalizePx,
  Pressable,
  radius,
  spacing,
} from '@tornelo/tornelo-ui';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '../../../services/localizer';
import { dateToDefaultFormat, dayOf, isPassedDate } from '../../../services/time/dates';
import { useHour } from '../../../services/time/useHour';
import { Calendar } from './Calendar';
import { markPeriod } from './markedDates';

interface MultipleDateSelectorProps {
  /** "YYYY-MM-DD", like every date here. */
  startDate?: string | null;
  end_date?: string | null;
  onStartChange: (date: string | null) => void;
  onEndChange: (date: string | null) => void;
  title?: string;
}

interface DateBoxProps {
  date?: string | null;
  placeholder: string;
  onPress: () => void;
}

const DateBox = ({ date, placeholder, onPress }: DateBoxProps) => {
  const shown = date && dayOf(date).format('DD/MM/YYYY');
  return (
    <Pressable
      onPress={onPress}
      accessibilityLabel={[placeholder, shown].filter(Boolean).join(', ')}
      containerStyle={styles.box}
    >
      <Icon name="calendar" size="large" color={shown ? 'primary500' : 'muted'} />
      <Body16 numberOfLines={1} fontWeight={shown ? 'semibold' : 'regular'} color={shown ? 'body' : 'muted'}>
        {shown || placeholder}
      </Body16>
    </Pressable>
  );
};

/** The first and the last day of a period. */
export const MultipleDateSelector = ({
  startDate,
  end_date,
  onStartChange,
  onEndChange,
  title,
}: MultipleDateSelectorProps) => {
  'use no memo';
  useHour();
  const sheet = useRef<BottomModalHandle>(null);
  const open = () => sheet.current?.open();

  /** Nothing can begin on a day that has passed since it was chosen. */
  const hasStart = Boolean(startDate && !isPassedDate(startDate));

  const choose = (date: string) => {
    if (hasStart && !end_date && date >= startDate!) return onEndChange(date);
    onStartChange(date);
    // A new period begins.
    if (startDate || end_date) onEndChange(null);
  };

  return (
    <View style={styles.selector}>
      {title ? <Body16 color="muted">{title}</Body16> : null}
      <View style={styles.boxes}>
        <DateBox date={startDate} placeholder={t('multipleDateSelector.fromPlaceholder')} onPress={open} />
        <Icon name="arrow-right" size="medium" color="muted" />
        <DateBox date={end_date} placeholder={t('multipleDateSelector.toPlaceholder')} onPress={open} />
      </View>
      <BottomModal
        ref={sheet}
        title={t(hasStart ? 'multipleDateSelector.selectEndDate' : 'multipleDateSelector.selectStartDate')}
      >
        <Calendar
          current={startDate ?? undefined}
          minDate={dateToDefaultFormat(dayOf())}
          markedDates={markPeriod(startDate, end_date ?? startDate)}
          onDayPress={({ dateString }) => choose(dateString)}
        />
        <ButtonV2.Large
          block
          title={t('common.validate')}
          disabled={!startDate || !end_date}
          onPress={() => sheet.current?.close()}
          containerStyle={styles.validate}
        />
      </BottomModal>
    </View>
  );
};

const styles = StyleSheet.create({
  selector: { paddingHorizontal: spacing.m, gap: spacing.s },
  boxes: { flexDirection: 'row', alignItems: 'center', gap: spacing.s },
  box: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s,
    height: normalizePx(56),
    paddingHorizontal: spacing.s,
    borderRadius: radius.small,
    backgroundColor: colors.gray50,
  },
  validate: { marginTop: spacing.s, marginHorizontal: spacing.m },
});
