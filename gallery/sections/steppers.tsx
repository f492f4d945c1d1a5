import { Body14, Body16, colors, radius, Stepper, spacing } from '@tornelo/tornelo-ui';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { Box } from '../Box';

const press = () => {};
const asHours = (hours: number) => `${Math.floor(hours)}h${hours % 1 ? '30' : ''}`;

const Hours = ({ size, step = 0.5 }: { size: 'Large' | 'Medium'; step?: number }) => {
  const [value, setValue] = useState(1.5);
  const Picker = Stepper[size];
  return (
    <Picker
      value={value}
      min={1}
      max={3}
      formattedValue={asHours(value)}
      accessibilityLabel="Heures"
      onLeftPress={() => setValue(value - step)}
      onRightPress={() => setValue(value + step)}
    />
  );
};

const Day = ({ title, text }: { title: string; text: string }) => (
  <View style={{ padding: spacing.m }}>
    <Body16 fontWeight="medium">{title}</Body16>
    <Body14 color="muted">{text}</Body14>
  </View>
);

export const steppers: Record<string, ReactNode> = {
  'Stepper.Large': <Hours size="Large" />,
  'Stepper.Large, lowest, description': (
    <Stepper.Large value={1} min={1} max={5} description={'Heures réservées : 3h30\nElles ne peuvent être réduites'} />
  ),
  'Stepper.Large, highest, long value': (
    <Stepper.Large value={105} min={1} max={105} formattedValue="1 234,50 €" onLeftPress={press} />
  ),
  'Stepper.Medium': (
    <View style={{ gap: spacing.m }}>
      <Hours size="Medium" />
      {['10h30', '7 heures', '1 234,50 €'].map((text) => (
        <Stepper.Medium key={text} value={2} min={1} max={2} formattedValue={text} onLeftPress={press} />
      ))}
    </View>
  ),
  'Stepper.Medium, in a card': (
    <Box>
      <View style={{ padding: spacing.m, borderRadius: radius.medium, backgroundColor: colors.gray50 }}>
        <Hours size="Medium" />
      </View>
    </Box>
  ),
  'Stepper.Vertical': (
    <Stepper.Vertical
      steps={[
        { RightComponent: <Day title="Aujourd’hui" text="Vous publiez votre demande" /> },
        {
          RightComponent: (
            <Day title="Demain" text="Les prestataires proches de chez vous répondent, et vous choisissez le vôtre" />
          ),
        },
        {
          RightComponent: <Day title="Samedi" text="Le travail est fait" />,
          override: { RoundStep: { backgroundColor: 'success500' } },
        },
      ]}
    />
  ),
  'Stepper.Vertical, one step': (
    <Stepper.Vertical steps={[{ RightComponent: <Day title="Aujourd’hui" text="Seulement" /> }]} />
  ),
};
