/** The perspective's vanishing point, and the heights at which the floor meets the wall and the picture's edge. */
const EYE = { x: 262, y: -20 };
const FAR = 62;
const NEAR = 130;

const depth = (share) => EYE.y + (NEAR - EYE.y) / (1 + share * ((NEAR - EYE.y) / (FAR - EYE.y) - 1));
const across = (x, y) => EYE.x + ((x - EYE.x) * (y - EYE.y)) / (NEAR - EYE.y);

/** A piece of floor between two distances from the left and two depths, 0 near and 1 at the wall. */
const piece = (left, right, near, far, colour) => {
  const corners = [
    [left, near],
    [right, near],
    [right, far],
    [left, far],
  ].map(([x, share]) => {
    const y = depth(share);
    return `${across(x, y).toFixed(1)} ${y.toFixed(1)}`;
  });
  return `<path d="M${corners.join('L')}Z" fill="${colour}" stroke="${colour}" stroke-width=".3"/>`;
};

/** Square tiles, with a ragged edge where the next ones will go. */
const tiles = (wide, rows, colour) =>
  Array.from({ length: Math.ceil(800 / wide) }, (_, column) =>
    Array.from({ length: rows }, (_, row) => {
      const left = -140 + column * wide;
      const edge = 110 + (row % 2) * wide;
      return left < edge ? '' : piece(left, left + wide, row / rows, (row + 1) / rows, colour(column, row));
    }).join(''),
  ).join('');

const OAK = ['#D9A066', '#E6B07A', '#CF9459', '#E0A870'];

/** Where the boards of three neighbouring rows end, so that no two joints meet. */
const JOINTS = [
  [0.35, 0.8],
  [0.15, 0.6],
  [0.5, 0.95],
];

const boards = (from) =>
  Array.from({ length: 27 }, (_, column) => {
    const left = -140 + column * 30;
    if (left < from) return '';
    const ends = [0, ...JOINTS[column % 3], 1];
    return [0, 1, 2]
      .map((board) => piece(left, left + 28.6, ends[board], ends[board + 1], OAK[(column * 2 + board) % OAK.length]))
      .join('');
  }).join('');

/** A covering in one piece, with the light of the window on it. */
const sheet = (colour, shine, from) =>
  piece(from, 600, 0, 1, colour) +
  [0, 1, 2, 3].map((stripe) => piece(from + 40 + stripe * 90, from + 58 + stripe * 90, 0, 1, shine)).join('');

/** What a floor can be covered with; bare where nothing lies yet. */
export const FLOORS = {
  bareFloor: '',
  parquet: boards(120),
  oak: boards(-200),
  vinyl: tiles(44, 4, (column, row) => ((column + row) % 2 ? '#FFFFFF' : '#5FB7C9')),
  carpet: tiles(50, 3, (column, row) => ['#8E7BEF', '#A99AF5', '#7462DB'][(column + row * 2) % 3]),
  tiles: tiles(44, 4, (column, row) => ((column * 3 + row) % 4 ? '#F7F9FC' : '#B9CFE8')),
  lino: sheet('#F58BB8', '#FFA9CB', 120),
  paintedFloor: sheet('#3B9DF8', '#5FB2FF', 120),
  skirting:
    boards(-200) +
    '<path d="M0 26h350v36H0Z" fill="#fff"/><path d="M0 26h350v4H0ZM0 36h350v2H0ZM0 58h350v4H0Z" fill="#C9D1E0"/>',
};
