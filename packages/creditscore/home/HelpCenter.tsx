import { open } from '@pelloq/file-viewer';
import { getFileName, useFileDownload } from '@pelloq/media/download';
import { galleryTypeFromFilename } from '@pelloq/media/picked-file';
import { useResourceUrl as useResolveUrl } from '@pelloq/media/resources';
import { useOpening } from '@pelloq/records/opening';
import { useState } from 'react';
import { Colors } from '../look';
import { useCreditNavigation } from '../useCreditNavigation';
import { HomeCard, HomeCardRow } from './HomeCardRow';
import type { HelpDocument } from './useHomeData';

const isVideo = ({ url }: HelpDocument) => galleryTypeFromFilename(getFileName(url)) === 'video';

/** Manuals and lessons, which open once they have been fetched. */
export function HelpCenter({ documents }: { documents: HelpDocument[] }) {
  const navigation = useCreditNavigation();
  const { resolveFullUrl } = useResolveUrl();
  const { downloadFile } = useFileDownload();
  const [fetched, setFetched] = useState<HelpDocument>();

  const show = useOpening(
    (document: HelpDocument) => {
      setFetched(document);
      return downloadFile({ fileUrl: resolveFullUrl(document.url) }).finally(() => setFetched(undefined));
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
          busy={document === fetched}
          onPress={() => void show(document)}
        />
      ))}
    </HomeCard>
  );
}
