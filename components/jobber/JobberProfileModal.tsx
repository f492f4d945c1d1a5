import { ButtonV2, spacing } from '@tornelo/tornelo-ui';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '../../services/localizer';
import type { ShownJobber } from '../../store/actions/jobber';
import { FullPagePanel } from '../sheets/FullPagePanel';
import { JobberProfile } from './profile/JobberProfile';
import { useJobberProfile } from './profile/useJobberProfile';

/** The content is drawn only after the panel has slid in. */
const SLIDE_IN = 500;

export interface JobberProfileModalHandle {
  open: () => void;
  close: () => void;
}

interface JobberProfileModalProps {
  ref?: Ref<JobberProfileModalHandle>;
  jobber?: Omit<ShownJobber, 'id'> | null;
  jobberId?: number | null;
  /** Goes on to the booking. */
  onPress?: () => void;
  onSelectJobber?: () => void;
  onClose?: () => void;
}

/** A jobber's profile over the screen that the customer is on. Each opening starts anew. */
export const JobberProfileModal = ({ ref, jobber, jobberId, onClose, ...buttons }: JobberProfileModalProps) => {
  const [isOpen, setOpen] = useState(false);
  const panel = useRef<{ close: () => void }>(null);
  useImperativeHandle(ref, () => ({ open: () => setOpen(true), close: () => panel.current?.close() }));

  const forget = () => {
    setOpen(false);
    onClose?.();
  };
  if (!isOpen || !jobber || !jobberId) return null;
  return <Viewing key={jobberId} ref={panel} jobber={jobber} jobberId={jobberId} onClose={forget} {...buttons} />;
};

interface ViewingProps extends Pick<JobberProfileModalProps, 'onPress' | 'onSelectJobber'> {
  ref: Ref<{ close: () => void }>;
  jobber: Omit<ShownJobber, 'id'>;
  jobberId: number;
  onClose: () => void;
}

const Viewing = ({ ref, jobber, jobberId, onPress, onSelectJobber, onClose }: ViewingProps) => {
  const reading = useJobberProfile(jobberId, jobber.offer_id, SLIDE_IN);
  const jobberName = jobber.first_name;
  const buttons = (
    <>
      {jobber.can_reserve && <Choice title={t('jobber.reserveJobber', { jobberName })} onPress={onPress} />}
      {jobber.canSelectKavoroDirect && (
        <Choice title={t('jobber.selectJobber', { jobberName })} onPress={onSelectJobber} />
      )}
    </>
  );
  return (
    <FullPagePanel ref={ref} accessibilityLabel={jobberName} onClose={onClose}>
      {(scrolling) => <JobberProfile inSheet jobber={jobber} reading={reading} buttons={buttons} {...scrolling} />}
    </FullPagePanel>
  );
};

const Choice = ({ title, onPress }: { title: string; onPress?: () => void }) => (
  <View style={styles.choice}>
    <ButtonV2.Medium title={title} disabled={!onPress} onPress={onPress} />
  </View>
);

const styles = StyleSheet.create({
  choice: { alignItems: 'center', paddingHorizontal: spacing.m, paddingBottom: spacing.m },
});
