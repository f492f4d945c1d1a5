import {
  ButtonV2,
  FooterButtonContainer,
  KeyboardScrollView,
  normalizePx,
  PageContainer,
  spacing,
} from '@tornelo/tornelo-ui';
import { type ComponentProps, type ReactNode, useRef } from 'react';
import { type LayoutChangeEvent, type ScrollView, StyleSheet, View } from 'react-native';

interface StepPageProps {
  button: ComponentProps<typeof ButtonV2.Large>;
  children: ReactNode;
  /** The chosen day, and its hours: they stand last, and each new day brings them into view. */
  day?: string;
  hours?: ReactNode;
}

/** Their title and the wheel, or the grid's first rows. */
const HOURS_IN_VIEW = normalizePx(130);

/** What stands under the header of a date's screens: the content, and a button that stays in view. */
export const StepPage = ({ button, children, day, hours }: StepPageProps) => {
  const scrollView = useRef<Pick<ScrollView, 'scrollTo'>>(null);
  const view = useRef({ top: 0, height: 0, day });

  const revealHours = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (view.current.day === day) return;
    view.current.day = day;
    const y = layout.y + HOURS_IN_VIEW - view.current.height;
    if (y > view.current.top) scrollView.current?.scrollTo({ y });
  };

  return (
    <PageContainer>
      <KeyboardScrollView
        ref={scrollView}
        contentContainerStyle={styles.content}
        onLayout={({ nativeEvent }) => {
          view.current.height = nativeEvent.layout.height;
        }}
        onScroll={({ nativeEvent }) => {
          view.current.top = nativeEvent.contentOffset.y;
        }}
      >
        {children}
        {day && (
          <View key={day} onLayout={revealHours}>
            {hours}
          </View>
        )}
      </KeyboardScrollView>
      <FooterButtonContainer>
        <ButtonV2.Large block {...button} />
      </FooterButtonContainer>
    </PageContainer>
  );
};

const styles = StyleSheet.create({ content: { gap: spacing.m, paddingTop: spacing.m } });
