/*
 * Passes one tree selection and the confirm and cancel callbacks to the components below a
 * provider.
 */
import { createContext, useContext } from 'react';
import type { SelectedEntry } from './tree';
import type { TreeSelection } from './useTreeSelection';

export type TreeSelectState = TreeSelection & {
  onConfirm?: (selected: SelectedEntry[]) => void;
  onCancel?: () => void;
};

/**
 * Without a provider, consumers get this empty object, so its fields are undefined.
 */
const TreeSelectContext = createContext({} as TreeSelectState);

export const TreeSelectProvider = TreeSelectContext.Provider;

/** Returns the state of the surrounding `TreeSelect`. */
export const useTreeSelectState = () => useContext(TreeSelectContext);
