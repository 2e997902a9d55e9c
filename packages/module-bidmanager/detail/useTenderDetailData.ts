import { useApplicationContext } from '@pelloq/application';
import { errorByRefusal, type errorBySuccess, type ResponseEnvelope, useHttpClient } from '@pelloq/http';
import { isSignInExpired } from '@pelloq/http/core';
import { writing } from '@pelloq/records/write';
import { Toast } from '@pelloq/ui-kit/toast';
import { useRef } from 'react';
import { AppURL } from '../paths';
import type {
  Attachment,
  BidBasicInfo,
  ChangeRecord,
  Contact,
  EntryCheck,
  OldTenderDetail,
  TenderDetails,
  TenderNode,
} from '../records';
import type { TenderItem } from '../routes';
import { checkWritten, unwrapReply } from './unwrapReply';

const { MERRIDAN_SUPPLIER, TENDER, OTHER } = AppURL;

export type TenderProgress = {
  trackingInfo: TenderNode[];
  certification?: EntryCheck;
  tenderDetails: TenderDetails;
};

type NodeDetail = { tenderDetailNodes?: TenderNode[] | null; bidBasicInfo?: BidBasicInfo };
type Announcement = { announcementSummary?: string; announcementAttachments?: Attachment[] | null };
/** In place of the files it may say why there are none. */
type SubmittedPapers = { attachments?: Attachment[] | null; message?: string };
type TenderFile = { tenderFileSummary?: string; tenderFileAttachments?: Attachment[] | null };

/** Which files the supplier has handed in. */
export const SubmittedFiles = { signUp: 1, bid: 7 } as const;

