export { Rate, type RateProps } from './Rate';
export { STAR_IMAGE, STAR_SELECTED_IMAGE, STAR_SIZE } from './starImages';
