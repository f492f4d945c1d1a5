export { ShieldedModal as ModalWindow } from './ShieldedModal';
