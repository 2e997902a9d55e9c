import { Children, isValidElement, type ReactNode } from 'react';
import { Accordion, type AccordionProps } from './Accordion';
import { type CollapsePanelProps, PanelContent, PanelHeader } from './PanelParts';

export type CollapseProps = Omit<
  AccordionProps<CollapsePanelProps>,
  'sections' | 'activeSections' | 'renderHeader' | 'renderContent'
> & {
  /** Indexes of the expanded panels. The caller has to update them in `onChange`. */
  activeSections?: number[];
  /** `Collapse.Panel` elements. */
  children?: ReactNode;
};

/** List of collapsible panels, each with a header that expands it. */
export function Collapse({ activeSections = [], children, ...accordion }: CollapseProps) {
  const panels = Children.toArray(children).filter(child => isValidElement<CollapsePanelProps>(child));

  return (
    <Accordion
      {...accordion}
      sections={panels.map(panel => panel.props)}
      activeSections={activeSections}
      renderHeader={(panel, _index, isOpen) => <PanelHeader {...panel} isOpen={isOpen} />}
      renderContent={panel => <PanelContent {...panel} />}
    />
  );
}

/** Only carries the props of a panel. `Collapse` reads and renders them. */
function Panel(_props: CollapsePanelProps) {
  return null;
}

Collapse.Panel = Panel;
