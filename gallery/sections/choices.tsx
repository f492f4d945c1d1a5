import {
  Controls,
  MultipleCheckboxSelector,
  MultipleRadioSelector,
  MultipleSelectableBlock,
  MultipleTagSelector,
  SegmentedControl,
  Selectable,
  SelectableBlock,
  SkillIcon,
  spacing,
  TabView,
  TextInput,
} from '@tornelo/tornelo-ui';
import { type ComponentProps, type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { Box } from '../Box';

const sizes = ['small', 'medium', 'large'];
const skills = [
  'diy',
  'gardening',
  'cleaning',
  'removal',
  'baby_sitting',
  'pet_sitting',
  'it',
  'event_organize',
  'delivery',
  'homework_support',
];

const toggled = <T,>(list: T[], value: T) =>
  list.includes(value) ? list.filter((other) => other !== value) : [...list, value];

const Chips = ({ choices, ...chip }: { choices: string[] } & ComponentProps<typeof Selectable>) => {
  const [chosen, choose] = useState(choices.slice(0, 1));
  return (
    <Box row>
      {choices.map((title) => (
        <Selectable
          {...chip}
          key={title}
          role="checkbox"
          title={title}
          selected={chosen.includes(title)}
          onPress={() => choose(toggled(chosen, title))}
        />
      ))}
    </Box>
  );
};

const choicesOf = (...labels: string[]) => labels.map((label) => ({ label, value: label }));
const frequencies = choicesOf(
  'Une seule fois',
  'Deux fois par mois',
  'Une fois par semaine',
  'Plusieurs fois par semaine',
);
const days = choicesOf('Lundi', 'Mardi', 'Mercredi', 'Jeudi', 'Vendredi', 'Samedi', 'Dimanche');

type BlockProps = Omit<ComponentProps<typeof SelectableBlock.Horizontal<string>>, 'onChange'>;

const Block = ({
  Kind = SelectableBlock.Horizontal<string>,
  ...props
}: BlockProps & { Kind?: typeof SelectableBlock.Horizontal<string> }) => {
  const [value, setValue] = useState(props.value);
  return <Kind {...props} value={value} onChange={setValue} />;
};

const Segments = ({
  values,
  ...props
}: Pick<ComponentProps<typeof SegmentedControl>, 'values' | 'defaultIndex' | 'containerStyle'>) => (
  <SegmentedControl {...props} values={values} onChange={() => {}} />
);

const page = (title: string) => ({
  title,
  view: () => (
    <View style={{ padding: spacing.m }}>
      <TextInput label={`Note : ${title.toLowerCase()}`} />
    </View>
  ),
});
const scenes = [page('En cours'), page('Terminées')];

const Pages = ({ children }: { children: ReactNode }) => <View style={{ height: 220 }}>{children}</View>;

const Several = ({ Kind }: { Kind: 'tags' | 'rows' }) => {
  const [chosen, choose] = useState(['Mardi', 'Lundi']);
  const change = (value: string) => choose(toggled(chosen, value));
  return Kind === 'tags' ? (
    <MultipleTagSelector
      title="Jours"
      placeholder="Aucun jour choisi"
      buttonTitle="Choisir des jours"
      buttonIcon="plus"
      options={days}
      values={chosen}
      onChange={change}
    />
  ) : (
    <MultipleCheckboxSelector
      title="Jours"
      nbSelectedValues={chosen.length}
      nbSelectedLabel={`${chosen.length} choisis`}
      values={days.slice(0, 3)}
      value={chosen}
      onChange={change}
    />
  );
};

const One = () => {
  const [value, setValue] = useState('Une seule fois');
  return <MultipleRadioSelector title="Fréquence" values={frequencies} value={value} onChange={setValue} />;
};

export const choices: Record<string, ReactNode> = {
  ...Object.fromEntries(
    sizes.map((size) => [
      `Selectable, ${size}`,
      <Chips key={size} size={size} choices={['Choisi', 'Libre', 'Autre']} />,
    ]),
  ),
  'Selectable, subtitle': <Chips size="large" subTitle="2 heures" choices={['Matin', 'Après-midi']} />,
  'Selectable, icon': <Chips icon="calendar" choices={['Lundi', 'Mardi']} />,
  'Selectable, skill picture': <Chips size="small" skillIcon="gardening" choices={['Tondre', 'Tailler']} />,
  'Selectable, disabled': <Chips disabled choices={['Choisi', 'Libre']} />,
  'Selectable, long text': (
    <Chips choices={['Garde d’enfants le soir, aide aux devoirs et trajets entre l’école et la maison']} />
  ),
  SkillIcon: (
    <Box row>
      {skills.map((name) => (
        <SkillIcon key={name} name={name} />
      ))}
    </Box>
  ),
  'SelectableBlock.Horizontal': (
    <Block title="Format des cours" values={choicesOf('À domicile', 'En ligne')} value="En ligne" />
  ),
  'SelectableBlock.Horizontal, five': (
    <Block title="Nombre d’enfants" values={choicesOf('1', '2', '3', '4', '5+')} value="2" />
  ),
  'SelectableBlock.Horizontal, long texts': (
    <Block values={choicesOf('Je fournis le matériel', 'Le prestataire apporte son matériel', 'À définir')} />
  ),
  'SelectableBlock.Horizontal, more than five': <Block title="Jour" values={days} value="Mardi" />,
  'SelectableBlock.Vertical': (
    <Block Kind={SelectableBlock.Vertical} title="À quelle fréquence ?" values={frequencies} value="Une seule fois" />
  ),
  SegmentedControl: <Segments values={['Jour', 'Semaine', 'Mois']} defaultIndex={1} />,
  'SegmentedControl, narrow': (
    <Segments values={['Oui', 'Non']} defaultIndex={1} containerStyle={{ width: 180, alignSelf: 'center' }} />
  ),
  TabView: (
    <Pages>
      <TabView renderScene={scenes} />
    </Pages>
  ),
  'Controls.Tab': (
    <Pages>
      <Controls.Tab
        renderScene={[
          ...scenes,
          { ...page('Cachée'), hidden: true },
          { ...page('Toutes mes anciennes demandes'), icon: 'calendar' },
        ]}
        defaultIndex={1}
      />
    </Pages>
  ),
  MultipleSelectableBlock: (
    <Block
      Kind={MultipleSelectableBlock}
      title="Format des cours"
      values={choicesOf('À domicile', 'En ligne')}
      value="En ligne"
    />
  ),
  MultipleTagSelector: <Several Kind="tags" />,
  MultipleCheckboxSelector: <Several Kind="rows" />,
  MultipleRadioSelector: <One />,
};
