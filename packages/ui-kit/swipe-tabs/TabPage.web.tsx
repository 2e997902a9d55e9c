import type { TabPageProps } from './tabPageProps';

/** Out of sight beside the active one, a page is passed by: by a screen reader, and by the Tab key too. */
export const TabPage = ({ isActive, children }: TabPageProps) => (
  <div aria-hidden={!isActive} inert={!isActive} style={style}>
    {children}
  </div>
);

const style = { position: 'relative', display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0 } as const;
