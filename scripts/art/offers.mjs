import { png } from './png.mjs';

const svg = (width, height, content) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${content}</svg>`;

const house = (wall, roof) => `
  <path d="M17,29V43a2,2,0,0,0,2,2H41a2,2,0,0,0,2,-2V29L30,18Z" fill="${wall}"/>
  <path d="M13,30.5L30,16L47,30.5" fill="none" stroke="${roof}" stroke-width="4" stroke-linecap="round" stroke-linejoin="round"/>
  <path d="M26,45V37a4,4,0,0,1,8,0V45Z" fill="#FFB942"/>`;

const spark = (x, y, size) =>
  `<path transform="translate(${x},${y}) scale(${size})" d="M0,-1Q.2,-.2,1,0Q.2,.2,0,1Q-.2,.2,-1,0Q-.2,-.2,0,-1Z" fill="#FFB942"/>`;

const tile = (colour) => `<rect width="60" height="60" rx="16" fill="${colour}"/>`;

const promo = `
  <linearGradient id="promo"><stop stop-color="#FFB942"/><stop offset=".5" stop-color="#F0457D"/><stop offset="1" stop-color="#8043CA"/></linearGradient>
  <rect width="120" height="28" fill="url(#promo)"/>`;

/** The plans of direct employment, and the frame around an offer's free hours. */
export const offers = () => ({
  'assets/offers/planBasic.png': png(svg(60, 60, tile('#D6E9FF') + house('#fff', '#0078FA')), { width: 180 }),
  'assets/offers/planPlus.png': png(
    svg(60, 60, tile('#8043CA') + house('#fff', '#D9C2F5') + spark(46, 14, 7) + spark(13, 16, 4)),
    { width: 180 },
  ),
  'assets/offers/promoBackground.png': png(svg(120, 28, promo), { width: 240 }),
});
