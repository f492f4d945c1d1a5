import type { Evaluation } from '../../store/actions/jobs';
import { filled, oneOf, type Rules, text } from '../server/fields';

const picture = (name: string) => `/pictures/badges/${name}.png`;

export const BADGES = [
  { key: 'careful', value: 'Travail soigné', image: picture('careful') },
  { key: 'punctual', value: 'Ponctuel', image: picture('punctual') },
  { key: 'kind', value: 'Sympathique', image: picture('kind') },
  { key: 'fast', value: 'Efficace', image: picture('fast') },
  { key: 'advice', value: 'De bon conseil', image: picture('advice') },
  { key: 'expert', value: 'Vrai pro', image: picture('expert') },
];

const IMPROVEMENTS = [
  { key: 'punctuality', value: 'La ponctualité' },
  { key: 'communication', value: 'La communication' },
  { key: 'finish', value: 'Les finitions' },
  { key: 'speed', value: 'La rapidité' },
  { key: 'tidiness', value: 'La propreté' },
];

const COMPLAINTS = [
  { key: 'late', value: 'Arrivé en retard' },
  { key: 'unfinished', value: 'Travail inachevé' },
  { key: 'careless', value: 'Travail peu soigné' },
  { key: 'equipment', value: 'Matériel manquant' },
  { key: 'rude', value: 'Attitude désagréable' },
  { key: 'damage', value: 'Quelque chose a été abîmé' },
];

export const ratingForm = { badges_list: BADGES, improvments_list: IMPROVEMENTS, complaints_list: COMPLAINTS };

const listOf = (choices: { key: string }[]) => ({
  fits: (sent: unknown): sent is string[] =>
    Array.isArray(sent) && sent.every((key) => choices.some((choice) => choice.key === key)),
  fault: "L'un de ces choix n'existe pas",
});

export const evaluationRules: Rules<Evaluation> = {
  rate: oneOf([1, 2, 3, 4, 5], 'Choisissez de 1 à 5 étoiles'),
  comment: filled('Écrivez un commentaire'),
  badge: oneOf<string | null>([null, ...BADGES.map(({ key }) => key)], "Ce compliment n'existe pas"),
  improvments: listOf(IMPROVEMENTS),
  complaints: listOf(COMPLAINTS),
  private_note: { ...text, fits: (sent): sent is string | null => sent === null || text.fits(sent) },
};
