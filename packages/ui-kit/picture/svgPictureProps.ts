export type SvgPictureProps = {
  /** Complete SVG document as a string. */
  svg: string;
  size: number | `${number}%`;
};
