/** A window above everything that is shown, open sheets included. */
export { ShieldedModal as TopLayer } from './ShieldedModal';
