import type { useDetailLoader } from '@pelloq/records/detail-loader';
import { useOpenAfterRequest } from '@pelloq/records/open-after-request';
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
  /** Loader of the tender's details. It reloads after each acknowledgement. */
  tender: ReturnType<typeof useDetailLoader<TenderProgress>>;
  showModal: (options: NoticeSheetOptions) => void;
};

/** Document to show in a sheet. If it has no files, the message in `none` is shown instead. */
type NoticeDocument = NoticeSheetOptions & { none?: string };

/** Returns the actions of a tender's steps: opening their documents and acknowledging them. */
export function useNodeActions({ data, tender, showModal }: NodeActionOptions) {
  const openDocument = useOpenAfterRequest(
    (load: () => Promise<NoticeDocument>) => load(),
    ({ none, ...sheet }) => (none && !sheet.files.list?.length ? Toast.fail(none) : showModal(sheet)),
  );
  const signing = useWrite((sign: () => Promise<unknown>) => sign(), {
    done: '签收成功',
    subject: data.subject,
    // After an acknowledgement, the buttons are blocked until new steps have been loaded. The whole tender can't be
    // used for this check, because a failed reload returns the old steps in a new object.
    record: tender.data?.trackingInfo,
  });

  async function signFor(sign: () => Promise<unknown>) {
    if (!signing.isOutdated) await signing.run(sign);
    // After the last acknowledgement, reloading the tender has failed. The button retries the reload, because the page
    // has no other retry button.
    else if (!tender.refreshing) await tender.refetch();
  }

  /** Opens the documents of a completed step. */
  function open({ nodeCode, note }: TenderNode) {
    switch (nodeCode) {
      case announcement:
        return openDocument(async () => {
          const notice = await data.querybindGetTenderNotice();
          return {
            title: '招标公告',
            text: { title: '公告正文', html: notice.announcementSummary },
            files: { title: '公告附件', list: notice.announcementAttachments },
          };
        });
      case signUp:
        return openDocument(async () => ({
          title: '报名附件',
          files: { title: '报名附件', list: await data.querybindGetFile(SubmittedFiles.signUp) },
          none: '暂无报名附件',
        }));
      case qualification:
        return Dialog.show({ title: '提示', message: note, actions: [{ title: '确定' }] });
      case tenderFile:
      case tenderFile2:
        return openDocument(async () => {
          const file = await data.querybindGetTenderFile();
          return {
            title: '招标文件',
            text: { title: '招标内容', html: file.tenderFileSummary },
            files: { title: '招标附件', list: file.tenderFileAttachments },
          };
        });
      case bid:
        return openDocument(async () => ({
          title: '投标文件',
          files: { title: '投标附件', list: await data.querybindGetFile(SubmittedFiles.bid) },
          none: '暂无投标附件',
        }));
      case result:
        return signFor(data.tobindSupplierSignTenderResult);
    }
  }

  /** Acknowledges the document of an incomplete step. Does nothing for a sign-up, which has no document. */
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

  /** Opens a change notice of the announcement or the tender file. Despite its name, it doesn't check anything. */
  function finCheck(nodeCode: number, number: number | string) {
    const isAnnouncement = nodeCode === announcement;
    openDocument(async () => {
      const change = await (isAnnouncement
        ? data.querybinGetTenderAnnouncementChange(number)
        : data.queryTenderFileChangeInfoBySysNo(number));
      return {
        title: '查看变更',
        text: { title: isAnnouncement ? '公告正文' : '招标正文', change },
        files: { title: isAnnouncement ? '公告附件' : '招标附件', list: change.fileAttachments },
      };
    });
  }

  const openAdjustments = () =>
    openDocument(async () => ({
      title: '调价附件',
      files: { title: '附件', list: await data.querybindQueryTenderAdjustPriceFile() },
      none: '暂无调价附件',
    }));

  return { signing: signing.running, signFor, open, toSignOrQuery, finCheck, openAdjustments };
}

export type NodeActions = ReturnType<typeof useNodeActions>;
