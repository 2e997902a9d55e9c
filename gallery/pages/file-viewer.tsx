/*
 * Tries several ways to look at files: opening a remote one outside the page, browsing a directory
 * or an archive, previewing through a viewer host, and listing a record's attachments. Two modals
 * are driven by state that holds their target, and a third is opened through its ref. The sample
 * folder is written to the cache before its path reaches the directory modal.
 */
import { DirectoryViewerModal, open } from '@pelloq/file-viewer';
import { FilePreviewModal, type FilePreviewModalReference, PreviewModal } from '@pelloq/file-viewer/preview';
import { RelatedDocuments } from '@pelloq/file-viewer/related-documents';
import { cacheDirectory, writeTextFile } from '@pelloq/platform/files';
import { Toast } from '@pelloq/ui-kit/toast';
import { useRef, useState } from 'react';
import { Sample, SampleButton, Samples } from '../Sample';
import { config, files } from '../sandbox';
import { WithSandbox } from '../WithSandbox';

export const title = 'File viewer';

const viewer = config.common.prewFileHost;
const folder = `${cacheDirectory()}/sample`;

/**
 * Names go into the URLs as they are, without escaping. A press on an entry only shows its name.
 */
const attachments = ['报价清单.xlsx', '二〇二六年度商品混凝土及外加剂集中采购框架协议招标文件（修订版）.pdf'].map(
  name => ({
    name,
    url: `${files}/documents/${name}`,
  }),
);

/**
 * Turns a rejection into a toast, so the press handlers can ignore the promise. The button for a
 * file that doesn't exist depends on this to show anything.
 */
const openRemote = (path: string) =>
  open({ path: `${files}/${path}` }).catch((failure: Error) => Toast.fail(failure.message));

/**
 * Writes the files one after another, so all of them exist once the promise resolves. Repeated
 * letters serve only to reach a size: 2,400,000 bytes for a large file, 1536 for exactly 1.5 KiB
 * and 1023 for one byte less than 1 KiB. The photo is empty, for a size of zero. The paths also
 * give two levels of folders and an upper-case extension.
 */
async function fillFolder() {
  await writeTextFile(
    `${folder}/招标文件/技术标/施工组织设计（含专项方案、进度计划及资源配置计划）最终版.pdf`,
    'x'.repeat(2_400_000),
  );
  await writeTextFile(`${folder}/招标文件/报价清单.xlsx`, 'x'.repeat(1536));
  await writeTextFile(`${folder}/图纸/说明.txt`, '图纸说明');
  await writeTextFile(`${folder}/现场照片.JPG`, '');
  await writeTextFile(`${folder}/附件.zip`, 'x'.repeat(1023));
}

export function Page() {
  return (
    <WithSandbox>
      <FileSamples />
    </WithSandbox>
  );
}

/**
 * Kept apart from Page so that its hooks and modals run beneath WithSandbox.
 */
function FileSamples() {
  const attachment = useRef<FilePreviewModalReference>(null);
  // Undefined means closed. The modal's visibility is derived from this value, so no separate flag
  // can disagree with it; previewed works the same way.
  const [directory, setDirectory] = useState<string>();
  const [previewed, setPreviewed] = useState<{ fileUrl: string; fileHost: string }>();
  // Builds a press handler for a given type, which is passed along instead of being left to the
  // URI. The handler does nothing while the modal's ref is still null.
  const show = (type: string) => () => attachment.current?.show({ uri: `${files}/documents/attachments.zip`, type });

  // Setting the directory makes the modal visible, so the writes have to finish first or it could
  // list a half-filled folder. If a write fails, the setter isn't reached.
  async function openFolder() {
    await fillFolder();
    setDirectory(folder);
  }

  // Spreading previewed while it is undefined adds no props, so PreviewModal can stay mounted
  // between previews.
  return (
    <Samples>
      <Sample name="Opened with what the phone has for it">
        <SampleButton name="PDF" onPress={() => openRemote('documents/tender-document.pdf')} />
        <SampleButton name="图片" onPress={() => openRemote('photos/site-2.jpg')} />
        <SampleButton name="不存在" onPress={() => openRemote('documents/none.pdf')} />
      </Sample>
      <Sample name="Directories">
        <SampleButton name="目录" onPress={openFolder} />
        <SampleButton name="压缩包" onPress={() => setDirectory(`${files}/documents/attachments.zip`)} />
        <SampleButton name="不存在" onPress={() => setDirectory(`${files}/documents/none.zip`)} />
      </Sample>
      <Sample name="Drawn by the platform's file viewer">
        <SampleButton
          name="PDF"
          onPress={() => setPreviewed({ fileUrl: `${files}/documents/tender-document.pdf`, fileHost: viewer })}
        />
        <SampleButton name="打不开" onPress={() => setPreviewed({ fileUrl: 'x', fileHost: 'http://localhost:1' })} />
        <SampleButton name="附件 zip" onPress={show('zip')} />
      </Sample>
      <Sample name="Attachments of a record">
        <RelatedDocuments title="附件" data={attachments} onItemPress={({ name }) => Toast.info(name)} />
      </Sample>
      <DirectoryViewerModal
        title="附件"
        visible={directory !== undefined}
        entryUri={directory}
        calculateDirectorySize
        onRequestClose={() => setDirectory(undefined)}
      />
      <PreviewModal {...previewed} isVisible={previewed !== undefined} onRequestClose={() => setPreviewed(undefined)} />
      <FilePreviewModal ref={attachment} />
    </Samples>
  );
}