/** All requests for one tender. Readings and writings reject with a text for the user. */
export function useTenderDetailData(item: TenderItem) {
  const { appName, config } = useApplicationContext();
  const request = useHttpClient({ method: 'POST' });
  const change = useHttpClient(writing({ option: { keepNulls: true } }));

  const isSibling = appName === 'tandrel';
  // Tenders of the older system are signed for there.
  const signsInOldSystem = isSibling || item.dataSource === 'V1' || item.dataSource === 1;
  const tenderSysNo = item.oldSysNo ?? item.tenderId;
  const bidBasicInfoNo = item.bidBasicInfoNo ?? item.bizTenderCode;
  const oldPath = (name: string) => `${oldPrefix(config.env)}/tender/TenderApp/${name}`;

  // What a later load misses or is refused stays as it was.
  const known = useRef<TenderProgress>({ trackingInfo: [], tenderDetails: {} });

  async function read<Data>(url: string, oldName: string, data: object = {}, errorOf?: typeof errorBySuccess) {
    const reply = await request(
      isSibling
        ? { url: oldPath(oldName), data: { tenderSysNo, ...data } }
        : { url, data: { bidBasicInfoNo, ...data } },
    ).catch(failure => {
      throw isSignInExpired(failure) ? failure : new Error('操作频繁，请稍后再试');
    });
    return unwrapReply<Data>(reply.data, errorOf) ?? ({} as Data);
  }

  async function readFiles(url: string, oldName: string, data?: object, errorOf?: typeof errorBySuccess) {
    const files = await read<Attachment[] | SubmittedPapers>(url, oldName, data, errorOf);
    if (Array.isArray(files)) return files;
    if (!files.attachments && files.message) throw new Error(files.message);
    return files.attachments ?? [];
  }

  async function write(url: string, oldName: string, data: object = {}) {
    const { data: reply } = await change(
      signsInOldSystem
        ? { url: oldPath(oldName), data: { tenderSysNo, ...data } }
        : { url, data: { bidBasicInfoNo, ...data } },
    );
    checkWritten(reply);
  }

  const queryEntry = () =>
    part<EntryCheck>(
      request({
        url: '/api/hesper/v1/mobile/bidApp/checkSupplierEntryInfo',
        method: 'GET',
        params: { bidBasicInfoNo },
      }),
      {},
    );

  async function loadTender(): Promise<TenderProgress> {
    const latest = { tenderDetailNodes: known.current.trackingInfo, bidBasicInfo: known.current.tenderDetails };
    const [detail, certification] = await Promise.all([
      part<NodeDetail>(request({ url: MERRIDAN_SUPPLIER.GET_TENDER_DETAIL, data: { bidBasicInfoNo } }), latest, latest),
      queryEntry(),
    ]);
    if (!detail || !certification) throw new Error(FAILED);
    const nodes = detail.tenderDetailNodes ?? [];
    return { trackingInfo: nodes, certification, tenderDetails: (nodes.length > 0 && detail.bidBasicInfo) || {} };
  }

  async function loadSiblingTender(): Promise<TenderProgress> {
    const { bizTenderCode, dataSource, dataSourceType = dataSource, tenderId } = item;
    const queryDetail = () =>
      part<OldTenderDetail>(
        request({ url: TENDER.GET_TENDER_DETAIL, data: { bizTenderCode, dataSource, tenderId } }),
        {},
      );
    // Whether it is a favourite shows nowhere here, but a refusal is told.
    await part(
      request({ url: OTHER.IS_COLLECT_TENDER, data: { tenderCode: bizTenderCode, dataSourceType, tenderId } }),
      {},
    );

    if (dataSource !== 1) {
      const tenderDetails = await queryDetail();
      if (!tenderDetails) throw new Error(FAILED);
      return { trackingInfo: [], tenderDetails };
    }
    const [trackingInfo, certification, tenderDetails] = await Promise.all([
      part<TenderNode[]>(request({ url: oldPath('GetBidNodeSummary'), method: 'GET', params: { tenderSysNo } }), []),
      queryEntry(),
      queryDetail(),
    ]);
    if (!trackingInfo && !certification && !tenderDetails) throw new Error(FAILED);
    return {
      trackingInfo: trackingInfo ?? known.current.trackingInfo,
      certification: certification ?? known.current.certification,
      tenderDetails: tenderDetails ?? known.current.tenderDetails,
    };
  }

  async function initData() {
    known.current = await (isSibling ? loadSiblingTender() : loadTender());
    return known.current;
  }

  return {
    /** Names the tender where something is written, see `useWrite`. */
    subject: `tender ${item.bizTenderCode}`,
    initData,

    querybindGetTenderNotice: () => read<Announcement>(MERRIDAN_SUPPLIER.GET_TENDER_NOC, 'QueryTenderAnnouncement'),
    querybindGetTenderFile: () => read<TenderFile>(MERRIDAN_SUPPLIER.GET_TENDER_BID_FILE, 'QueryTenderFile'),
    querybinGetTenderAnnouncementChange: (sysNo: number | string) =>
      read<ChangeRecord>(
        MERRIDAN_SUPPLIER.GET_TENDER_NOC_CHANGE,
        'QueryTenderAnnouncementChangeByChangeSysNo',
        isSibling ? { tenderChangeSysNo: sysNo } : { announcementChangeBizNo: sysNo },
      ),
    queryTenderFileChangeInfoBySysNo: (sysNo: number | string) =>
      read<ChangeRecord>(
        MERRIDAN_SUPPLIER.GET_TENDER_BID_FILE_CHANGE,
        'QueryTenderFileChangeByChangeSysNo',
        isSibling ? { tenderChangeSysNo: sysNo } : { bidFileChangeBizNo: sysNo },
      ),
    querybindGetFile: (businessType: (typeof SubmittedFiles)[keyof typeof SubmittedFiles]) =>
      readFiles(
        businessType === SubmittedFiles.bid
          ? MERRIDAN_SUPPLIER.GET_TENDER_MY_BID_FILE
          : MERRIDAN_SUPPLIER.GET_TENDER_APPLY_ATTACHMENTS,
        'QueryTenderSupplierFileAttachments',
        isSibling ? { businessType } : {},
      ),
    querybindQueryTenderAdjustPriceFile: () =>
      readFiles(MERRIDAN_SUPPLIER.GET_ADJUST_ATTACHMENTS, 'QueryTenderAdjustPriceFile', {}, errorByRefusal),

    // These sign for something: the announcement, the tender file, the result.
    tobindSupplierSignAnnouncement: () => write(MERRIDAN_SUPPLIER.SIGN_TENDER_NOC, 'SupplierSignAnnouncement'),
    tobindSignTenderFile: () => write(MERRIDAN_SUPPLIER.SIGN_TENDER_FILE, 'SignTenderFile'),
    tobindSupplierSignTenderResult: () => write(MERRIDAN_SUPPLIER.SIGN_TENDER_RESULT, 'SupplierSignTenderResult'),
    updatebindUpdateContactInfo: ({ name, phone, email }: Contact) =>
      write(MERRIDAN_SUPPLIER.CHANGE_CONTACT_INFO, 'UpdateContactInfo', {
        contactName: name,
        contactPhone: phone,
        contactEmail: email,
      }),
  };
}

export type TenderDetailData = ReturnType<typeof useTenderDetailData>;

const FAILED = '出错啦！';

/** The gateway for trials has the older services at its root. */
const oldPrefix = (env: string) => (['production', 'prd-test'].includes(env) ? '/api/palvex/v1' : '/api');

/**
 * One of the answers that make up the page, or `empty` when it holds nothing. A refusal is told here; whether the page
 * can do without is for its caller.
 */
async function part<Data>(reply: Promise<{ data: ResponseEnvelope }>, empty: Data, whenRefused?: Data) {
  const answer = await reply.catch(() => undefined);
  if (!answer) return undefined;
  try {
    return unwrapReply<Data>(answer.data) ?? empty;
  } catch (refusal) {
    Toast.fail((refusal as Error).message);
    return whenRefused;
  }
}
