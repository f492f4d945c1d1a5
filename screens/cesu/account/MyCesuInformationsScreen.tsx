import { ButtonV2, FooterButtonContainer, spacing } from '@tornelo/tornelo-ui';
import { StyleSheet, View } from 'react-native';
import { HomeBlock } from '../../../components/home/HomeBlock';
import { getEligibleCesu } from '../../../components/home/homeConfig';
import { AlertWarning } from '../../../components/notices/AlertWarning';
import { ParagraphInfos } from '../../../components/notices/ParagraphInfos';
import { Page } from '../../../components/page/Page';
import { t } from '../../../services/localizer';
import { navigate } from '../../../services/navigation';

const paragraphs = [
  { number: 1, icon: 'calendar' },
  { number: 2, icon: 'bolt' },
  { number: 3, icon: 'percent' },
] as const;

export const MyCesuInformationsScreen = () => (
  <Page
    heading="bar"
    title={t('myCesuInformations.headerTitle')}
    scrollView={{ contentContainerStyle: styles.content }}
    footer={
      <FooterButtonContainer>
        <ButtonV2.Medium block icon="scanner" title={t('AddCESU.headerTitle')} onPress={() => navigate('AddCESU')} />
      </FooterButtonContainer>
    }
  >
    <View style={styles.paragraphs}>
      {paragraphs.map(({ number, icon }) => (
        <ParagraphInfos
          key={number}
          icon={icon}
          title={t(`myCesuInformations.paragraphTitle${number}`)}
          description={t(`myCesuInformations.paragraphSubtitle${number}`)}
        />
      ))}
    </View>
    <HomeBlock
      type="cesu"
      title={t('myCesuInformations.eligibleCategories')}
      data={getEligibleCesu()}
      nbToDisplay={2}
    />
    <AlertWarning title={t('myCesuInformations.alert.title')} description={t('myCesuInformations.alert.description')} />
  </Page>
);

const styles = StyleSheet.create({
  content: { gap: spacing.m },
  paragraphs: { gap: spacing.l, paddingHorizontal: spacing.m, paddingTop: spacing.m },
});
