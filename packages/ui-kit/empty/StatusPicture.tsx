/*
 * Renders one of three status pictures as SVG text in a single theme color. Each drawing is a
 * fragment that `createPicture` wraps into a function from a color to the full SVG. The component
 * picks that function by name, calls it with the current color and lets the picture fill its
 * container.
 */
import { SvgPicture } from '../picture';
import { statusPictureLightColors } from '../theme/colors/basics';
import { useComponentColorsWithDefaults } from '../theme/useComponentColorsWithDefaults';

/**
 * Opaque fill for the main shapes. SVG paints in document order, so a shape with this fill hides
 * whatever comes before it.
 */
const paper = '#FFFFFF';
/**
 * `currentColor` resolves to the `color` attribute of the root element, so one value tints the
 * whole picture, and the opacity yields the lighter shade.
 */
const tintedFill = 'fill="currentColor" fill-opacity=".28"';
const tintedStroke = 'stroke="currentColor" stroke-opacity=".28"';

/**
 * Builds an SVG with the background that all pictures share. The pictures are part of the code, because the "no
 * network" picture couldn't be downloaded while offline.
 */
const createPicture = (content: string) => (color: string) =>
  `
<svg xmlns="http://www.w3.org/2000/svg" color="${color}" viewBox="0 0 160 160" fill="none" stroke-width="3" stroke-linecap="round" stroke-linejoin="round">
  <circle cx="80" cy="76" r="58" fill="currentColor" fill-opacity=".08"/>
  <ellipse cx="80" cy="135" rx="46" ry="5" fill="currentColor" fill-opacity=".15"/>
  <circle cx="134" cy="34" r="3.5" ${tintedFill}/>
  <path d="M24 40h8M28 36v8M137 98h6M140 95v6" ${tintedStroke}/>
  <g stroke="currentColor">${content}</g>
</svg>`;

/**
 * The lens comes after the sheet and its text lines because its opaque fill has to cover them.
 */
const searchedSheet = `
  <path d="M50 36h44l16 16v74a6 6 0 0 1-6 6H50a6 6 0 0 1-6-6V42a6 6 0 0 1 6-6Z" fill="${paper}"/>
  <path d="M94 36v12a4 4 0 0 0 4 4h12" ${tintedFill}/>
  <path d="M57 62h28M57 76h18M57 90h12" ${tintedStroke}/>
  <path d="m112 118 14 14" stroke-width="7"/>
  <circle cx="98" cy="102" r="20" fill="${paper}"/>
  <path d="M91 98v2M105 98v2M92 110h12"/>`;

/**
 * The cone ends at y = 124 and the bar spans 122 to 133, so the bar has to come last to cover the
 * cone's lower edge.
 */
const roadCone = `
  <path d="M68 44a6 6 0 0 1 6-5h12a6 6 0 0 1 6 5l20 80H48Z" fill="${paper}"/>
  <path d="M62.5 66h35l5 20h-45Z" ${tintedFill}/>
  <path d="M73 98v2M87 98v2M74 111c3-4 9-4 12 0"/>
  <rect x="36" y="122" width="88" height="11" rx="5" fill="${paper}"/>`;

/**
 * The slash is drawn twice along the same path. The stroke of 11 in the paper color goes first and
 * leaves a gap of (11 - 3) / 2 = 4 on each side of the visible stroke of 3, separating it from the
 * arcs.
 */
const lostSignal = `
  <path d="M52 112a22 22 0 0 1-3-43.8 32 32 0 0 1 61-7.2 26 26 0 0 1 1 51Z" fill="${paper}"/>
  <path d="M57 80a33 33 0 0 1 46 0M67 90a19 19 0 0 1 26 0" ${tintedStroke}/>
  <circle cx="80" cy="100" r="2" fill="currentColor"/>
  <path d="m64 102 34-38" stroke="${paper}" stroke-width="11"/>
  <path d="m64 102 34-38"/>`;

const pictures = {
  normal: createPicture(searchedSheet),
  error: createPicture(roadCone),
  network: createPicture(lostSignal),
};

/**
 * Derived from the table, so a picture added there becomes a valid name without a change here.
 */
export type StatusPictureName = keyof typeof pictures;

export function StatusPicture({ name }: { name: StatusPictureName }) {
  const { color } = useComponentColorsWithDefaults('StatusPicture', statusPictureLightColors);
  return <SvgPicture svg={pictures[name](color)} size="100%" />;
}
