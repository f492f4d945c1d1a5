// biome-ignore-all lint/correctness/noComponentHookFactories: a step's View is called as a function.
import {
  Body14,
  ButtonV2,
  colors,
  Flow,
  FooterButtonContainer,
  type FormStep,
  H3,
  Input,
  List,
  ListRadio,
  Stepper,
  spacing,
} from '@tornelo/tornelo-ui';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';

const press = () => {};

const Page = ({ children }: { children: ReactNode }) => (
  <View style={{ height: 640, borderWidth: 1, borderColor: colors.gray100, overflow: 'hidden' }}>{children}</View>
);

const Question = ({ title, children }: { title: string; children: ReactNode }) => (
  <>
    <H3 style={{ padding: spacing.m }}>{title}</H3>
    {children}
  </>
);

const flats = ['Moins de 20 m²', '20 à 40 m²', '40 à 60 m²', '60 à 80 m²', '80 à 100 m²', '100 à 120 m²', 'Plus grand'];

const CleaningForm = () => {
  const [surface, setSurface] = useState('');
  const [hours, setHours] = useState(2);
  const [hasPet, setPet] = useState(false);
  const [comment, setComment] = useState('');
  const [sending, setSending] = useState(false);

  const send = () => {
    setSending(true);
    setTimeout(() => setSending(false), 1500);
  };
  const pet: FormStep = {
    View: () => (
      <Question title="Quel animal vit chez vous ?">
        <List.Compact title="Un chat" chevron={false} divider />
        <List.Compact title="Un chien" chevron={false} />
      </Question>
    ),
    Button: { Title: 'Suivant' },
    canGoToNextStep: true,
  };
  const config: FormStep[] = [
    {
      View: ({ onGoToNextStep }) => (
        <Question title="Quelle est la surface de votre logement ?">
          {[...flats, ...flats.map((flat) => `${flat}, avec terrasse`)].map((title) => (
            <ListRadio
              key={title}
              title={title}
              selected={surface === title}
              showSeparator
              onChange={() => {
                setSurface(title);
                onGoToNextStep();
              }}
            />
          ))}
        </Question>
      ),
      Button: { Title: 'Suivant' },
      canGoToNextStep: surface !== '',
    },
    {
      View: () => (
        <Question title="Combien d’heures ?">
          <Stepper.Large
            value={hours}
            min={1}
            max={8}
            formattedValue={`${Math.floor(hours)}h${hours % 1 ? '30' : ''}`}
            onLeftPress={() => setHours(hours - 0.5)}
            onRightPress={() => setHours(hours + 0.5)}
            description="Nous conseillons 2h30"
          />
          <List.Compact
            title={hasPet ? 'J’ai un animal : une question de plus' : 'Je n’ai pas d’animal'}
            onPress={() => setPet(!hasPet)}
          />
        </Question>
      ),
      Button: { Title: 'Suivant' },
      canGoToNextStep: true,
    },
    ...(hasPet ? [pet] : []),
    {
      View: () => (
        <Question title="Autre chose ?">
          <View style={{ paddingHorizontal: spacing.m }}>
            <Input.Text label="Commentaire" value={comment} onChangeText={setComment} />
          </View>
        </Question>
      ),
      Button: { Title: 'Envoyer', onPress: send, loading: sending },
      canGoToNextStep: comment !== '',
    },
  ];
  return (
    <Flow.Common
      config={config}
      onClosed={press}
      TopScrollComponent={
        <Body14 color="muted" style={{ padding: spacing.m, paddingBottom: 0 }}>
          Ménage
        </Body14>
      }
    />
  );
};

export const flow: Record<string, ReactNode> = {
  'Flow.Common': (
    <Page>
      <CleaningForm />
    </Page>
  ),
  FooterButtonContainer: (
    <FooterButtonContainer>
      <ButtonV2.Large block title="Commencer" onPress={press} />
      <ButtonV2.Large block type="secondary" title="Plus tard" onPress={press} />
    </FooterButtonContainer>
  ),
};
