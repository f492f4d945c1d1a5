import { Body16, ButtonV2, PageContainer, spacing } from '@tornelo/tornelo-ui';
import { Component, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { report } from '../services/crashReports';
import { t } from '../services/localizer';

/** A screen that breaks, or whose code doesn't arrive, leaves the others standing. */
export class ScreenBoundary extends Component<{ children: ReactNode }> {
  state = { broken: false };

  static getDerivedStateFromError = () => ({ broken: true });

  componentDidCatch(error: unknown) {
    report(error);
  }

  retry = () => this.setState({ broken: false });

  render() {
    if (!this.state.broken) return this.props.children;
    return (
      <PageContainer style={styles.page}>
        <Body16 textAlign="center">{t('lostScreen.title')}</Body16>
        <ButtonV2.Medium type="secondary" title={t('lostScreen.retry')} onPress={this.retry} />
      </PageContainer>
    );
  }
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center', gap: spacing.ml, padding: spacing.m },
});
