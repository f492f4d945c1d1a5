import { Input } from '@tornelo/tornelo-ui';
import * as v from 'valibot';
import { EditorPage } from '../../../components/editor/EditorPage';
import { useEditor } from '../../../components/editor/useEditor';
import { t } from '../../../services/localizer';
import type { ScreenProps } from '../../../services/routeParams';

const SHORTEST_CODE = 5;
const schema = v.object({ code: v.pipe(v.string(), v.minLength(SHORTEST_CODE)) });

export const BookJobberPromoCodeScreen = ({ route }: ScreenProps<'BookJobberPromoCode'>) => {
  const form = useEditor({
    schema,
    start: { code: '' },
    startsDisabled: true,
    request: 'ADD_PROMO_CODE',
    save: ({ code }, send) => send({ code, ...route.params }),
  });
  const field = form.text('code');

  return (
    <EditorPage title={t('bookJobber.addPromoCode')} form={form} button={t('common.add')}>
      <Input.Text
        {...field}
        // Only the server's refusal: a code that is too short is still being typed.
        error={field.showError ? field.error : undefined}
        label="Code"
        placeholder={t('promoCode.addPromoCodePlaceholder')}
        autoFocus
        autoCapitalize="characters"
        autoCorrect={false}
      />
    </EditorPage>
  );
};
