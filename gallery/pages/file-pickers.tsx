/*
 * Shows attachment pickers for editing and read-only lists over sample files. Page supplies the
 * safe area, a small application context and an overlay host around them. Two editing pickers take
 * their props from useFileUpload, and the third keeps its list in local state with its own upload
 * function. The read-only lists draw constant arrays and take no upload functions.
 */
import { ApplicationContext, type ApplicationValue } from '@pelloq/application';
import { useFileDownload } from '@pelloq/media/download';
import { useFileUpload } from '@pelloq/media/file-upload';
import { ImageListPicker2 } from '@pelloq/media/for-hosts';
import { ImageListPicker } from '@pelloq/media/image-list-picker';
import type { PickerFileItem } from '@pelloq/media/picked-file';
import { OverlayHost } from '@pelloq/ui-kit/overlay';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Sample, Samples } from '../Sample';
import { config, files } from '../sandbox';

/**
 * Contains config and nothing else. The double cast silences the type checker, so any other member
 * read from this context is undefined.
 */
const application = { config } as unknown as ApplicationValue;

const stored: PickerFileItem[] = [
  { key: '1', type: 'image', url: `${files}/photos/site-1.jpg`, filename: '现场照片.jpg' },
  { key: '2', type: 'video', url: `${files}/videos/site.mp4`, filename: '现场视频.mp4' },
  {
    key: '3',
    type: 'pdf',
    url: `${files}/documents/tender-document.pdf`,
    filename: '武汉城市综合体项目招标文件（第二版）.pdf',
  },
  { key: '4', type: 'xls', url: `${files}/documents/prices.xlsx`, filename: '报价表.xlsx' },
  { key: '5', type: 'zip', url: `${files}/documents/attachments.zip`, filename: '附件.zip' },
];

/**
 * Copies of stored entries in different upload states. The spread comes first so that the new key
 * replaces the copied one: three entries come from stored[0] and would otherwise share key 1. The
 * last one has no status.
 */
const states: PickerFileItem[] = [
  { ...stored[0], key: '6', status: 'uploading' },
  { ...stored[0], key: '7', status: 'error' },
  { ...stored[2], key: '8', status: 'uploading' },
  { ...stored[3], key: '9', status: 'error' },
  { ...stored[0], key: '10' },
];

export const title = 'File pickers';

/**
 * OverlayHost stands inside ApplicationContext, beside the samples, so that whatever it renders
 * over the page can read the same context value.
 */
export function Page() {
  return (
    <SafeAreaProvider>
      <ApplicationContext value={application}>
        <Samples>
          <Sample name="附件：照片、视频和文件，最多 9 个" style={styles.area}>
            <Attachments />
          </Sample>
          <Sample name="身份证：一张照片，带取景框" style={styles.area}>
            <IdentityCard />
          </Sample>
          <Sample name="只读附件" style={styles.area}>
            <StoredFiles files={stored} />
          </Sample>
          <Sample name="上传中、失败、更多" style={styles.area}>
            <StoredFiles files={states} />
          </Sample>
          <Sample name="ImageListPicker2，只选图片，最多 3 张" style={styles.area}>
            <SecondPicker />
          </Sample>
        </Samples>
        <OverlayHost />
      </ApplicationContext>
    </SafeAreaProvider>
  );
}

/**
 * The hook's props are spread first, so the props written after them win where names coincide. The
 * arrow around downloadFile turns the picker's plain URL into the object the hook's function
 * expects.
 */
function Attachments() {
  const { downloadFile } = useFileDownload();
  return (
    <ImageListPicker
      {...useFileUpload()}
      allowDelete
      maxUploadNum={9}
      withFile="with"
      fileMaxSize={5120}
      videoMaxDuration={10}
      addTip="添加附件"
      downloadFile={fileUrl => downloadFile({ fileUrl })}
    />
  );
}

/**
 * The item fills the row between the paddings of styles.area, 16 on each side: a window 390 wide
 * gives an item of 358. Reading the width through the hook makes it follow a resize or a rotation.
 */
function IdentityCard() {
  const { width } = useWindowDimensions();
  return (
    <ImageListPicker
      {...useFileUpload()}
      allowDelete
      maxUploadNum={1}
      sourceType="photo"
      itemWidth={width - 32}
      itemHeight={200}
      addTip="上传人像面"
      cameraMask={area => <View style={[styles.frame, area]} />}
    />
  );
}

/**
 * The prop is renamed to dataSource because files would hide the imported base URL of the same
 * name inside this function.
 */
function StoredFiles({ files: dataSource }: { files: PickerFileItem[] }) {
  const { downloadFile } = useFileDownload();
  return (
    <ImageListPicker
      dataSource={dataSource}
      model="check"
      maxNum={5}
      downloadFile={fileUrl => downloadFile({ fileUrl })}
    />
  );
}

/**
 * The list lives here and the picker changes it through setDataSource. uploadFile keeps one result
 * per path but ignores what was picked, so three chosen pictures give the same URL three times.
 */
function SecondPicker() {
  const [dataSource, setDataSource] = useState<PickerFileItem[]>([]);
  return (
    <ImageListPicker2
      dataSource={dataSource}
      setDataSource={setDataSource}
      assetType="photo"
      addAction="album"
      maxCount={3}
      allowDelete
      uploadFile={async paths => paths.map(() => `${files}/photos/site-1.jpg`)}
    />
  );
}

/**
 * area follows frame in the mask's style array, so its values win where both set the same
 * property. frame is absolutely positioned so that it lies over the camera picture without taking
 * up layout space.
 */
const styles = StyleSheet.create({
  area: { padding: 16 },
  frame: { position: 'absolute', margin: 40, borderWidth: 2, borderRadius: 8, borderColor: 'rgba(255, 149, 0, 1)' },
});
