import { Input } from '@tornelo/tornelo-ui';
import { useState } from 'react';
import { EditorPage } from '../../../components/editor/EditorPage';
import { useHandBack } from '../../../components/page/useHandBack';
import { Localizer, t } from '../../../services/localizer';
import type { ScreenProps } from '../../../services/routeParams';

/** A note for customer service, which goes with the rating. */
export const MyJobRateJobberPrivateNoteScreen = ({ route: { params } }: ScreenProps<'MyJobRateJobberPrivateNote'>) => {
  const [note, setNote] = useState(params.defaultValue ?? '');
  const handBack = useHandBack(params.callback);

  return (
    <EditorPage
      title="Ajouter une note privée au service client"
      heading="large"
      button={t('common.validate')}
      form={{ submit: () => handBack(note), isDisabled: !note }}
    >
      <Input.Multiline
        label="Qu’avez vous à nous communiquer ?"
        placeholder="Aa..."
        description={Localizer.fill(
          'Les informations transmises ne seront pas communiquées à %{jobberName}, et le service client pourra prendre les mesures nécessaires en toute confidentialité.',
          { jobberName: params.jobberName },
        )}
        value={note}
        onChangeText={setNote}
      />
    </EditorPage>
  );
};
