import {
  ArtworkLabeled,
  Body14,
  Checkbox,
  H3,
  Keyboard,
  LabelAndIcon,
  Optin,
  Pill,
  ProgressBar,
  Radio,
  Slider,
  Switch,
  spacing,
  useWindow,
  ViewMoreText,
} from '@tornelo/tornelo-ui';
import { type ReactNode, useState } from 'react';
import { Box } from '../Box';

const long =
  'Bonjour, je suis Julie. Je garde des enfants depuis dix ans, je cuisine volontiers et je peux aussi aider aux devoirs, le soir comme le week-end.';

const Sliders = () => {
  const [hours, setHours] = useState([12]);
  const [range, setRange] = useState([3, 8]);
  return (
    <Box>
      <Slider
        title="Nombre d’heures"
        values={hours}
        minValue={1}
        maxValue={40}
        valuesDisplay={`${hours[0]} h`}
        showValuePopup
        leftIconName="clock"
        rightIconName="clock-solid"
        onValuesChange={setHours}
      />
      <Slider
        title="Entre"
        values={range}
        minValue={0}
        maxValue={10}
        valuesDisplay={range.join(' - ')}
        onValuesChange={setRange}
      />
    </Box>
  );
};

const Bar = () => {
  const barWidth = useWindow().width - 2 * spacing.m;
  const [percent, setPercent] = useState(40);
  return (
    <Box>
      <ProgressBar percent={percent} width={barWidth} />
      <ProgressBar percent={75} width={barWidth} color="purple" barHeight={10} />
      <Switch.Common
        selected={percent > 50}
        onChange={() => setPercent(110 - percent)}
        accessibilityLabel="Avancer la barre"
      />
    </Box>
  );
};

const Consent = () => {
  const [agreed, agree] = useState(false);
  return (
    <Box>
      <Optin label="J’accepte de recevoir les offres de nos partenaires." value={agreed} onChange={agree} />
      <Optin label={() => <Body14>Un texte à moi</Body14>} name="Un texte à moi" value={!agreed} />
    </Box>
  );
};

const Keypad = () => {
  const [typed, setTyped] = useState('');
  return (
    <>
      <H3 textAlign="center">{typed || '0'}</H3>
      <Keyboard.Number onPress={(key) => setTyped(key === '<-' ? typed.slice(0, -1) : typed + key)} />
    </>
  );
};

export const widgets: Record<string, ReactNode> = {
  'Radio, Checkbox, Switch.Common': (
    <Box row>
      <Radio />
      <Radio selected />
      <Checkbox />
      <Checkbox selected />
      <Checkbox selected color="success" />
      <Switch.Common accessibilityLabel="Éteint" />
      <Switch.Common accessibilityLabel="Allumé" selected />
    </Box>
  ),
  Slider: <Sliders />,
  ProgressBar: <Bar />,
  Optin: <Consent />,
  Pill: (
    <Box>
      <Pill title="Nouveau" color="primary" backgroundColor="lightPrimary" />
    </Box>
  ),
  ArtworkLabeled: (
    <Box>
      <ArtworkLabeled.Small icon="eye-slashed" title="Masqué jusqu'à la réservation" />
      <ArtworkLabeled.Medium icon="calendar" title={long} override={{ Icon: { rounded: true } }} />
      <ArtworkLabeled.Large icon="shield-check-solid" title="Garanti" override={{ Title: { fontWeight: 'medium' } }} />
    </Box>
  ),
  LabelAndIcon: (
    <Box>
      <LabelAndIcon icon="user" title="Auto-entrepreneur" prevTitle="Statut :" />
      <LabelAndIcon icon="calendar" title="Petit" size="small" iconSize="small" rounded roundColor="lightPrimary" />
      <LabelAndIcon icon="phone" title="Vérifié" linkButtonTitle="En savoir plus" onPressLinkPress={() => {}} />
      <LabelAndIcon icon="chat" title={long} showMore viewMoreTitle="Voir plus" viewLessTitle="Voir moins" />
    </Box>
  ),
  ViewMoreText: (
    <Box>
      <ViewMoreText numberOfLines={2}>{long}</ViewMoreText>
      <ViewMoreText numberOfLines={2}>{long.slice(0, 30)}</ViewMoreText>
    </Box>
  ),
  'Keyboard.Number': <Keypad />,
};
