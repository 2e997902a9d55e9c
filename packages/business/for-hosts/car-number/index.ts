export { CarNumberKeyBoard, type CarNumberKeyBoardProps } from './CarNumberKeyBoard';
