/*
 * Renders one help document as a row that keeps its own busy state. A press downloads the file,
 * then passes a video's local path to `onPlay` or opens any other file in the viewer. The parent
 * decides how a video is played.
 */
import { open } from '@pelloq/file-viewer';
import { getFileName, useFileDownload } from '@pelloq/media/download';
import { galleryTypeFromFilename } from '@pelloq/media/picked-file';
import { useResourceUrl as useResolveUrl } from '@pelloq/media/resources';
import { watchScreen } from '@pelloq/navigation/container';
import { useState } from 'react';
import { Colors } from '../look';
import { HomeCardRow } from './HomeCardRow';
import type { HelpDocument } from './useHomeData';

type HelpRowProps = {
  document: HelpDocument;
  isLast: boolean;
  /** Receives the local path of a video. */
  onPlay: (filePath: string) => void;
};

/** A manual or a lesson, which opens once it has been fetched. */
export function HelpRow({ document: { name, url }, isLast, onPlay }: HelpRowProps) {
  const { resolveFullUrl } = useResolveUrl();
  const { downloadFile } = useFileDownload();
  const [busy, setBusy] = useState(false);
  const fileUrl = resolveFullUrl(url);
  const isVideo = galleryTypeFromFilename(getFileName(fileUrl)) === 'video';

  async function show() {
    // Has to be called before the download starts, because the check after the `await` asks
    // whether the screen is still there.
    const isStillThere = watchScreen();
    const path = await downloadFile({ fileUrl });
    // Without this check, a slow download would open its file over whatever the user has moved on
    // to.
    if (!isStillThere()) return;
    if (isVideo) onPlay(path);
    else await open({ path, title: name });
  }

  return (
    <HomeCardRow
      icon={isVideo ? 'creditscore-jiaoxueshipin' : 'creditscore-shiyongshouce'}
      color={isVideo ? Colors.SuccessColor : Colors.PrimaryColor}
      text={name}
      isLast={isLast}
      busy={busy}
      onPress={() => {
        // The row is disabled from here until `show` settles. A failed download is swallowed and
        // just ends the spinner, and `finally` also covers the early return in `show`.
        setBusy(true);
        show()
          .catch(() => undefined)
          .finally(() => setBusy(false));
      }}
    />
  );
}
