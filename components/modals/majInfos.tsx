import { colors, type PagerPage } from '@tornelo/tornelo-ui';
import { Image } from 'react-native';
import diyServices from '../../assets/home/whatsNew.png';
import { WhatsNewPage } from './WhatsNewPage';

interface MajInfo {
  config: PagerPage[];
  /** Runs when the customer has seen the last page. */
  onComplete?: () => void;
}

/** What's new, by the build number that brought it. */
export const getMajInfos = (): Partial<Record<number, MajInfo>> => ({
  235: {
    config: [
      {
        image: <Image source={diyServices} resizeMode="contain" style={{ width: '100%', height: '100%' }} />,
        override: {
          CoverContainer: { backgroundColor: colors.primary900, alignItems: 'center', justifyContent: 'flex-end' },
        },
        content: (
          <WhatsNewPage
            title="Nouveaux services de Bricolage"
            text="40 nouveaux services pour vous aider au quotidien : réparation d’électroménager, de vélo, serrurerie, et bien d’autres encore !"
          />
        ),
        buttonTitle: 'Super !',
      },
    ],
  },
});
