import type * as Library from 'expo-media-library';
import { Platform } from 'react-native';
import { readFile, writeFile } from './files';
import { createExpoCheck, createExpoRequest, isGranted, setPermissionAnswer } from './permissions';

type Entry = Library.AssetInfo & { album?: string };

export const albumEntries: Entry[] = [];
const albums = new Set<string>();

/** Adds a file to the phone's album, as another app such as the camera does. */
export function addToAlbum(added: Pick<Entry, 'filename' | 'mediaType'> & Partial<Entry>) {
  const time = albumEntries.length;
  const entry: Entry = {
    id: `content://media/${albumEntries.length}`,
    uri: added.uri ?? writeFile(`DCIM/${added.filename}`, added.filename),
    width: 4000,
    height: 3000,
    duration: null,
    creationTime: time,
    modificationTime: time,
    isFavorite: false,
    ...added,
  };
  albumEntries.push(entry);
  ExpoMediaLibraryNext.emit('mediaLibraryDidChange', { hasIncrementalChanges: false });
  return entry;
}

const inCloud = new Map<string, () => Promise<void>>();

async function fetchWithoutNetwork() {
  throw new Error('Missing content editing input for image');
}

/** Makes a file available only in iCloud. `fetch` simulates its download, which fails by default. */
export const moveToCloud = ({ id }: Entry, fetch = fetchWithoutNetwork) => inCloud.set(id, fetch);

class Album implements Pick<Library.Album, 'id'> {
  constructor(readonly id: string) {}
  static get = async (title: string) => (albums.has(title) ? new Album(title) : null);
  static async create(title: string, assets: Asset[]) {
    if (privileges === 'limited') throw new Error('Refused');
    albums.add(title);
    for (const { entry } of assets) entry.album = title;
    return new Album(title);
  }
}

class Asset implements Pick<Library.Asset, 'id' | 'getInfo'> {
  constructor(readonly id: string) {}
  get entry() {
    const found = albumEntries.find(({ id }) => id === this.id);
    if (!found) throw new Error(`No such asset: ${this.id}`);
    return found;
  }
  /** iOS appends metadata to the URL of a video. */
  getInfo = async () => {
    const { uri, mediaType } = this.entry;
    await inCloud.get(this.id)?.();
    return { ...this.entry, uri: Platform.OS === 'ios' && mediaType === 'video' ? `${uri}#YnBsaXN0` : uri };
  };
  static async create(path: string, album?: Album) {
    if (Platform.OS === 'ios' && !isGranted('album') && !isGranted('adding to the album')) throw new Error('Refused');
    const filename = path.slice(path.lastIndexOf('/') + 1);
    readFile(path);
    // Android reads the date of a picture from its EXIF data, which is missing here.
    const date = Platform.OS === 'android' ? { creationTime: null } : {};
    const mediaType = 'image' as Library.MediaType;
    return new Asset(addToAlbum({ filename, mediaType, album: album?.id, ...date }).id);
  }
}

class Query {
  private found = isGranted('album') ? albumEntries : [];
  within<Field extends keyof Library.AssetFieldValueMap>(field: Field, values: Library.AssetFieldValueMap[Field][]) {
    this.found = this.found.filter(entry => values.includes(entry[field] as never));
    return this;
  }
  exeForMetadata = async (): Promise<Library.AssetMetadata[]> => [...this.found];
}

/**
 * The app's manifest doesn't declare the audio permission. Android denies it without asking the user, together with all
 * permissions of the same request.
 */
setPermissionAnswer('music', 'blocked');
const getPermissionName = (writeOnly?: boolean, kinds: Library.GranularPermission[] = ['audio', 'photo', 'video']) => {
  if (writeOnly) return 'adding to the album';
  if (Platform.OS === 'ios') return 'album';
  if (kinds.includes('audio')) return 'music';
  return kinds.includes('photo') && kinds.includes('video') ? 'album' : 'a part of the album';
};

let privileges: 'all' | 'limited' = 'all';

/** Simulates an iOS user who gives the app access to selected pictures only. */
export const limitAlbumAccess = () => {
  privileges = 'limited';
};

const withPrivileges = async (response: Promise<Library.EXPermissionResponse>) => ({
  ...(await response),
  accessPrivileges: isGranted('album') ? privileges : ('none' as const),
});

type Ask = typeof Library.getPermissionsAsync;
type Events = { mediaLibraryDidChange(event: Library.MediaLibraryAssetsChangeEvent): void };

export const ExpoMediaLibraryNext = Object.assign(new globalThis.expo.NativeModule<Events>(), {
  Album,
  Asset,
  Query,
  getPermissionsAsync: ((...asked) => withPrivileges(createExpoCheck(getPermissionName(...asked))())) as Ask,
  requestPermissionsAsync: ((...asked) => withPrivileges(createExpoRequest(getPermissionName(...asked))())) as Ask,
});
