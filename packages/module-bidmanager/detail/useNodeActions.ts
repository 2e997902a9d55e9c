import type { useDetailLoader } from '@pelloq/records/detail-loader';
import { useOpening } from '@pelloq/records/opening';
import { useWrite } from '@pelloq/records/write';
import { Dialog } from '@pelloq/ui-kit/dialog';
import { Toast } from '@pelloq/ui-kit/toast';
import type { NoticeSheetOptions } from '../notices/NoticeSheet';
import type { TenderNode } from '../records';
import { TenderNodeCode } from '../steps/nodeRules';
import { SubmittedFiles, type TenderDetailData, type TenderProgress } from './useTenderDetailData';

const { announcement, signUp, qualification, tenderFile, tenderFile2, bid, result } = TenderNodeCode;

type NodeActionOptions = {
  data: TenderDetailData;
  /** It loads anew whenever something has been signed for. */
  tender: ReturnType<typeof useDetailLoader<TenderProgress>>;
  showModal: (options: NoticeSheetOptions) => void;
};

/** `none`: told in the place of a sheet without files. */
type Paper = NoticeSheetOptions & { none?: string };

/** What the steps of a tender offer: papers to read, and papers to sign for. */
export function useNodeActions({ data, tender, showModal }: NodeActionOptions) {
  const read = useOpening(
    (find: () => Promise<Paper>) => find(),
    ({ none, ...sheet }) => (none && !sheet.files.list?.length ? Toast.fail(none) : showModal(sheet)),
  );
  const signing = useWrite((sign: () => Promise<unknown>) => sign(), {
    done: '签收成功',
    subject: data.subject,
    // A refused reload brings the same steps again.
    record: tender.data?.trackingInfo,
  });

  async function signFor(sign: () => Promise<unknown>) {
    if (!signing.isOutdated) await signing.run(sign);
    // The changed tender could not be loaded, and the page has no other way to ask for it.
    else if (!tender.refreshing) await tender.refetch();
  }

  /** Opens what belongs to a step that is done. */
  function open({ nodeCode, note }: TenderNode) {
    switch (nodeCode) {
      case announcement:
        return read(async () => {
          const notice = await data.querybindGetTenderNotice();
          return {
            title: '招标公告',
            text: { title: '公告正文', html: notice.announcementSummary },
            files: { title: '公告附件', list: notice.announcementAttachments },
          };
        });
      case signUp:
        return read(async () => ({
          title: '报名附件',
          files: { title: '报名附件', list: await data.querybindGetFile(SubmittedFiles.signUp) },
          none: '暂无报名附件',
        }));
      case qualification:
        return Dialog.show({ title: '提示', message: note, actions: [{ title: '确定' }] });
      case tenderFile:
      case tenderFile2:
        return read(async () => {
          const file = await data.querybindGetTenderFile();
          return {
            title: '招标文件',
            text: { title: '招标内容', html: file.tenderFileSummary },
            files: { title: '招标附件', list: file.tenderFileAttachments },
          };
        });
      case bid:
        return read(async () => ({
          title: '投标文件',
          files: { title: '投标附件', list: await data.querybindGetFile(SubmittedFiles.bid) },
          none: '暂无投标附件',
        }));
      case result:
        return signFor(data.tobindSupplierSignTenderResult);
    }
  }

  /** Signs for the paper of a step that isn't done, and asks for nothing. A sign-up has none. */
  function toSignOrQuery({ nodeCode, note }: TenderNode) {
    switch (nodeCode) {
      case announcement:
        return signFor(data.tobindSupplierSignAnnouncement);
      case qualification:
        return Dialog.show({ title: '备注', message: note, actions: [{ title: '确定' }] });
      case tenderFile:
      case tenderFile2:
        return signFor(data.tobindSignTenderFile);
      case result:
        return signFor(data.tobindSupplierSignTenderResult);
    }
  }

  /** Checks nothing, in spite of its name: it opens a change notice of the announcement or of the tender file. */
  function finCheck(nodeCode: number, number: number | string) {
    const ofAnnouncement = nodeCode === announcement;
    read(async () => {
      const change = await (ofAnnouncement
        ? data.querybinGetTenderAnnouncementChange(number)
        : data.queryTenderFileChangeInfoBySysNo(number));
      return {
        title: '查看变更',
        text: { title: ofAnnouncement ? '公告正文' : '招标正文', change },
        files: { title: ofAnnouncement ? '公告附件' : '招标附件', list: change.fileAttachments },
      };
    });
  }

  const openAdjustments = () =>
    read(async () => ({
      title: '调价附件',
      files: { title: '附件', list: await data.querybindQueryTenderAdjustPriceFile() },
      none: '暂无调价附件',
    }));

  return { signing: signing.running, signFor, open, toSignOrQuery, finCheck, openAdjustments };
}

export type NodeActions = ReturnType<typeof useNodeActions>;
