/*
 * Passes a local path straight to the album, but downloads a web picture first, once storage
 * permission is granted. Both routes share one catch, which turns a failure into a toast and
 * `false`.
 */
import { saveToAlbum } from '@pelloq/platform/album';
import { deleteFile } from '@pelloq/platform/files';
import { requestPermission } from '@pelloq/platform/permissions';
import { downloadToCache } from '@pelloq/transfer/cached-download';
import { Toast } from '@pelloq/ui-kit/toast';

/** Saves a picture to the phone's album and shows a toast with the result. Returns whether it was saved. */
export async function savePictureToAlbum(uri: string) {
  if ((await requestPermission('storage')) !== 'granted') {
    Toast.fail('未获取到您的储存权限');
    return false;
  }
  try {
    // Without `await`, a rejection would bypass the catch and the success toast would appear too
    // early.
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
  const [extension = '.jpg'] = url.split('?')[0].match(/\.(?:png|gif|webp|jpe?g)$/i) ?? [];
  const copy = await downloadToCache({ url, name: `${Date.now()}${extension}`, folder: 'gallery' });
  // Deletes the copy even if saving fails; the rejection still reaches the caller.
  await saveToAlbum(copy).finally(() => deleteFile(copy));
}
