/*
 * Tests how pickFile copies a document that the picker returns as a content address. The mocks are
 * steered by two shared variables: mockFinishCopy ends the first copy at a chosen moment, and
 * mockSize is the size reported for the result. One test holds the copy open to see the spinner,
 * the other reports an empty file to force a second copy.
 */
import { PrimaryLoading } from '@pelloq/look/loading';
import { pickFile } from '@pelloq/media/documents';
import { OverlayHost } from '@pelloq/ui-kit/overlay';
import { act, render, screen } from '@testing-library/react-native';

/**
 * Replaced when copyFile is called, so a test has to let pickFile get that far before calling it.
 * The prefix mock is needed because Jest moves jest.mock above these declarations and rejects
 * other outside variables.
 */
let mockFinishCopy = () => {};
let mockSize = 1;
/**
 * The size changes only after 10 ms, so code that didn't wait for this copy would still read 0.
 */
const mockCopy = jest.fn(async (_: { from: string; to: string }) => {
  await new Promise(resolve => setTimeout(resolve, 10));
  mockSize = 5;
});
// The wrapper looks up mockCopy when it is called, since the constant may not exist yet when the
// factory runs.
jest.mock('expo-file-system/legacy', () => ({ copyAsync: (files: Parameters<typeof mockCopy>[0]) => mockCopy(files) }));
jest.mock('expo-document-picker', () => ({
  getDocumentAsync: async ({ copyToCacheDirectory }: { copyToCacheDirectory: boolean }) => ({
    assets: [{ uri: copyToCacheDirectory ? 'file:///copied' : 'content://cloud/document/1', name: '../报价.pdf' }],
  }),
}));
jest.mock('@pelloq/platform/files', () => ({
  ...jest.requireActual('@pelloq/platform/files'),
  cacheDirectory: () => 'file:///cache',
  copyFile: () => new Promise<void>(resolve => (mockFinishCopy = resolve)),
  getFileEntry: async (path: string) => ({ path, size: mockSize }),
}));

test('shows a spinner while Android downloads a cloud document', async () => {
  render(<OverlayHost />);
  const picking = pickFile();
  const getSpinnerCount = () => screen.UNSAFE_queryAllByType(PrimaryLoading).length;
  // An empty act lets pending promises settle, until pickFile waits for the copy.
  await act(async () => {});
  expect(getSpinnerCount()).toBe(1);

  await act(async () => mockFinishCopy());
  expect(getSpinnerCount()).toBe(0);
  // The name is returned as the picker gave it, but the path is built from digits and the
  // extension, so ../ can't lead out of the folder.
  expect(await picking).toMatchObject({
    path: expect.stringMatching(/^file:\/\/\/cache\/documents\/\d+\.pdf$/),
    filename: '../报价.pdf',
  });
});

test('copies a cloud document again when its first copy on Android is empty', async () => {
  mockSize = 0;
  const picking = pickFile();
  await act(async () => {});
  mockFinishCopy();
  const { path } = (await picking) ?? {};
  expect(await picking).toMatchObject({ size: 5 });
  expect(mockCopy).toHaveBeenCalledWith({ from: 'content://cloud/document/1', to: path });
});
