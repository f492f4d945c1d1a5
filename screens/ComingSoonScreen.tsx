import { useNavigation, useRoute } from '@react-navigation/native';
import { Body16, ButtonV2, H3, Header, normalizePx, PageContainer, spacing } from '@tornelo/tornelo-ui';
import type { ReactNode } from 'react';
import { Image, ScrollView, StyleSheet } from 'react-native';
import picture from '../assets/pictures/comingSoon.png';
import { t } from '../services/localizer';
import { isTab } from '../services/routes';

interface ComingSoonScreenProps {
  /** What the page can do already. */
  children?: ReactNode;
}

/** Stands in for a page that is still being made. */
export const ComingSoonScreen = ({ children }: ComingSoonScreenProps) => {
  const navigation = useNavigation();
  const route = useRoute();
  // From a tab, going back would only change the tab.
  const canLeave = !isTab(route.name) && navigation.canGoBack();
  return (
    <PageContainer>
      <Header showLeftArrow={canLeave} goBack={navigation.goBack} />
      {children}
      <ScrollView contentContainerStyle={styles.content}>
        <Image source={picture} style={styles.picture} />
        <H3 role="heading" textAlign="center">
          {t('comingSoon.title')}
        </H3>
        <Body16 isParagraph color="muted" textAlign="center" style={styles.description}>
          {t('comingSoon.description')}
        </Body16>
        {canLeave && (
          <ButtonV2.Medium
            type="secondary"
            title={t('comingSoon.back')}
            onPress={navigation.goBack}
            containerStyle={styles.back}
          />
        )}
      </ScrollView>
    </PageContainer>
  );
};

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: spacing.m,
    paddingBottom: spacing.xl,
  },
  picture: { width: normalizePx(220), height: normalizePx(180), marginBottom: spacing.ml },
  description: { maxWidth: normalizePx(320), marginTop: spacing.s },
  back: { marginTop: spacing.ml },
});
