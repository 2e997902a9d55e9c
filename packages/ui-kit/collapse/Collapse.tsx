import { Children, isValidElement, type ReactNode } from 'react';
import { Accordion, type AccordionProps } from './Accordion';
import { type CollapsePanelProps, PanelContent, PanelHeader } from './PanelParts';

export type CollapseProps = Omit<
  AccordionProps<CollapsePanelProps>,
  'sections' | 'activeSections' | 'renderHeader' | 'renderContent'
> & {
  /** Indexes of the open panels; the owner follows `onChange`. */
  activeSections?: number[];
  /** The `Collapse.Panel`s. */
  children?: ReactNode;
};

/** Panels that unfold below their headers. */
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

/** Describes a panel; `Collapse` draws it. */
function Panel(_props: CollapsePanelProps) {
  return null;
}

Collapse.Panel = Panel;
