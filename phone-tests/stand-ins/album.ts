import type * as Library from 'expo-media-library';
import { Platform } from 'react-native';
import { readFile, writeFile } from './files';
import { answerRequests, checkForExpo, isGranted, requestForExpo } from './rights';

type Entry = Library.AssetInfo & { album?: string };

export const entries: Entry[] = [];
const albums = new Set<string>();

/** As another app adds to it, such as the camera's own. */
export function addToAlbum(added: Pick<Entry, 'filename' | 'mediaType'> & Partial<Entry>) {
  const time = entries.length;
  const entry: Entry = {
    id: `content://media/${entries.length}`,
    uri: added.uri ?? writeFile(`DCIM/${added.filename}`, added.filename),
    width: 4000,
    height: 3000,
    duration: null,
    creationTime: time,
    modificationTime: time,
    isFavorite: false,
    ...added,
  };
  entries.push(entry);
  ExpoMediaLibraryNext.emit('mediaLibraryDidChange', { hasIncrementalChanges: false });
  return entry;
}

const inCloud = new Map<string, () => Promise<void>>();

async function fetchWithoutNetwork() {
  throw new Error('Missing content editing input for image');
}

/** As an iPhone does with what takes much room, and fetches when an app asks for it. */
export const keepInCloud = ({ id }: Entry, fetch = fetchWithoutNetwork) => inCloud.set(id, fetch);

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
    const found = entries.find(({ id }) => id === this.id);
    if (!found) throw new Error(`No such asset: ${this.id}`);
    return found;
  }
  /** iOS writes notes of its own behind the address of a video. */
  getInfo = async () => {
    const { uri, mediaType } = this.entry;
    await inCloud.get(this.id)?.();
    return { ...this.entry, uri: Platform.OS === 'ios' && mediaType === 'video' ? `${uri}#YnBsaXN0` : uri };
  };
  static async create(path: string, album?: Album) {
    if (Platform.OS === 'ios' && !isGranted('album') && !isGranted('adding to the album')) throw new Error('Refused');
    const filename = path.slice(path.lastIndexOf('/') + 1);
    readFile(path);
    // Android takes the date of a picture from what its camera has noted in it.
    const date = Platform.OS === 'android' ? { creationTime: null } : {};
    const mediaType = 'image' as Library.MediaType;
    return new Asset(addToAlbum({ filename, mediaType, album: album?.id, ...date }).id);
  }
}

class Query {
  private found = isGranted('album') ? entries : [];
  within<Field extends keyof Library.AssetFieldValueMap>(field: Field, values: Library.AssetFieldValueMap[Field][]) {
    this.found = this.found.filter(entry => values.includes(entry[field] as never));
    return this;
  }
  exeForMetadata = async (): Promise<Library.AssetMetadata[]> => [...this.found];
}

/** The build declares no right to music: Android refuses it unasked, and all that is asked for with it. */
answerRequests('music', 'blocked');
const rightTo = (writeOnly?: boolean, kinds: Library.GranularPermission[] = ['audio', 'photo', 'video']) => {
  if (writeOnly) return 'adding to the album';
  if (Platform.OS === 'ios') return 'album';
  if (kinds.includes('audio')) return 'music';
  return kinds.includes('photo') && kinds.includes('video') ? 'album' : 'a part of the album';
};

let privileges: 'all' | 'limited' = 'all';

/** iOS lets the user choose what of the album an app sees. */
export const showPartOfAlbum = () => {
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
  getPermissionsAsync: ((...asked) => withPrivileges(checkForExpo(rightTo(...asked))())) as Ask,
  requestPermissionsAsync: ((...asked) => withPrivileges(requestForExpo(rightTo(...asked))())) as Ask,
});
