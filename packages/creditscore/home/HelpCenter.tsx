/*
 * Shows the help documents as rows of one card and opens the one that is pressed. The press goes
 * through `useOpenAfterRequest`: its first callback resolves the URL and downloads the file, its
 * second receives the local path and either pushes `VideoScreen` or hands the path to the file
 * viewer. The same `isVideo` test picks the icon, the color and the way of opening, so a row's
 * look matches what it does.
 */
import { open } from '@pelloq/file-viewer';
import { getFileName, useFileDownload } from '@pelloq/media/download';
import { galleryTypeFromFilename } from '@pelloq/media/picked-file';
import { useResourceUrl as useResolveUrl } from '@pelloq/media/resources';
import { useOpenAfterRequest } from '@pelloq/records/open-after-request';
import { useState } from 'react';
import { Colors } from '../look';
import { useCreditNavigation } from '../useCreditNavigation';
import { HomeCard, HomeCardRow } from './HomeCardRow';
import type { HelpDocument } from './useHomeData';

/**
 * Goes by the file name in the URL, so a name that isn't recognized as a video is treated as a
 * manual.
 */
const isVideo = ({ url }: HelpDocument) => galleryTypeFromFilename(getFileName(url)) === 'video';

/** List of manuals and tutorial videos. Pressing one downloads the file and then opens it. */
export function HelpCenter({ documents }: { documents: HelpDocument[] }) {
  const navigation = useCreditNavigation();
  const { resolveFullUrl } = useResolveUrl();
  const { downloadFile } = useFileDownload();
  // Holds the document object itself, since the rows compare it by identity to find the busy one.
  const [downloading, setDownloading] = useState<HelpDocument>();

  const openDocument = useOpenAfterRequest(
    (document: HelpDocument) => {
      setDownloading(document);
      // `finally` also runs when the download fails, so the row doesn't stay busy and disabled.
      return downloadFile({ fileUrl: resolveFullUrl(document.url) }).finally(() => setDownloading(undefined));
    },
    (path, document) =>
      isVideo(document)
        ? navigation.push('VideoScreen', { filePath: path, fileNmae: document.name })
        : open({ path, title: document.name }),
  );

  return (
    <HomeCard title="帮助中心">
      {documents.map((document, index) => (
        <HomeCardRow
          key={document.url}
          icon={isVideo(document) ? 'creditscore-jiaoxueshipin' : 'creditscore-shiyongshouce'}
          color={isVideo(document) ? Colors.SuccessColor : Colors.PrimaryColor}
          text={document.name}
          isLast={index === documents.length - 1}
          busy={document === downloading}
          onPress={() => void openDocument(document)}
        />
      ))}
    </HomeCard>
  );
}
