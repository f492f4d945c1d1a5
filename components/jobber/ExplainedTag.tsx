import { Icon, InfosModal, Pressable, spacing, Tag, type TagProps } from '@tornelo/tornelo-ui';
import { useState } from 'react';
import { t } from '../../services/localizer';

/** Brings a small tag to the height of a finger. */
const SLOP = 10;

interface ExplainedTagProps extends TagProps {
  explanation: { title: string; description: string };
}

/** A tag that says what it means when it is pressed. */
export const ExplainedTag = ({ explanation, ...tag }: ExplainedTagProps) => {
  const [isShown, setShown] = useState(false);
  const hide = () => setShown(false);
  const isPlain = tag.type === 'muted';
  return (
    <>
      <Pressable hitSlop={SLOP} onPress={() => setShown(true)} containerStyle={{ maxWidth: '100%', borderRadius: 50 }}>
        <Tag.Small
          {...tag}
          RightComponent={
            <Icon
              name={isPlain ? 'info-circle-solid' : 'info-circle'}
              color={isPlain ? 'gray600' : 'white'}
              style={{ marginLeft: spacing.xs }}
            />
          }
        />
      </Pressable>
      <InfosModal {...explanation} visible={isShown} buttonTitle={t('common.agree')} onPress={hide} closeModal={hide} />
    </>
  );
};

export const TopJobberTag = () => (
  <ExplainedTag
    type="purple"
    icon="love-solid"
    title={t('common.topJobber')}
    explanation={{ title: t('common.topJobber'), description: t('topJobber.infos.description') }}
  />
);
