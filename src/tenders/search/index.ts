export { PublicTenderScreen } from './PublicTenderScreen';
