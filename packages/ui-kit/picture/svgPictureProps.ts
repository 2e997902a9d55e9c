export type SvgPictureProps = {
  /** The text of a whole SVG document. */
  svg: string;
  size: number | `${number}%`;
};
