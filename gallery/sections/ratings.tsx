import {
  Body16,
  ButtonV2,
  Compliment,
  colors,
  Divider,
  getRateColor,
  List,
  ListTitle,
  NoResults,
  Rating,
  RatingDetails,
  SidewaysRow,
  SlidingPanel,
  StarRating,
  SupportRating,
  spacing,
} from '@tornelo/tornelo-ui';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { Box } from '../Box';
import { compliments, rose } from '../pictures';

const press = () => {};
const long =
  'Julie est arrivée à l’heure, elle a tout rangé et les enfants veulent déjà qu’elle revienne. Je la recommande !';

const AskedStars = () => {
  const [rating, rate] = useState(0);
  return (
    <StarRating
      rating={rating}
      selectedStar={rate}
      emptyStar="star"
      fullStarColor={getRateColor(rating)}
      emptyStarColor="gray400"
      containerStyle={{ justifyContent: 'center' }}
    />
  );
};

const Compliments = () => {
  const [chosen, choose] = useState('Ponctuel');
  return (
    <SidewaysRow contentContainerStyle={{ padding: spacing.m }}>
      {compliments.map(({ title, image }) => (
        <Compliment
          key={title}
          title={title}
          image={image}
          selected={title === chosen}
          onPress={() => choose(title === chosen ? '' : title)}
        />
      ))}
    </SidewaysRow>
  );
};

export const ratings: Record<string, ReactNode> = {
  StarRating: (
    <Box>
      <AskedStars />
      {[0, 3, 5].map((rating) => (
        <StarRating
          key={rating}
          disabled
          rating={rating}
          emptyStar="star"
          emptyStarColor="gray400"
          starSize={12}
          starStyle={{ marginRight: 2 }}
        />
      ))}
    </Box>
  ),
  Rating: (
    <Box>
      <Rating rate={4.5} nbRates={12} rightCaption="(12 avis)" />
      <Rating rate={4} rightCaption="(1 avis)" textSize="body" />
      <Rating rate={2.75} nbRates={3} />
      <Rating rate={1} nbRates={1} rightCaption={long} />
      <Rating nbRates={0} />
    </Box>
  ),
  Compliment: (
    <>
      <Compliments />
      <View style={{ flexDirection: 'row', paddingHorizontal: spacing.m }}>
        <Compliment {...compliments[0]} count={3} />
        <Compliment {...compliments[3]} count={128} />
        <Compliment title="Sans image" />
      </View>
    </>
  ),
  RatingDetails: (
    <Box>
      <RatingDetails
        rate={{
          poster: { first_name: 'Marie-Charlotte', avatar: rose },
          created_at: '12 mars 2024',
          rate: 4,
          comment: long,
          badge: { value: 'Ponctuel', image: compliments[0]?.image },
          job_title: 'Garde d’enfants',
        }}
      />
      <RatingDetails rate={{ created_at: '12 mars 2024', rate: 5, comment: 'Parfait.' }} />
    </Box>
  ),
  ListTitle: <ListTitle title="Vos disponibilités" />,
  SupportRating: (
    <View style={{ gap: spacing.m }}>
      {(['primary', 'success'] as const).map((hue) => (
        <SupportRating
          key={hue}
          title="Cet article vous a-t-il été utile ?"
          successTitle="Merci pour votre retour !"
          leftButtonTitle="Pas vraiment"
          rightButtonTitle="Oui, c’était utile"
          onLeftButtonPress={press}
          onRightButtonPress={press}
          backgroundColor={hue}
        />
      ))}
    </View>
  ),
  NoResults: (
    <NoResults
      title="Aucune demande"
      body="Faites une demande de service et trouvez un prestataire en quelques minutes"
      renderButton={<ButtonV2.XSmall title="Demander un service" onPress={press} />}
    />
  ),
  'NoResults, no picture': <NoResults image={null} title="Aucune invitation en attente" />,
  Divider: (
    <View style={{ gap: spacing.m }}>
      <Divider />
      <Divider size="medium" />
      <Divider size="small" customWidth={200} />
    </View>
  ),
  SlidingPanel: (
    <View style={{ height: 640, overflow: 'hidden', backgroundColor: colors.primary100 }}>
      <SlidingPanel
        onPanelReady={press}
        ListHeader={<Body16 style={{ padding: spacing.m }}>12 prestataires</Body16>}
        Header={<ButtonV2.XSmall title="Me situer" onPress={press} containerStyle={{ padding: spacing.m }} />}
      >
        {['Julie', 'Paul', 'Amadou'].map((title) => (
          <List.Compact key={title} title={title} divider onPress={press} />
        ))}
      </SlidingPanel>
    </View>
  ),
};
