/*
 * Puts a `Cascader` into a titled sheet and asks the owner to close it once a node without
 * children is selected. A selection passes through the inner callback, which stores the key,
 * informs `onSelected` and then, for such a node, calls `onRequestClose`.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { IconProps } from '../../icon';
import { Palette } from '../../theme';
import { TitledSheet } from '../../titled-sheet';
import { Cascader, type CascaderProps } from './Cascader';
import type { CascaderNode } from './path';

export type CascaderViewProps = CascaderProps & {
  title?: string;
  /** Called without arguments by the close button. Called with the selected node if that node has no children. */
  onRequestClose?: (node?: CascaderNode, path?: CascaderNode[]) => void;
  hiddenClose?: boolean;
  height?: number;
  closeIcon?: IconProps;
};

export function CascaderView({
  title,
  onRequestClose,
  hiddenClose,
  height = 430,
  closeIcon,
  activeColor = Palette.Theme.Primary,
  onSelected,
  ...cascader
}: CascaderViewProps) {
  // Takes effect only if the caller passes no `selectedKey`, because the props spread later on
  // `Cascader` replace it.
  const [selectedKey, setSelectedKey] = useState<string>();

  return (
    <TitledSheet
      title={title}
      hiddenClose={hiddenClose}
      closeIcon={closeIcon}
      onClose={onRequestClose}
      style={{ height }}
    >
      <Cascader
        selectedKey={selectedKey}
        renderIndictor={() => <View style={{ width: 40, height: 2, backgroundColor: activeColor }} />}
        {...cascader}
        activeColor={activeColor}
        onSelected={(node, path) => {
          setSelectedKey(node?.key);
          onSelected?.(node, path);
          // Going back to the first level reports no node, and the sheet stays open.
          if (node && !node.hasChild) onRequestClose?.(node, path);
        }}
      />
    </TitledSheet>
  );
}
