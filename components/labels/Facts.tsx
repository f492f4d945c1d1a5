import { Body16, List, Localizer } from '@tornelo/tornelo-ui';
import type { ReactElement } from 'react';

export interface Fact {
  title: string;
  /** A number is an amount of money. A fact without a value is left out. */
  value: string | number | ReactElement | false | null | undefined;
  onPress?: () => void;
}

interface FactsProps {
  /** The band and the heading are left out when no fact has a value. */
  band?: string;
  heading?: string;
  facts: Fact[];
  /** Draws the titles in grey. */
  muted?: boolean;
}

/** Leaves out the row of an amount that is zero. */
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
