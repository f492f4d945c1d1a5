import {
  Body14,
  Body16,
  Icon,
  List,
  ListCheckbox,
  ListComment,
  ListCompact,
  ListConversation,
  ListField,
  ListLarge,
  ListNotification,
  ListProgress,
  ListRadio,
  ListStepper,
  ListToggle,
  NewDivider,
  spacing,
  Tag,
} from '@tornelo/tornelo-ui';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { julie, rose, samia } from '../pictures';

const press = () => {};
const long = 'Une très longue ligne qui raconte le ménage, la garde des enfants et le montage de tous les meubles';
const icon = <Icon name="calendar" size="large" color="primary500" />;

const Radios = () => {
  const [chosen, choose] = useState('Une fois');
  return ['Une fois', 'Toutes les semaines', 'Tous les mois'].map((title) => (
    <ListRadio key={title} title={title} selected={title === chosen} showSeparator onChange={() => choose(title)} />
  ));
};

const Switches = () => {
  const [on, setOn] = useState(true);
  return (
    <>
      <ListToggle title="Recevoir les offres" selected={on} onChange={setOn} showSeparator />
      <ListToggle title="Recevoir les offres" subtitle={long} rightValue="2 h" selected={on} onChange={setOn} />
      <ListToggle title="Indisponible" subtitle="Pas pour ce service" linkTitle="En savoir plus" clickable={false} />
    </>
  );
};

const Stepper = () => {
  const [hours, setHours] = useState(7.5);
  return (
    <>
      <ListStepper
        title="Durée"
        subtitle="Nous conseillons 3 heures"
        displayValue={`${Math.floor(hours)}h${hours % 1 ? '30' : ''}`}
        leftDisabled={hours <= 6}
        onLeftPress={() => setHours(hours - 0.5)}
        onRightPress={() => setHours(hours + 0.5)}
        stepperSubtitle="par jour"
        showSeparator
      />
      <ListStepper title="Tarif horaire du prestataire" displayValue="1 234,50 €" onLeftPress={press} rightDisabled />
    </>
  );
};

const Boxes = () => {
  const [ticked, tick] = useState(false);
  return (
    <ListCheckbox
      title="Carte bancaire"
      subtitle="Finit par 4242"
      RightComponent={<Tag.Small title="Utilisée" type="success" />}
      selected={ticked}
      onChange={() => tick(!ticked)}
      LeftComponent={icon}
    />
  );
};

export const rows: Record<string, ReactNode> = {
  'List.Title': (
    <>
      <List.Title.Heading title="À propos" info onInfoPress={press} RightComponent={<Body14>Tout voir</Body14>} />
      <List.Title.Subtitle title="Vos coordonnées" info onInfoPress={press} RightComponent={<Body14>2</Body14>} />
      <List.Title.Divider title="Cette semaine" />
    </>
  ),
  'List.Compact': (
    <>
      <List.Compact title="Mes adresses" divider onPress={press} />
      <List.Compact title="Mes adresses" LeftComponent={icon} divider onPress={press} />
      <List.Compact
        title={long}
        LeftComponent={icon}
        divider
        onPress={press}
        RightComponent={<Tag.Small title="3" />}
      />
      <List.Compact title="Centré" chevron={false} override={{ Title: { textAlign: 'center', color: 'danger' } }} />
      <List.Compact title="Indisponible" disabled divider override={{ Divider: { type: 'section' } }} />
    </>
  ),
  'List.Field': (
    <>
      <List.Field title="Téléphone" subtitle="06 12 34 56 78" divider onPress={press} />
      <List.Field title="Téléphone" onPress={press} />
    </>
  ),
  'List.Large': (
    <>
      <List.Large title="Ménage" subtitle={long} LeftComponent={icon} divider onPress={press} />
      <List.Large
        title="Jardinage"
        subtitle="Demain, 9h00"
        BottomComponent={<Tag.Small title="En attente" type="warning" />}
        override={{ Title: { fontWeight: 'medium' } }}
        onPress={press}
      />
    </>
  ),
  NewDivider: (
    <View style={{ gap: spacing.m }}>
      <NewDivider.Cell artworkSize={spacing.m} />
      <NewDivider.Semi />
      <NewDivider.Section />
    </View>
  ),
  ListCompact: (
    <>
      <ListCompact title="Mes paiements" amount="24 €" showSeparator onPress={press} />
      <ListCompact title="Mes paiements" subtitle={long} LeftComponent={icon} showSeparator onPress={press} />
      <ListCompact title="Mes paiements" loading showSeparator onPress={press} />
      <ListCompact title="Se déconnecter" titleColor="danger" icon={null} onPress={press} />
    </>
  ),
  ListField: (
    <>
      <ListField title="Adresse" subtitle="3 rue des Lilas, Paris" showSeparator onPress={press} />
      <ListField title="Adresse" placeholder="Choisir une adresse" showWarning disabled onPress={press} />
    </>
  ),
  ListLarge: (
    <>
      <ListLarge title="Ménage" subtitle={long} LeftComponent={icon} amount="45 €" showSeparator onPress={press} />
      <ListLarge title="Ménage" subtitle="Hier" inverted showWarning showSeparator onPress={press} />
      <ListLarge title="Ménage" subtitle="Hier" canceled Tag={<Tag.Small title="Annulé" type="muted" />} />
    </>
  ),
  ListRadio: (
    <>
      <Radios />
      <ListRadio title="Tous les jours" subtitle="Pas encore proposé" disabled onChange={press} />
    </>
  ),
  ListStepper: <Stepper />,
  ListToggle: <Switches />,
  ListCheckbox: <Boxes />,
  ListNotification: (
    <>
      <ListNotification title="Il y a 2 heures" subtitle="Julie a répondu à votre demande" onPress={press} />
      <ListNotification title="Hier" subtitle={long} viewed read onPress={press} />
    </>
  ),
  ListConversation: (
    <>
      <ListConversation
        title="Julie"
        subtitle={long}
        date="12:30"
        avatar={julie}
        msgUnread={3}
        showSecureBadge
        onPress={press}
      />
      <ListConversation title={long} subtitle="À demain !" date="Hier" avatar={[rose, samia]} onPress={press} />
    </>
  ),
  ListComment: (
    <>
      <ListComment title="Julie" subtitle="Avez-vous le matériel ?" createdAt="Il y a 2 h" isPro showSeparator />
      <ListComment title={long} subtitle={long} createdAt="Hier" isMe isMeTitle="Vous" onPress={press} />
    </>
  ),
  ListProgress: (
    <ListProgress
      LeftComponent={<Body16 fontWeight="medium">Statut VIP</Body16>}
      RightComponent={<Body14 color="muted">3 sur 5</Body14>}
      progress={60}
      progressColor="purple"
      backgroundColor="lightPurple"
      onPress={press}
    />
  ),
};
