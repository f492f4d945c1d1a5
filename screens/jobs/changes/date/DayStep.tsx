import { normalizePx, spacing } from '@tornelo/tornelo-ui';
import { type ReactNode, useRef } from 'react';
import { type LayoutChangeEvent, type ScrollView, StyleSheet, View } from 'react-native';
import { FlowStep, type FlowStepProps } from '../../../../components/page/FlowStep';

interface DayStepProps extends Pick<FlowStepProps, 'button' | 'children'> {
  day: string | undefined;
  hours: ReactNode;
}

/** The height to scroll into view: the hours' title and the wheel, or the grid's first rows. */
const HOURS_IN_VIEW = normalizePx(130);

/** A step with a calendar. The chosen day's hours stand last, and each new day scrolls them into view. */
export const DayStep = ({ button, children, day, hours }: DayStepProps) => {
  const scrollView = useRef<Pick<ScrollView, 'scrollTo'>>(null);
  const view = useRef({ top: 0, height: 0, day });

  const revealHours = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (view.current.day === day) return;
    view.current.day = day;
    const y = layout.y + HOURS_IN_VIEW - view.current.height;
    if (y > view.current.top) scrollView.current?.scrollTo({ y });
  };

  return (
    <FlowStep
      button={button}
      scrollView={{
        ref: scrollView,
        contentContainerStyle: styles.content,
        onLayout: ({ nativeEvent }) => {
          view.current.height = nativeEvent.layout.height;
        },
        onScroll: ({ nativeEvent }) => {
          view.current.top = nativeEvent.contentOffset.y;
        },
      }}
    >
      {children}
      {day && (
        <View key={day} onLayout={revealHours}>
          {hours}
        </View>
      )}
    </FlowStep>
  );
};

const styles = StyleSheet.create({ content: { gap: spacing.m, paddingTop: spacing.m, paddingBottom: 0 } });
