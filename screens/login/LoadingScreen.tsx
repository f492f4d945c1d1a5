import type { NavigationProp } from '@react-navigation/native';
import { PageContainer, storeData } from '@tornelo/tornelo-ui';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { LoadingAnimation } from '../../components/LoadingAnimation';
import { useAuth } from '../../services/AuthContext';
import { attempt } from '../../services/attempt';
import { loadI18n } from '../../services/localizer';
import { getPushNotificationToken } from '../../services/push';
import { resetLocalStorage } from '../../services/resetLocalStorage';
import type { LoginPayload, ParamsOf } from '../../services/routeParams';
import { useDispatch } from '../../store/useDispatch';

const WORK_DELAY = 700;

/** The token goes first: what follows asks for it. A field that is missing or can't be written is left out. */
const saveLoginData = async ({ token, language, country, currency, id }: Partial<LoginPayload>) => {
  for (const [key, value] of Object.entries({ token, locale: language, country, currency, userId: id })) {
    if (value !== undefined) await attempt(() => storeData(key, value));
  }
};

interface LoadingScreenProps {
  navigation: NavigationProp<ReactNavigation.RootParamList>;
  route: { params: ParamsOf<'Loading'> };
}

/** Every sign-in takes effect here, and every sign-out. */
export const LoadingScreen = ({ navigation, route }: LoadingScreenProps) => {
  const { onLogin, onLogout } = useAuth();
  const dispatch = useDispatch();

  const signIn = async (login: Partial<LoginPayload>) => {
    await saveLoginData(login);
    await attempt(loadI18n);
    const token = await attempt(getPushNotificationToken);
    if (token) dispatch({ type: 'SEND_PUSH_NOTIFICATION_TOKEN', token });
    onLogin();
  };

  const signOut = async (keep?: string[]) => {
    await attempt(() => resetLocalStorage({ keep }));
    onLogout();
  };

  useEffect(() => {
    const { params } = route;
    // Not cleared: a sign-in that has begun is completed even when the customer presses back.
    setTimeout(async () => {
      await (params.type === 'logout' ? signOut(params.keep) : signIn(params));
      navigation.goBack();
      params.redirect?.();
    }, WORK_DELAY);
  }, []);

  return (
    <PageContainer style={styles.page}>
      <LoadingAnimation />
    </PageContainer>
  );
};

const styles = StyleSheet.create({ page: { alignItems: 'center', justifyContent: 'center' } });
