import { Button, Swiper, type SwiperHandle, storeData } from '@tornelo/tornelo-ui';
import { useRef, useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { Page } from '../../components/page/Page';
import { useHandBack } from '../../components/page/useHandBack';
import { attempt } from '../../services/attempt';
import { t } from '../../services/localizer';
import { goBack } from '../../services/navigation';

const slides = [
  { name: 'slide1', picture: require('../../assets/pictures/bookingReserve.png') },
  { name: 'slide2', picture: require('../../assets/pictures/bookingWork.png') },
  { name: 'slide3', picture: require('../../assets/pictures/bookingPay.png') },
] as const;

/** How a booking goes. It comes before every booking until it has been read to its end. */
export const MyJobHowItsWorkScreen = () => {
  const swiper = useRef<SwiperHandle>(null);
  const [index, setIndex] = useState(0);
  const isLast = index === slides.length - 1;

  const finish = useHandBack<void>(() => void attempt(() => storeData('howItsWork', true)));

  return (
    <Page
      heading="bar"
      scrolls={false}
      title={t('myJobHowItsWork.headerTitle')}
      header={{ goBack: () => (index === 0 ? goBack() : swiper.current?.snapToPrev()) }}
    >
      <Swiper
        forwardedRef={swiper}
        onIndexChanged={setIndex}
        pages={slides.map(({ name, picture }) => ({
          image: <Image source={picture} resizeMode="contain" style={styles.picture} />,
          title: t(`myJobHowItsWork.${name}.title`),
          text: t(`myJobHowItsWork.${name}.subtitle`),
        }))}
      />
      <Button
        block
        fixedBottom
        title={t(isLast ? 'common.agree' : 'common.next')}
        onPress={isLast ? finish : () => swiper.current?.snapToNext()}
      />
    </Page>
  );
};

const styles = StyleSheet.create({
  picture: { width: '90%', height: '100%' },
});
