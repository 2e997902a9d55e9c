/*
 * Lists sections with a pressable header above collapsible content. It holds no state: a press
 * computes the next list of open indexes and hands it to `onChange`, and nothing moves until the
 * caller passes that list back as `activeSections`.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Touchable } from '../touchable';
import { Collapsible, type CollapsibleProps } from './Collapsible';

/**
 * `disabled` is the only field of a section read here; the rest is left to the two render
 * functions.
 */
export type AccordionProps<Section extends { disabled?: boolean }> = Pick<CollapsibleProps, 'duration'> & {
  sections: Section[];
  /** Indexes of the expanded sections. */
  activeSections: number[];
  /** Whether several sections can be expanded at once. */
  expandMultiple?: boolean;
  /** Called after a press on a header, with the indexes of the sections that should now be expanded. */
  onChange?: (activeSections: number[]) => void;
  renderHeader: (section: Section, index: number, isOpen: boolean) => ReactNode;
  renderContent: (section: Section, index: number, isOpen: boolean) => ReactNode;
};

export function Accordion<Section extends { disabled?: boolean }>({
  sections,
  activeSections,
  expandMultiple = true,
  onChange,
  renderHeader,
  renderContent,
  duration,
}: AccordionProps<Section>) {
  // With [0, 2] open, a press on 1 gives [0, 2, 1], or just [1] if `expandMultiple` is false. A
  // press on an open section removes only that one. Each result is a new array, so the caller's
  // list isn't modified.
  function toggle(index: number) {
    if (activeSections.includes(index)) onChange?.(activeSections.filter(open => open !== index));
    else onChange?.(expandMultiple ? [...activeSections, index] : [index]);
  }

  return (
    <View>
      {sections.map((section, index) => {
        const isOpen = activeSections.includes(index);
        return (
          <View key={index}>
            <Touchable aria-expanded={isOpen} disabled={section.disabled} onPress={() => toggle(index)}>
              {renderHeader(section, index, isOpen)}
            </Touchable>
            <Collapsible collapsed={!isOpen} duration={duration}>
              {renderContent(section, index, isOpen)}
            </Collapsible>
          </View>
        );
      })}
    </View>
  );
}
