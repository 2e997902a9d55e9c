import type { TabPageProps } from './tabPageProps';

/** Page of a tab. Screen readers and the Tab key skip inactive pages. */
export const TabPage = ({ isActive, children }: TabPageProps) => (
  <div aria-hidden={!isActive} inert={!isActive} style={style}>
    {children}
  </div>
);

const style = { position: 'relative', display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0 } as const;
