import { Icon, List } from '@tornelo/tornelo-ui';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import type { TextKey } from '../../i18n';
import { t } from '../../services/localizer';
import { selectProfile } from '../../store/profile';
import { IdentityLockDialog } from '../modals/IdentityLockDialog';

export interface Detail {
  title: TextKey;
  value?: string | null;
  /** Once the customer is identified, only customer service changes it. */
  isIdentity?: boolean;
  edit: () => void;
}

/** The customer's details, each of which opens its editor or says why it can't. */
export const ProfileFields = ({ details, dimsLocked }: { details: Detail[]; dimsLocked?: boolean }) => {
  const { canEditIdentityInformation } = useSelector(selectProfile);
  const [explainsLock, setExplainsLock] = useState(false);

  return (
    <>
      {details.map(({ title, value, isIdentity, edit }) => {
        const isLocked = isIdentity && canEditIdentityInformation === false;
        return (
          <List.Field
            key={title}
            title={t(title)}
            subtitle={value ?? undefined}
            divider
            chevron={!isLocked}
            RightComponent={isLocked ? <Icon name="lock" size="medium" color="gray600" /> : undefined}
            onPress={isLocked ? () => setExplainsLock(true) : edit}
            containerStyle={isLocked && dimsLocked && styles.dimmed}
          />
        );
      })}
      <IdentityLockDialog visible={explainsLock} hide={() => setExplainsLock(false)} />
    </>
  );
};

const styles = StyleSheet.create({ dimmed: { opacity: 0.5 } });
