import { readFileSync } from 'node:fs';
import svg2ttf from 'svg2ttf';
import svgpath from 'svgpath';

const FIRST_CODE = 0xe800;
const EM = 1000;
const ASCENT = 850;

/** Phosphor has no such drawing: it stands in assets/sources/pictograms under the app's own name. */
const OWN = '';

/**
 * The app's name of each pictogram and the Phosphor drawing behind it, in the order of the code points:
 * a new one goes to the end.
 */
const PICTOGRAMS = {
  'align-center': 'text-align-center',
  adjust: OWN,
  'align-right': 'text-align-right',
  'align-left': 'text-align-left',
  'angle-down': 'caret-down',
  'angle-left': 'caret-left',
  'angle-right': 'caret-right',
  'angle-up': 'caret-up',
  'arrow-down': 'arrow-down',
  apple: 'apple-logo-fill',
  'arrow-left': 'arrow-left',
  'arrow-right': 'arrow-right',
  'arrow-up': 'arrow-up',
  bars: 'list',
  'bell-solid': 'bell-fill',
  bell: 'bell',
  bold: 'text-b',
  bolt: 'lightning',
  'bookmark-solid': 'bookmark-simple-fill',
  bookmark: 'bookmark-simple',
  'box-solid': 'package-fill',
  box: 'package',
  building: 'buildings',
  'calendar-check': 'calendar-check',
  'calendar-check-solid': 'calendar-check-fill',
  'calendar-edit-solid': OWN,
  'calendar-solid': 'calendar-blank-fill',
  'calendar-edit': OWN,
  'calendar-times': 'calendar-x',
  'calendar-times-solid': 'calendar-x-fill',
  calendar: 'calendar-blank',
  'camera-plus': 'camera-plus',
  car: 'car',
  camera: 'camera',
  'caret-down': 'caret-down-fill',
  'caret-left': 'caret-left-fill',
  'caret-right': 'caret-right-fill',
  'caret-up': 'caret-up-fill',
  'cart-solid': 'shopping-cart-fill',
  cart: 'shopping-cart',
  'chat-solid': 'chat-circle-fill',
  chat: 'chat-circle',
  'check-circle-solid': 'check-circle-fill',
  'check-circle': 'check-circle',
  check: 'check',
  'circle-small-solid': 'dot-outline-fill',
  'circle-small': 'dot-outline',
  'circle-solid': 'circle-fill',
  circle: 'circle',
  'clock-plus': OWN,
  'clock-solid': 'clock-fill',
  clock: 'clock',
  code: 'code',
  'cog-solid': 'gear-fill',
  cog: 'gear',
  comment: 'chat-text',
  copy: 'copy',
  'credit-card': 'credit-card',
  diploma: 'certificate',
  document: 'file-text',
  'document-plus': 'file-plus',
  'double-arrow': 'arrows-left-right',
  download: 'download-simple',
  dropdown: 'caret-down',
  edit: 'pencil-simple',
  envelope: 'envelope',
  'exclamation-circle': 'warning-circle',
  'exclamation-circle-solid': 'warning-circle-fill',
  eye: 'eye',
  'eye-slashed': 'eye-slash',
  facebook: 'facebook-logo-fill',
  file: 'file',
  gift: 'gift',
  globe: 'globe',
  home: 'house',
  'home-solid': 'house-fill',
  'info-circle': 'info',
  'info-circle-solid': 'info-fill',
  instagram: 'instagram-logo',
  'kavoro-direct': 'handshake',
  'kavoro-direct-solid': 'handshake-fill',
  'leaf-solid': 'leaf-fill',
  lock: 'lock',
  love: 'heart',
  'love-solid': 'heart-fill',
  'map-marker': 'map-pin',
  'map-marker-solid': 'map-pin-fill',
  medal: 'medal',
  'medical-kit': 'first-aid-kit',
  'menu-v': 'dots-three-vertical',
  minus: 'minus',
  'minus-circle-solid': 'minus-circle-fill',
  'paper-plane-solid': 'paper-plane-tilt-fill',
  percent: 'percent',
  phone: 'phone',
  'phone-solid': 'phone-fill',
  picture: 'image',
  plus: 'plus',
  'plus-circle': 'plus-circle',
  'plus-circle-solid': 'plus-circle-fill',
  'question-circle': 'question',
  'question-circle-solid': 'question-fill',
  'race-flag': 'flag-checkered',
  retry: 'arrow-clockwise',
  route: OWN,
  scanner: 'barcode',
  search: 'magnifying-glass',
  settings: 'sliders-horizontal',
  share: 'share-network',
  'shield-check': 'shield-check',
  'shield-check-solid': 'shield-check-fill',
  'shield-half': OWN,
  'sign-out': 'sign-out',
  sort: 'sort-ascending',
  'star-solid': 'star-fill',
  stars: 'sparkle',
  support: 'headset',
  'support-solid': 'headset-fill',
  'surface-small': OWN,
  tag: 'tag',
  'tag-solid': 'tag-fill',
  'thumb-down-solid': 'thumbs-down-fill',
  'thumb-up-solid': 'thumbs-up-fill',
  ticket: 'ticket',
  times: 'x',
  'times-circle': 'x-circle',
  'times-circle-solid': 'x-circle-fill',
  trash: 'trash',
  truck: 'truck',
  umbrella: 'umbrella',
  'umbrella-solid': 'umbrella-fill',
  user: 'user',
  'user-check': 'user-check',
  'user-edit': OWN,
  'user-plus-solid': OWN,
  'user-solid': 'user-fill',
  'user-times': OWN,
  'user-times-solid': OWN,
  video: 'video-camera',
  wallet: 'wallet',
  'wallet-solid': 'wallet-fill',
  work: 'briefcase',
  'work-solid': 'briefcase-fill',
  star: 'star',
};

