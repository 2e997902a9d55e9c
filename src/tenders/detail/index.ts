export { BussinessTenderInfo } from './BussinessTenderInfo';
