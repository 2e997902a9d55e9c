/*
 * Runs useUploadList inside a real ImageListPicker, with an upload function whose promises the
 * tests settle by hand. This gives them control over the order of deletions and results, so they
 * can check that each result reaches its own file and that aborted uploads cause no warning.
 */
import { UploadErrorCode, type UploadResult } from '@pelloq/transfer/upload';
import { Toast } from '@pelloq/ui-kit/toast';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Button } from 'react-native';
import { ImageListPicker } from '../image-list-picker';
import { markPickedFileForUpload } from '../picked-file';
import { useUploadList } from './useUploadList';

// The form is rendered without a navigation container, so the hook is replaced by one that reports
// a focused screen.
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));

type Upload = { signal?: AbortSignal; finish: (result: UploadResult) => void };

const warning = jest.spyOn(Toast, 'warning').mockImplementation(() => {});
// Both tests share the spy; without clearing it, the warning of the first would fail the second.
beforeEach(() => warning.mockClear());

const names = ['a', 'b', 'c', 'd'];

/** Renders a form and picks the same file four times under different names. `uploads` contains the pending uploads. */
function renderForm() {
  const uploads: Record<string, Upload> = {};
  let stored: string[] = [];

  function Form() {
    const { picker } = useUploadList(
      ({ filename = '' }, { signal }) =>
        new Promise(finish => {
          uploads[filename] = { signal, finish };
          // Settles an aborted upload as cancelled, the outcome that must not show a warning. An
          // abort after `finish` changes nothing, because a promise settles only once.
          signal?.addEventListener('abort', () => finish({ success: false, errorCode: UploadErrorCode.cancel }));
        }),
    );
    // Reassigned on each render, which is why renderForm returns a getter instead of the array.
    // Missing parts are dropped, so a failed file without a URL reads 'b error'.
    stored = picker.dataSource.map(({ filename, status, url }) => [filename, status, url].filter(Boolean).join(' '));
    const pick = () => {
      // All four files share one path, so a result matched by path would land on the wrong entry.
      for (const filename of names) picker.onAdd(markPickedFileForUpload({ path: '/same.pdf', type: 'pdf', filename }));
    };
    return (
      <>
        <Button title="pick" onPress={pick} />
        <ImageListPicker {...picker} allowDelete />
      </>
    );
  }

  const view = render(<Form />);
  fireEvent.click(screen.getByText('pick'));
  return { uploads, stored: () => stored, unmount: view.unmount };
}

const deleteFile = (index: number) => fireEvent.click(screen.getAllByLabelText('删除')[index]);

test('assigns each upload result to its own file, even after files were deleted', async () => {
  const { uploads, stored } = renderForm();
  expect(stored()).toEqual(['a uploading', 'b uploading', 'c uploading', 'd uploading']);

  deleteFile(0);
  expect(uploads.a.signal?.aborted).toBe(true);
  await act(async () => uploads.d.finish({ success: true, url: '/stored/d' }));
  // The list is now b, c, d, so index 1 deletes c while b is still uploading and d has finished.
  deleteFile(1);
  await act(async () => uploads.b.finish({ success: false, message: '空间不足' }));
  expect(stored()).toEqual(['b error', 'd success /stored/d']);
  expect(warning.mock.calls).toEqual([['空间不足']]);
});

test('aborts all uploads without a warning when the form unmounts', async () => {
  const { uploads, unmount } = renderForm();
  unmount();
  // Lets the handlers of the aborted uploads run; otherwise the check for warnings would come too
  // early to catch one.
  await act(async () => {});
  expect(names.map(name => uploads[name].signal?.aborted)).toEqual([true, true, true, true]);
  expect(warning).not.toHaveBeenCalled();
});
