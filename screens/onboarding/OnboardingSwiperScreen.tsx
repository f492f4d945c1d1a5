import { type PagerPage, SwiperV2 } from '@tornelo/tornelo-ui';
import { goBack } from '../../services/navigation';

interface OnboardingSwiperScreenProps {
  route: { params?: { pages?: PagerPage[]; onComplete?: () => void; closable?: boolean } };
}

/** Explanation pages that the caller hands over. */
export const OnboardingSwiperScreen = ({ route: { params } }: OnboardingSwiperScreenProps) => (
  <SwiperV2.Common
    pages={params?.pages ?? []}
    onComplete={params?.onComplete}
    closable={params?.closable}
    onClose={goBack}
  />
);
