import { clamp } from '@tornelo/tornelo-ui';
import { useState } from 'react';
import { checkIfExist } from '../../../../services/checkIfExist';
import { t } from '../../../../services/localizer';
import type { JobRequest, PropertyType } from '../../../../store/actions/jobRequest';
import { ListRadioSelector } from '../../../fields/choices/ListRadioSelector';
import { MultipleButtonSelector } from '../../../fields/choices/MultipleButtonSelector';
import { CountStepper } from '../../../steps/CountStepper';
import { noOrYes } from '../../../steps/question';
import { type JobFormStep, stepOf } from '../../../steps/step';

type Property = Pick<JobRequest, 'property_type' | 'floor' | 'lift'>;

const TYPES: PropertyType[] = ['apartment', 'house', 'storage', 'other'];
const getPropertyType = () => TYPES.map((value) => ({ value, label: t(`common.${value}`) }));

/** French in every locale. */
const FLOORS = [
  { value: -1, label: 'Sous-sol' },
  { value: 0, label: 'Rez-de-chaussée' },
  { value: 1, label: '1er' },
  { value: 2, label: '2ème' },
  { value: 3, label: '3ème' },
  { value: 4, label: '4ème' },
  { value: 5, label: '5ème ou plus' },
];

const getHaveLift = () => noOrYes(false, true);

const MOST_LEVELS = 5;

interface Given {
  /** What is known of the property. */
  known?: Property;
  /** How many floors it has if it is a house. */
  levels: number | null | undefined;
  /** Identifies the address: when it changes, the answers are reset. */
  at?: number | string;
}

/** The kind of property and the floor at one end of a move. */
export const useCommonProperty = ({ known, levels, at }: Given) => {
  const start = () => ({
    at,
    property_type: known?.property_type || null,
    floor: known?.floor ?? null,
    lift: known?.lift ?? null,
    levels: clamp(levels ?? 1, 1, MOST_LEVELS),
  });
  const [answers, setAnswers] = useState(start);
  if (answers.at !== at) setAnswers(start());
  const { property_type, lift } = answers;
  const change = (changed: Partial<typeof answers>) => setAnswers({ ...answers, ...changed });

  const floorAndLift = (place: 'apartment' | 'storage') => [
    ...stepOf(
      t('commonProperty.floor.title', { value: t(`common.${place}`).toLowerCase() }),
      <ListRadioSelector values={FLOORS} value={answers.floor} onChange={(floor) => change({ floor })} />,
      { canGoToNextStep: checkIfExist(answers.floor) },
    ),
    ...stepOf(
      t('commonProperty.lift.title'),
      <MultipleButtonSelector values={getHaveLift()} value={lift} onChange={(lift) => change({ lift })} />,
      { canGoToNextStep: checkIfExist(lift) },
    ),
  ];
  const details: Partial<Record<PropertyType, () => JobFormStep[]>> = {
    apartment: () => floorAndLift('apartment'),
    storage: () => floorAndLift('storage'),
    house: () =>
      stepOf(
        t('commonProperty.house.title'),
        <CountStepper
          value={answers.levels}
          min={1}
          max={MOST_LEVELS}
          onChange={(levels) => change({ levels })}
          label={t('commonProperty.house.title')}
        />,
      ),
  };

  const propertyConfig = (title: string) => [
    ...stepOf(
      title,
      <ListRadioSelector
        values={getPropertyType()}
        value={property_type}
        onChange={(property_type) => change({ property_type })}
      />,
      { canGoToNextStep: Boolean(property_type) },
    ),
    ...(details[property_type ?? 'other']?.() ?? []),
  ];

  const floor = property_type === 'house' ? answers.levels : answers.floor;
  return { property: { property_type, floor, lift }, propertyConfig };
};
