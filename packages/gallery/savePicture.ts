/*
 * Asks for storage permission, then saves a local picture directly and a web picture through a
 * temporary copy. A failed download or save ends in a toast and `false`, not in a rejected
 * promise.
 */
import { saveToAlbum } from '@pelloq/platform/album';
import { deleteFile } from '@pelloq/platform/files';
import { requestPermission } from '@pelloq/platform/permissions';
import { downloadToCache } from '@pelloq/transfer/cached-download';
import { Toast } from '@pelloq/ui-kit/toast';

/** Puts a picture into the phone's album and tells the user how that went. */
export async function savePicture(uri: string) {
  if ((await requestPermission('storage')) !== 'granted') {
    Toast.fail('未获取到您的储存权限');
    return false;
  }
  try {
    if (/^https?:/i.test(uri)) await saveRemotePicture(uri);
    else await saveToAlbum(uri);
    Toast.success('保存成功');
    return true;
  } catch {
    Toast.fail('保存失败');
    return false;
  }
}

async function saveRemotePicture(url: string) {
  // The query is cut off first, so `a.png?w=200` gives `.png`. A URL without a listed ending gets
  // `.jpg`.
  const [ending = '.jpg'] = url.split('?')[0].match(/\.(?:png|gif|webp|jpe?g)$/i) ?? [];
  const copy = await downloadToCache({ url, name: `${Date.now()}${ending}`, folder: 'gallery' });
  await saveToAlbum(copy).finally(() => deleteFile(copy));
}
