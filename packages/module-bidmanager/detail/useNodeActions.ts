import { useWrite } from '@pelloq/business/write';
import { Dialog } from '@pelloq/ui-kit/dialog';
import { Toast } from '@pelloq/ui-kit/toast';
import type { NoticeSheetOptions } from '../notices/NoticeSheet';
import type { Attachment, TenderNode } from '../records';
import { TenderNodeCode } from '../steps/nodeRules';
import { SubmittedFiles, type TenderDetailData } from './useTenderDetailData';

const { announcement, signUp, qualification, tenderFile, tenderFile2, bid, result } = TenderNodeCode;

type NodeActionOptions = {
  data: TenderDetailData;
  showModal: (options: NoticeSheetOptions) => void;
  /** Called after the tender has changed. */
  onChange: () => void;
};

/** What the steps of a tender offer: papers to read, and papers to sign for. */
export function useNodeActions({ data, showModal, onChange }: NodeActionOptions) {
  const reading = useWrite(async (read: () => Promise<NoticeSheetOptions | undefined>) => {
    const sheet = await read();
    if (sheet) showModal(sheet);
  });
  const signing = useWrite((sign: () => Promise<void>) => sign(), { done: '签收成功' });

  async function signFor(sign: () => Promise<void>) {
    if (await signing.run(sign)) onChange();
  }

  /** Opens what belongs to a step that is done. */
  function open({ nodeCode, note }: TenderNode) {
    switch (nodeCode) {
      case announcement:
        return reading.run(async () => {
          const notice = await data.querybindGetTenderNotice();
          return {
            title: '招标公告',
            text: { title: '公告正文', html: notice.announcementSummary },
            files: { title: '公告附件', list: notice.announcementAttachments },
          };
        });
      case signUp:
        return reading.run(() =>
          filesOf(
            { title: '报名附件', tab: '报名附件', none: '暂无报名附件' },
            data.querybindGetFile(SubmittedFiles.signUp),
          ),
        );
      case qualification:
        return Dialog.show({ title: '提示', message: note, actions: [{ title: '确定' }] });
      case tenderFile:
      case tenderFile2:
        return reading.run(async () => {
          const file = await data.querybindGetTenderFile();
          return {
            title: '招标文件',
            text: { title: '招标内容', html: file.tenderFileSummary },
            files: { title: '招标附件', list: file.tenderFileAttachments },
          };
        });
      case bid:
        return reading.run(() =>
          filesOf(
            { title: '投标文件', tab: '投标附件', none: '暂无投标附件' },
            data.querybindGetFile(SubmittedFiles.bid),
          ),
        );
      case result:
        return signFor(data.tobindSupplierSignTenderResult);
    }
  }

  /** Signs for the paper of a step that isn't done. A sign-up has none. */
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

  /** Opens a change notice of the announcement or of the tender file. */
  function finCheck(nodeCode: number, number: number | string) {
    const ofAnnouncement = nodeCode === announcement;
    reading.run(async () => {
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
    reading.run(() =>
      filesOf({ title: '调价附件', tab: '附件', none: '暂无调价附件' }, data.querybindQueryTenderAdjustPriceFile()),
    );

  return { running: reading.running || signing.running, open, toSignOrQuery, finCheck, openAdjustments };
}

export type NodeActions = ReturnType<typeof useNodeActions>;

async function filesOf(sheet: { title: string; tab: string; none: string }, answer: Promise<Attachment[]>) {
  const list = await answer;
  if (list.length > 0) return { title: sheet.title, files: { title: sheet.tab, list } };
  Toast.fail(sheet.none);
}
