import { useState } from 'react';
import { View } from 'react-native';
import type { IconProps } from '../../icon';
import { Palette } from '../../theme';
import { TitledSheet } from '../../titled-sheet';
import { Cascader, type CascaderProps } from './Cascader';
import type { CascaderNode } from './path';

export type CascaderViewProps = CascaderProps & {
  title?: string;
  /** The close button calls it without arguments, the choice of a node without children with that node. */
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
  const [chosenKey, setChosenKey] = useState<string>();

  return (
    <TitledSheet
      title={title}
      hiddenClose={hiddenClose}
      closeIcon={closeIcon}
      onClose={onRequestClose}
      style={{ height }}
    >
      <Cascader
        selectedKey={chosenKey}
        renderIndictor={() => <View style={{ width: 40, height: 2, backgroundColor: activeColor }} />}
        {...cascader}
        activeColor={activeColor}
        onSelected={(node, path) => {
          setChosenKey(node?.key);
          onSelected?.(node, path);
          if (node && !node.hasChild) onRequestClose?.(node, path);
        }}
      />
    </TitledSheet>
  );
}
