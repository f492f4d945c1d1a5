import { Body16, BottomModal, type BottomModalHandle, Button, spacing } from '@tornelo/tornelo-ui';
import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { t } from '../../services/localizer';
import { navigate } from '../../services/navigation';
import { selectLoading } from '../../store/loading';
import { useDispatch } from '../../store/useDispatch';

/** Lets the sheet slide away before the next page comes. */
const LOADING_DELAY = 500;

/** Asks whether to sign out, and stays open until the server has answered. */
export const SignOutSheet = ({ ref }: { ref: RefObject<BottomModalHandle | null> }) => {
  const signingOut = useSelector(selectLoading('logout'));
  const dispatch = useDispatch();

  const signOut = () =>
    dispatch({
      type: 'LOGOUT',
      callback: () => {
        ref.current?.close();
        setTimeout(() => navigate('Loading', { type: 'logout' }), LOADING_DELAY);
      },
    });

  return (
    <BottomModal ref={ref} title={t('logout.modalTitle')}>
      <View style={styles.content}>
        <Body16 isParagraph>{t('logout.modalDescription')}</Body16>
        <View style={styles.buttons}>
          <Button
            type="link"
            title={t('common.cancel')}
            titleColor="muted"
            fontWeight="semibold"
            onPress={() => ref.current?.close()}
          />
          <Button
            size="small"
            title={t('logout.confirmLogout')}
            fontWeight="semibold"
            loading={signingOut}
            onPress={signOut}
          />
        </View>
      </View>
    </BottomModal>
  );
};

const styles = StyleSheet.create({
  content: { paddingHorizontal: spacing.m, paddingTop: spacing.s, gap: spacing.ml },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', gap: spacing.m },
});
