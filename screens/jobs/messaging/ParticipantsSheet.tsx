import {
  Avatar,
  Body16,
  BottomModal,
  ListCompact,
  Localizer,
  normalizePx,
  openURL,
  RoundButton,
  type SheetRef,
  spacing,
} from '@tornelo/tornelo-ui';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { JobberProfileModal, type JobberProfileModalHandle } from '../../../components/jobber/JobberProfileModal';
import { t } from '../../../services/localizer';
import { EVENTS, logEvent } from '../../../services/reports/analytics';
import type { Participant } from './conversation';

interface ParticipantsSheetProps {
  ref: SheetRef;
  users: Participant[];
}

const call = ({ phone }: Participant) => {
  void logEvent(EVENTS.callJobberFromMessage);
  void openURL(`tel:${phone}`);
};

/** Who is in the conversation, with their numbers and their profiles. */
export const ParticipantsSheet = ({ ref, users }: ParticipantsSheetProps) => {
  const [selected, select] = useState<Participant>();
  const profile = useRef<JobberProfileModalHandle>(null);

  const showProfile = (user: Participant) =>
    ref.current?.close(() => {
      select(user);
      profile.current?.open();
    });

  return (
    <>
      <BottomModal ref={ref} title={t('common.participants')}>
        {!users.length && (
          <Body16 color="muted" textAlign="center" style={styles.nobody}>
            {t('messaging.noUser')}
          </Body16>
        )}
        {users.map((user, index) => (
          <ListCompact
            key={user.id}
            title={user.first_name}
            subtitle={Localizer.fill('Actif %{lastSeen}', { lastSeen: user.last_seen })}
            icon={null}
            showSeparator={index < users.length - 1}
            LeftComponent={<Avatar size={normalizePx(34)} uri={user.avatar} name={user.first_name} />}
            RightComponent={
              <View style={styles.buttons}>
                {user.phone ? (
                  <RoundButton
                    size="medium"
                    icon="phone-solid"
                    iconColor="white"
                    backgroundColor="primary500"
                    accessibilityLabel={t('messaging.alertAction.jobberButtonTitle', { jobberName: user.first_name })}
                    onPress={() => call(user)}
                  />
                ) : null}
                <RoundButton
                  size="medium"
                  icon="user-solid"
                  backgroundColor="gray50"
                  accessibilityLabel={[t('jobComment.seeProfile'), user.first_name].filter(Boolean).join(', ')}
                  onPress={() => showProfile(user)}
                />
              </View>
            }
          />
        ))}
      </BottomModal>
      <JobberProfileModal ref={profile} jobber={selected} jobberId={selected?.id} onClose={() => select(undefined)} />
    </>
  );
};

const styles = StyleSheet.create({
  nobody: { padding: spacing.ml },
  buttons: { flexDirection: 'row', gap: spacing.s },
});
