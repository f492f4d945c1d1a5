import { Body16, List, Localizer } from '@tornelo/tornelo-ui';
import type { ReactElement } from 'react';

export interface Fact {
  title: string;
  /** A number is an amount of money. A fact without a value is left out. */
  value: string | number | ReactElement | false | null | undefined;
  onPress?: () => void;
}

interface FactsProps {
  /** Either is left out with the last of its facts. */
  band?: string;
  heading?: string;
  facts: Fact[];
  /** The titles step back behind their values. */
  muted?: boolean;
}

/** For an amount that is not worth a row when it is nothing. */
export const ifAny = (amount?: number | null) => !!amount && amount > 0 && amount;

/** Rows of a title and its value, as far as the server has given them. */
export const Facts = ({ band, heading, facts, muted }: FactsProps) => {
  const known = facts.map((fact, place) => ({ ...fact, place })).filter(({ value }) => value || value === 0);
  return (
    <>
      {band && known.length > 0 && <List.Title.Divider title={band} />}
      {heading && known.length > 0 && <List.Title.Heading title={heading} />}
      {known.map(({ title, value, onPress, place }) => (
        <List.Compact
          key={place}
          divider
          title={title}
          chevron={!!onPress}
          onPress={onPress}
          override={{ Title: { color: muted ? 'gray600' : undefined } }}
          RightComponent={
            typeof value === 'object' ? (
              value
            ) : (
              <Body16 color={muted ? 'body' : 'gray600'} textAlign="right">
                {typeof value === 'number' ? Localizer.toSmartCurrency(value) : value}
              </Body16>
            )
          }
        />
      ))}
    </>
  );
};
