import type { ReactNode } from 'react';
import { Circle, Ellipse, G, Path, Rect, Svg } from 'react-native-svg';

const line = '#1A72FF';
const tint = '#BFD7FF';
const ground = '#EDF4FF';
const paper = '#FFFFFF';

/** Drawn in code, so that the picture for "no network" needs none. */
const pictures = {
  normal: <SearchedSheet />,
  error: <FallenCone />,
  network: <LostSignal />,
};

export type StatusPictureName = keyof typeof pictures;

export function StatusPicture({ name }: { name: StatusPictureName }) {
  return pictures[name];
}

function Scene({ children }: { children: ReactNode }) {
  return (
    <Svg width="100%" height="100%" viewBox="0 0 160 160" fill="none">
      <Circle cx={80} cy={76} r={58} fill={ground} />
      <Ellipse cx={80} cy={135} rx={46} ry={5} fill={tint} opacity={0.6} />
      <G stroke={line} strokeWidth={3} strokeLinecap="round" strokeLinejoin="round">
        {children}
      </G>
      <G stroke={tint} strokeWidth={3} strokeLinecap="round">
        <Path d="M24 40h8M28 36v8" />
        <Path d="M137 98h6M140 95v6" />
      </G>
      <Circle cx={134} cy={34} r={3.5} fill={tint} />
    </Svg>
  );
}

function SearchedSheet() {
  return (
    <Scene>
      <Path d="M50 36h44l16 16v74a6 6 0 0 1-6 6H50a6 6 0 0 1-6-6V42a6 6 0 0 1 6-6Z" fill={paper} />
      <Path d="M94 36v12a4 4 0 0 0 4 4h12" fill={tint} />
      <Path d="M57 62h28M57 76h18M57 90h12" stroke={tint} />
      <Path d="m112 118 14 14" strokeWidth={7} />
      <Circle cx={98} cy={102} r={20} fill={paper} />
      <Path d="M91 98v2M105 98v2M91 108c4 4 10 4 14 0" />
    </Scene>
  );
}

function FallenCone() {
  return (
    <Scene>
      <Path d="M68 44a6 6 0 0 1 6-5h12a6 6 0 0 1 6 5l20 80H48Z" fill={paper} />
      <Path d="m62.500 66h35l5 20h-45Z" fill={tint} />
      <Path d="m52.500 106h55" stroke={tint} />
      <Rect x={36} y={122} width={88} height={11} rx={5} fill={paper} />
    </Scene>
  );
}

function LostSignal() {
  return (
    <Scene>
      <Path d="M52 112a22 22 0 0 1-3-43.800 32 32 0 0 1 61-7.200 26 26 0 0 1 1 51Z" fill={paper} />
      <Path d="M60 82a29 29 0 0 1 40 0M68 92a17 17 0 0 1 24 0" stroke={tint} />
      <Circle cx={80} cy={102} r={2.500} fill={line} />
      <Path d="m62 128 36-62" />
    </Scene>
  );
}
