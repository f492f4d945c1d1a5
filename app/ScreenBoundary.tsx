import { NavigationContext } from '@react-navigation/native';
import { Body16, ButtonV2, PageContainer, spacing } from '@tornelo/tornelo-ui';
import { Component, type ReactNode, useContext } from 'react';
import { StyleSheet } from 'react-native';
import { attempt } from '../services/attempt';
import { report } from '../services/crashReports';
import { t } from '../services/localizer';
import { goBack } from '../services/navigation';
import { hideLaunchScreen } from '../services/platform/launchScreen';
import { useDispatch } from '../store/useDispatch';

interface ScreenBoundaryProps {
  children: ReactNode;
  beforeRetry?: () => Promise<unknown>;
}

/** A screen that breaks, or whose code doesn't arrive, leaves the others standing. One more stands around them all. */
export class ScreenBoundary extends Component<ScreenBoundaryProps> {
  state = { broken: false };

  static getDerivedStateFromError = () => ({ broken: true });

  componentDidCatch(error: unknown) {
    report(error);
    // A crash during the start would leave it over this page.
    void attempt(hideLaunchScreen);
  }

  retry = async () => {
    await this.props.beforeRetry?.();
    this.setState({ broken: false });
  };

  render() {
    return this.state.broken ? <CrashPage onRetry={this.retry} /> : this.props.children;
  }
}

const CrashPage = ({ onRetry }: { onRetry: () => void }) => {
  const dispatch = useDispatch();
  const retry = () => {
    // A kept answer that broke the screen would break it again, before it could ask for a new one.
    dispatch({ type: 'DROP_SERVER_DATA' });
    onRetry();
  };
  const canLeave = useContext(NavigationContext)?.canGoBack();
  return (
    <PageContainer style={styles.page}>
      <Body16 role="alert" textAlign="center">
        {t('lostScreen.title')}
      </Body16>
      <ButtonV2.Medium title={t('lostScreen.retry')} onPress={retry} />
      {canLeave && <ButtonV2.Medium type="secondary" title={t('lostScreen.back')} onPress={goBack} />}
    </PageContainer>
  );
};

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center', gap: spacing.m, padding: spacing.m },
});
