import { spacing, Tag } from '@tornelo/tornelo-ui';
import { View } from 'react-native';

const types = ['primary', 'success', 'warning', 'danger', 'crimson', 'purple', 'muted', 'white'] as const;
const sizes = ['Small', 'Medium'] as const;
const row = { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.s, padding: spacing.m } as const;

const examples = (size: (typeof sizes)[number]) => {
  const Member = Tag[size];
  return {
    [size]: (
      <View style={row}>
        {types.map((type) => (
          <Member key={type} type={type} title={type} />
        ))}
      </View>
    ),
    [`${size}, icon`]: (
      <View style={row}>
        {types.map((type) => (
          <Member key={type} type={type} title="Bonne offre" icon="leaf-solid" />
        ))}
      </View>
    ),
    [`${size}, closable`]: (
      <View style={row}>
        {types.map((type) => (
          <Member key={type} type={type} title={type} closable onClose={() => {}} />
        ))}
        <Member type="muted" title="Montage de meubles et d'étagères sur mesure au domicile" closable />
      </View>
    ),
  };
};

export const tags = { ...examples('Small'), ...examples('Medium') };
