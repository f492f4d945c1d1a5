import { Caption, normalizePx, ProgressBar, spacing } from '@tornelo/tornelo-ui';
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import vip from '../../assets/pictures/vipToast.png';
import { t } from '../../services/localizer';
import { Toast } from './Toast';

interface VipToastProps {
  message: string;
  /** 0 to 100. */
  progress: number;
}

const DURATION = 5000;

/** How far the customer still is from the VIP status. */
export const VipToast = ({ message, progress }: VipToastProps) => {
  const [width, setWidth] = useState(0);
  return (
    <Toast
      duration={DURATION}
      backgroundColor="white"
      closeColor="primary500"
      LeftComponent={<Image source={vip} style={styles.picture} />}
      Content={
        <View style={styles.content} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
          {/* It comes once the toast is laid out, which browsers would take for news. */}
          <View aria-hidden>
            {width > 0 && (
              <ProgressBar
                percent={progress}
                color="purple500"
                width={width}
                showPercent={false}
                containerStyle={styles.line}
              />
            )}
          </View>
          <Caption style={styles.line}>
            {message} <Caption color="gray600">{t('vip.toast.date')}</Caption>
          </Caption>
        </View>
      }
    />
  );
};

const styles = StyleSheet.create({
  picture: { width: normalizePx(36), height: normalizePx(36) },
  content: { flex: 1, marginLeft: spacing.s, paddingVertical: normalizePx(13) },
  line: { marginTop: spacing.xs },
});
