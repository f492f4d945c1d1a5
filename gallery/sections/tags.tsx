import { Tag } from '@tornelo/tornelo-ui';
import { Box } from '../Box';

const types = ['primary', 'success', 'warning', 'danger', 'crimson', 'purple', 'muted', 'white'] as const;
const sizes = ['Small', 'Medium'] as const;

const examples = (size: (typeof sizes)[number]) => {
  const Member = Tag[size];
  return {
    [`Tag.${size}`]: (
      <Box row>
        {types.map((type) => (
          <Member key={type} type={type} title={type} />
        ))}
      </Box>
    ),
    [`Tag.${size}, icon`]: (
      <Box row>
        {types.map((type) => (
          <Member key={type} type={type} title="Bonne offre" icon="leaf-solid" />
        ))}
      </Box>
    ),
    [`Tag.${size}, closable`]: (
      <Box row>
        {types.map((type) => (
          <Member key={type} type={type} title={type} closable onClose={() => {}} />
        ))}
        <Member type="muted" title="Montage de meubles et d'étagères sur mesure au domicile" closable />
      </Box>
    ),
  };
};

export const tags = { ...examples('Small'), ...examples('Medium') };
