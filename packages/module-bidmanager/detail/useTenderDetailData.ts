/*
 * Sends the requests of a tender's page and turns the responses into data or errors. Loading goes
 * through `initData`, which tolerates some partial failures with the help of `loadPart` and keeps
 * its result in a ref for the next reload. Documents are fetched with `read` or `readFiles`, and
 * changes are sent with `write`, which resolves only if the response confirms them. Reads and
 * writes choose between two families of services, which know the tender by different ids:
 * `tenderSysNo` in the older one, `bidBasicInfoNo` in the newer one.
 */
import { useApplicationContext } from '@pelloq/application';
import { type getErrorUnlessSuccess, getExplicitError, type ResponseEnvelope, useHttpClient } from '@pelloq/http';
import { isSignInExpired } from '@pelloq/http/core';
import { toWriteRequest } from '@pelloq/records/write';
import { Toast } from '@pelloq/ui-kit/toast';
import { useRef } from 'react';
import { AppURL } from '../paths';
import type {
  Attachment,
  BidBasicInfo,
  ChangeRecord,
  Contact,
  OldTenderDetail,
  ParticipationCheck,
  TenderDetails,
  TenderNode,
} from '../records';
import type { TenderItem } from '../routes';
import { assertWriteSucceeded, unwrapReply } from './unwrapReply';

const { MERRIDAN_SUPPLIER, TENDER, OTHER } = AppURL;

export type TenderProgress = {
  trackingInfo: TenderNode[];
  certification?: ParticipationCheck;
  tenderDetails: TenderDetails;
};

type NodeDetail = { tenderDetailNodes?: TenderNode[] | null; bidBasicInfo?: BidBasicInfo };
type Announcement = { announcementSummary?: string; announcementAttachments?: Attachment[] | null };
/** Files that the supplier has submitted, or a message that explains why there are none. */
type SubmittedFilesResponse = { attachments?: Attachment[] | null; message?: string };
type TenderFile = { tenderFileSummary?: string; tenderFileAttachments?: Attachment[] | null };

/** Service codes for the kinds of files that a supplier submits. */
export const SubmittedFiles = { signUp: 1, bid: 7 } as const;

/**
 * Returns functions that send the requests for a tender. If a request fails, they throw an error with a message for the
 * user.
 */
