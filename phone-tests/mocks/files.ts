import type { Directory, DownloadProgress, DownloadTaskOptions, File, FileWriteOptions } from 'expo-file-system';
import { Platform } from 'react-native';

const { createHash } = require('node:crypto');
const fs = require('node:fs');
const { fileURLToPath, pathToFileURL } = require('node:url');

/** Temporary folder for the phone's files. Deleted after the tests. */
const home: string = fs.mkdtempSync(`${require('node:os').tmpdir()}/phone-`);
afterAll(() => fs.rmSync(home, { recursive: true }));

const directory = (name: string): string => {
  fs.mkdirSync(`${home}/${name}`);
  return `${pathToFileURL(`${home}/${name}`)}/`;
};

/** Writes a file as other native modules do, such as the camera. Returns its URL. */
export function writeFile(name: string, text: string): string {
  const path = `${home}/${name}`;
  fs.mkdirSync(path.slice(0, path.lastIndexOf('/')), { recursive: true });
  fs.writeFileSync(path, text);
  return pathToFileURL(path).href;
}

/** Maximum number of bytes that can be read at once. Small, so that tests don't need large files. */
const memoryLimit = 100_000;

/** Delays asynchronous operations, so that tests fail if the app doesn't wait for them. */
export const waitBriefly = () => new Promise(resolve => setTimeout(resolve, 10));

export const readFile = (uri: string): string => fs.readFileSync(fileURLToPath(uri), 'utf8');

/** Converts a file URL to the content URI by which other Android apps can read the file. */
export const toContentUri = (uri: string) => uri.replace('file://', 'content://vantrelo');

class Entry {
  constructor(public uri: string) {}
  validatePath() {}
  get path(): string {
    return fileURLToPath(this.uri.replace(/^content:\/\/\w+/, 'file://'));
  }
  get modificationTime(): number {
    return fs.statSync(this.path).mtimeMs;
  }
  /** Throws if the file doesn't exist, like most methods of this module. */
  delete() {
    fs.rmSync(this.path, { recursive: true });
  }
}

class FileSystemFile
  extends Entry
  implements
    Pick<File, 'exists' | 'size' | 'md5' | 'lastModified' | 'contentUri' | 'text' | 'base64' | 'bytes' | 'write'>,
    Pick<File, 'copy' | 'copySync' | 'move' | 'moveSync' | 'delete'>
{
  get exists(): boolean {
    return Boolean(fs.statSync(this.path, { throwIfNoEntry: false })?.isFile());
  }
  get size(): number {
    return fs.statSync(this.path).size;
  }
  get lastModified() {
    return this.modificationTime;
  }
  get contentUri() {
    return toContentUri(this.uri);
  }
  get md5(): string | null {
    return this.exists ? createHash('md5').update(fs.readFileSync(this.path)).digest('hex') : null;
  }
  /** iOS throws if the file isn't valid UTF-8. */
  text = async () => new TextDecoder('utf-8', { fatal: true }).decode(fs.readFileSync(this.path));
  base64 = async () => fs.readFileSync(this.path, 'base64');
  async bytes() {
    if (this.size > memoryLimit) throw new Error('OutOfMemoryError');
    return new Uint8Array(fs.readFileSync(this.path));
  }
  write(content: string | Uint8Array, { encoding }: FileWriteOptions = {}) {
    fs.writeFileSync(this.path, content, encoding);
  }
  copySync(to: File | Directory) {
    fs.copyFileSync(this.path, fileURLToPath(to.uri), fs.constants.COPYFILE_EXCL);
  }
  moveSync(to: File | Directory) {
    this.copySync(to);
    this.delete();
    this.uri = to.uri;
  }
  copy = (to: File | Directory) => waitBriefly().then(() => this.copySync(to));
  move = (to: File | Directory) => waitBriefly().then(() => this.moveSync(to));
}

class FileSystemDirectory
  extends Entry
  implements Pick<Directory, 'exists' | 'create' | 'info' | 'delete' | 'listAsRecords'>
{
  get exists(): boolean {
    return Boolean(fs.statSync(this.path, { throwIfNoEntry: false })?.isDirectory());
  }
  create({ intermediates = false, idempotent = false } = {}) {
    if (idempotent && fs.existsSync(this.path)) return;
    fs.mkdirSync(this.path, { recursive: intermediates });
  }
  info() {
    return { exists: true, modificationTime: this.modificationTime };
  }
  listAsRecords(): { isDirectory: boolean; uri: string }[] {
    return fs
      .readdirSync(this.path, { withFileTypes: true })
      .map((entry: { name: string; isDirectory(): boolean }) => ({
        isDirectory: entry.isDirectory(),
        uri: `${pathToFileURL(`${this.path}/${entry.name}`)}${entry.isDirectory() ? '/' : ''}`,
      }));
  }
}

/** Throws for URLs that Android rejects. Letters of any language are allowed. */
function checkUrl(url: string) {
  if (/[\s"<>\\^`{|}]|%(?![\da-f]{2})/i.test(url) || /[[\]]/.test(new URL(url).pathname)) {
    throw new Error(`Illegal character in ${url}`);
  }
}

/** Returns the file name for a download into a directory. Android ignores the Content-Disposition header. */
function suggestName(url: string, { headers }: Response) {
  const [, name] = /filename="(.+)"/.exec(headers.get('content-disposition') ?? '') ?? [];
  return (Platform.OS === 'ios' && name) || new URL(url).pathname.split('/').at(-1);
}

class FileSystemDownloadTask extends globalThis.expo.SharedObject<{ progress(event: DownloadProgress): void }> {
  private isCancelled = false;
  cancel() {
    this.isCancelled = true;
  }
  async start(url: string, to: File | Directory, { headers, sessionType = 'background' }: DownloadTaskOptions = {}) {
    checkUrl(url);
    const response = await fetch(url, { headers }).catch(lost => {
      // iOS waits for a network connection instead of failing.
      if (Platform.OS === 'ios' && sessionType === 'background') return new Promise<never>(() => {});
      throw lost;
    });
    if (!response.ok) throw new Error(`HTTP ${response.status}`);
    const path = fileURLToPath(to.uri) + (to instanceof FileSystemDirectory ? `/${suggestName(url, response)}` : '');
    const file = fs.openSync(path, 'w');
    const totalBytes = Number(response.headers.get('content-length') ?? -1);
    let bytesWritten = 0;
    for await (const bytes of response.body as unknown as AsyncIterable<Uint8Array>) {
      // On Android, the promise never settles if a download is cancelled while data arrives.
      if (this.isCancelled) return new Promise<never>(() => {});
      bytesWritten += fs.writeSync(file, bytes);
      this.emit('progress', { bytesWritten, totalBytes });
    }
    fs.closeSync(file);
    return pathToFileURL(path).href;
  }
}

export const FileSystem = {
  FileSystemFile,
  FileSystemDirectory,
  FileSystemDownloadTask,
  cacheDirectory: directory('cache'),
  documentDirectory: directory('documents'),
};

/** In the tests, a ZIP archive is a JSON object of file names and contents. */
export const RNZipArchive = {
  async unzip(path: string, directory: string, _charset: string) {
    for (const [name, text] of Object.entries(JSON.parse(fs.readFileSync(path, 'utf8')))) {
      fs.mkdirSync(directory, { recursive: true });
      fs.writeFileSync(`${directory}/${name}`, text);
    }
    return directory;
  },
};