const drawingFile = (name, drawing) => {
  if (drawing === OWN) return `assets/sources/pictograms/${name}.svg`;
  const weight = drawing.endsWith('-fill') ? 'fill' : 'bold';
  return `node_modules/@phosphor-icons/core/assets/${weight}/${drawing.replace(/-fill$/, '')}-${weight}.svg`;
};

const outlineOf = (file) => {
  const paths = [...readFileSync(file, 'utf8').matchAll(/ d="([^"]+)"(?: transform="([^"]+)")?/g)];
  const joined = paths.map(([, path, transform = '']) => svgpath(path).transform(transform).abs().toString());
  return svgpath(joined.join('')).scale(EM / 256);
};

const glyphs = Object.entries(PICTOGRAMS).map(([name, drawing], index) => ({
  name,
  code: FIRST_CODE + index,
  outline: outlineOf(drawingFile(name, drawing)),
}));

/** The font itself. Fonts count upwards from the base line, drawings downwards from the top. */
const font = () => {
  const characters = glyphs.map(({ name, code, outline }) => {
    const path = svgpath.from(outline).scale(1, -1).translate(0, ASCENT).round(0);
    return `<glyph glyph-name="${name}" unicode="&#${code};" d="${path}" horiz-adv-x="${EM}"/>`;
  });
  const face = `<font-face font-family="iconic" units-per-em="${EM}" ascent="${ASCENT}" descent="${ASCENT - EM}"/>`;
  const svg = `<svg xmlns="http://www.w3.org/2000/svg"><defs><font id="iconic" horiz-adv-x="${EM}">${face}
    <missing-glyph horiz-adv-x="${EM}"/>${characters.join('')}</font></defs></svg>`;
  return Buffer.from(svg2ttf(svg, { ts: 0 }).buffer);
};

/** The map in the form that Fontello publishes and reads, for whoever edits the font there. */
const fontelloMap = () => ({
  name: 'iconic',
  css_prefix_text: 'icon-',
  css_use_suffix: false,
  hinting: true,
  units_per_em: EM,
  ascent: ASCENT,
  glyphs: glyphs.map(({ name, code, outline }) => ({
    uid: name,
    css: name,
    code,
    src: 'custom_icons',
    selected: true,
    svg: { path: svgpath.from(outline).round(0).toString(), width: EM },
    search: [name],
  })),
});

const codeTable = () => {
  const rows = glyphs.map(({ name, code }) => `  ${/\W/.test(name) ? `'${name}'` : name}: 0x${code.toString(16)},`);
  return `/** Made by scripts/art.mjs: where each pictogram stands in the icon font. */
export const glyphs = {\n${rows.join('\n')}\n} as const;\n`;
};

export const iconFont = () => ({
  'tornelo-ui/src/assets/fonts/iconic.ttf': font(),
  'tornelo-ui/src/assets/fonts/iconic.json': `${JSON.stringify(fontelloMap())}\n`,
  'tornelo-ui/src/components/icons/glyphs.ts': codeTable(),
});