export function useTenderDetailData(item: TenderItem) {
  const { appName, config } = useApplicationContext();
  const request = useHttpClient({ method: 'POST' });
  // Null fields have to survive: data of { id: null } has no success flag and counts as a failure,
  // but stripped to {} it would pass as saved.
  const change = useHttpClient(toWriteRequest({ option: { keepNulls: true } }));

  // Decides alone where `read` sends its requests, while `write` also depends on the data source.
  // Outside Tandrel, the documents of a tender with data source 1 are therefore read by
  // `bidBasicInfoNo` but acknowledged by `tenderSysNo`.
  const isTandrel = appName === 'tandrel';
  // Tenders from the older purchasing system have to be acknowledged in that system.
  const usesOldSystem = isTandrel || item.dataSource === 'V1' || item.dataSource === 1;
  const tenderSysNo = item.oldSysNo ?? item.tenderId;
  const bidBasicInfoNo = item.bidBasicInfoNo ?? item.bizTenderCode;
  const getOldPath = (name: string) => `${getOldPrefix(config.env)}/tender/TenderApp/${name}`;

  // Last loaded data. Replaces the parts of the tender that fail to reload.
  const lastLoaded = useRef<TenderProgress>({ trackingInfo: [], tenderDetails: {} });

  // Returns {} if the response has no data, so callers can read optional fields without a check.
  // `getError` judges the outermost envelope only; nested ones have to report success.
  async function read<Data>(url: string, oldName: string, data: object = {}, getError?: typeof getErrorUnlessSuccess) {
    const response = await request(
      isTandrel
        ? { url: getOldPath(oldName), data: { tenderSysNo, ...data } }
        : { url, data: { bidBasicInfoNo, ...data } },
    ).catch(failure => {
      // An expired sign-in is passed on unchanged, so it can still be recognized further up. Other
      // failed requests get one general message.
      throw isSignInExpired(failure) ? failure : new Error('操作频繁，请稍后再试');
    });
    return unwrapReply<Data>(response.data, getError) ?? ({} as Data);
  }

  // Accepts a bare list or an object that contains one. A message counts as an error only if the
  // list is missing: { attachments: [], message: '…' } returns [].
  async function readFiles(url: string, oldName: string, data?: object, getError?: typeof getErrorUnlessSuccess) {
    const files = await read<Attachment[] | SubmittedFilesResponse>(url, oldName, data, getError);
    if (Array.isArray(files)) return files;
    if (!files.attachments && files.message) throw new Error(files.message);
    return files.attachments ?? [];
  }

  async function write(url: string, oldName: string, data: object = {}) {
    const { data: response } = await change(
      usesOldSystem
        ? { url: getOldPath(oldName), data: { tenderSysNo, ...data } }
        : { url, data: { bidBasicInfoNo, ...data } },
    );
    assertWriteSucceeded(response);
  }

  // Has no fallback, so an error response returns undefined, like a failed request, whereas a
  // response without data returns {}.
  const queryEntry = () =>
    loadPart<ParticipationCheck>(
      request({
        url: '/api/hesper/v1/mobile/bidApp/checkSupplierEntryInfo',
        method: 'GET',
        params: { bidBasicInfoNo },
      }),
      {},
    );

  async function loadTender(): Promise<TenderProgress> {
    // Serves both as the empty value and as the fallback, so steps already loaded survive a
    // response without data or with an error. On the first load, it stands for a tender without
    // steps.
    const previous = {
      tenderDetailNodes: lastLoaded.current.trackingInfo,
      bidBasicInfo: lastLoaded.current.tenderDetails,
    };
    const [detail, certification] = await Promise.all([
      loadPart<NodeDetail>(
        request({ url: MERRIDAN_SUPPLIER.GET_TENDER_DETAIL, data: { bidBasicInfoNo } }),
        previous,
        previous,
      ),
      queryEntry(),
    ]);
    // `detail` is missing only if its request failed, `certification` also after an error
    // response.
    if (!detail || !certification) throw new Error(FAILED);
    const nodes = detail.tenderDetailNodes ?? [];
    // Without steps, the details are left out as well.
    return { trackingInfo: nodes, certification, tenderDetails: (nodes.length > 0 && detail.bidBasicInfo) || {} };
  }

  async function loadTandrelTender(): Promise<TenderProgress> {
    const { bizTenderCode, dataSource, dataSourceType = dataSource, tenderId } = item;
    // A function, so that the request isn't sent before the favorite request below has settled.
    const queryDetail = () =>
      loadPart<OldTenderDetail>(
        request({ url: TENDER.GET_TENDER_DETAIL, data: { bizTenderCode, dataSource, tenderId } }),
        {},
      );
    // Sent only to show its error message. The response, which says whether the tender is a favorite, isn't used.
    await loadPart(
      request({ url: OTHER.IS_COLLECT_TENDER, data: { tenderCode: bizTenderCode, dataSourceType, tenderId } }),
      {},
    );

    // Only tenders with data source 1 have steps here. For the others, the details are all there
    // is to show, so the load fails without them.
    if (dataSource !== 1) {
      const tenderDetails = await queryDetail();
      if (!tenderDetails) throw new Error(FAILED);
      return { trackingInfo: [], tenderDetails };
    }
    const [trackingInfo, certification, tenderDetails] = await Promise.all([
      loadPart<TenderNode[]>(
        request({ url: getOldPath('GetBidNodeSummary'), method: 'GET', params: { tenderSysNo } }),
        [],
      ),
      queryEntry(),
      queryDetail(),
    ]);
    // One part is enough to show the page. If, say, only the entry check fails, the steps and
    // details are new and `certification` keeps its last loaded value.
    if (!trackingInfo && !certification && !tenderDetails) throw new Error(FAILED);
    return {
      trackingInfo: trackingInfo ?? lastLoaded.current.trackingInfo,
      certification: certification ?? lastLoaded.current.certification,
      tenderDetails: tenderDetails ?? lastLoaded.current.tenderDetails,
    };
  }

  async function initData() {
    // Assigned only after a successful load, so a failed one leaves the previous data in place for
    // the next attempt.
    lastLoaded.current = await (isTandrel ? loadTandrelTender() : loadTender());
    return lastLoaded.current;
  }

  return {
    /** Identifies the tender for `useWrite`, which blocks parallel changes. */
    subject: `tender ${item.bizTenderCode}`,
    initData,

    querybindGetTenderNotice: () => read<Announcement>(MERRIDAN_SUPPLIER.GET_TENDER_NOC, 'QueryTenderAnnouncement'),
    querybindGetTenderFile: () => read<TenderFile>(MERRIDAN_SUPPLIER.GET_TENDER_BID_FILE, 'QueryTenderFile'),
    querybinGetTenderAnnouncementChange: (sysNo: number | string) =>
      read<ChangeRecord>(
        MERRIDAN_SUPPLIER.GET_TENDER_NOC_CHANGE,
        'QueryTenderAnnouncementChangeByChangeSysNo',
        isTandrel ? { tenderChangeSysNo: sysNo } : { announcementChangeBizNo: sysNo },
      ),
    queryTenderFileChangeInfoBySysNo: (sysNo: number | string) =>
      read<ChangeRecord>(
        MERRIDAN_SUPPLIER.GET_TENDER_BID_FILE_CHANGE,
        'QueryTenderFileChangeByChangeSysNo',
        isTandrel ? { tenderChangeSysNo: sysNo } : { bidFileChangeBizNo: sysNo },
      ),
    // The older service tells the kinds of files apart by `businessType`, the newer ones by URL,
    // so the code isn't sent to them.
    querybindGetFile: (businessType: (typeof SubmittedFiles)[keyof typeof SubmittedFiles]) =>
      readFiles(
        businessType === SubmittedFiles.bid
          ? MERRIDAN_SUPPLIER.GET_TENDER_MY_BID_FILE
          : MERRIDAN_SUPPLIER.GET_TENDER_APPLY_ATTACHMENTS,
        'QueryTenderSupplierFileAttachments',
        isTandrel ? { businessType } : {},
      ),
    // With `getExplicitError`, a response that merely lacks a success flag is accepted. Only a
    // reported failure throws.
    querybindQueryTenderAdjustPriceFile: () =>
      readFiles(MERRIDAN_SUPPLIER.GET_ADJUST_ATTACHMENTS, 'QueryTenderAdjustPriceFile', {}, getExplicitError),

    // The next three requests acknowledge the announcement, the tender file and the result.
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

/** Returns the path prefix of the older services, which is shorter on the test gateway. */
const getOldPrefix = (env: string) => (['production', 'prd-test'].includes(env) ? '/api/palvex/v1' : '/api');

/**
 * Returns the data of a request, or `empty` if the response has none. For an error response, shows the error and
 * returns `fallback`. Returns undefined if the request itself fails.
 */
async function loadPart<Data>(request: Promise<{ data: ResponseEnvelope }>, empty: Data, fallback?: Data) {
  // Undefined marks a part that didn't arrive, which callers must tell apart from one that is
  // merely empty.
  const response = await request.catch(() => undefined);
  if (!response) return undefined;
  try {
    return unwrapReply<Data>(response.data) ?? empty;
  } catch (error) {
    Toast.fail((error as Error).message);
    return fallback;
  }
}
