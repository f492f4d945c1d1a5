/** A window above everything that is shown, open sheets included. */
export { Modal as TopLayer } from 'react-native';
