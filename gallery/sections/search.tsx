import { Pressable, SearchBar, SearchBarV2 } from '@tornelo/tornelo-ui';
import { type ComponentProps, type ComponentType, useState } from 'react';

type Props = ComponentProps<typeof SearchBarV2.Medium>;

const Typed = ({ Bar = SearchBarV2.Medium, value = '', ...props }: Props & { Bar?: ComponentType<Props> }) => {
  const [text, setText] = useState(value);
  return (
    <Bar placeholder="Rechercher un service..." autoFocus={false} {...props} value={text} onChangeText={setText} />
  );
};

const Opener = () => {
  const [presses, setPresses] = useState(0);
  return (
    <Pressable onPress={() => setPresses(presses + 1)}>
      <SearchBarV2.Medium
        editable={false}
        placeholder={presses ? `Ouvert ${presses} fois` : 'Rechercher un service...'}
      />
    </Pressable>
  );
};

const long = 'Montage de meubles, pose d’étagères et installation d’une cuisine';

export const search = {
  'SearchBarV2.Small': <Typed Bar={SearchBarV2.Small} />,
  'SearchBarV2.Medium': <Typed />,
  'SearchBarV2.Large': <Typed Bar={SearchBarV2.Large} />,
  'SearchBarV2, with a text': <Typed value="Ménage" />,
  'SearchBarV2, long text': <Typed value={long} />,
  'SearchBarV2, long placeholder': <Typed placeholder={long} />,
  'SearchBarV2, loading': <Typed value="Ménage" loading />,
  'SearchBarV2, not editable in a press area': <Opener />,
  SearchBar: <Typed Bar={SearchBar} value="Ménage" />,
  'SearchBar, loading': <Typed Bar={SearchBar} loading />,
};
