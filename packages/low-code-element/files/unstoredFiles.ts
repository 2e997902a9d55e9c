import type { RuleCheckerCon } from '@pelloq/low-code-core';
import { checkUploadFiles } from '@pelloq/media/file-upload';
import type { PickerFileItem } from '@pelloq/media/picked-file';
import { useEffect } from 'react';

/** What the fields of each page have not stored yet, or could not. A page is known by its checker. */
const lists = new WeakMap<RuleCheckerCon, Set<PickerFileItem[]>>();

export function useUnstoredFiles(page: RuleCheckerCon | undefined, files: PickerFileItem[]) {
  useEffect(() => {
    if (!page || !files.length) return;
    const ofPage = lists.get(page) ?? new Set();
    lists.set(page, ofPage.add(files));
    return () => {
      ofPage.delete(files);
    };
  }, [page, files]);
}

/** Why the page's files keep it from being sent, if they do: it would lack them. */
export const checkFilesOf = (page?: RuleCheckerCon) => checkUploadFiles([...((page && lists.get(page)) ?? [])].flat());
