import { formatServerDate } from '@pelloq/look/date';

type DateValue = string | number | null;

/**
 * Public tender. The search, the detail page and the list of favourites each return only some of the fields, and the
 * favourites use some other field names.
 */
export type TenderRecord = {
  tenderCode: string;
  tenderId?: string | number;
  name: string;
  type: number;
  /** System in which the tender was created. The service needs it back unchanged in further requests. */
  source: TenderSource;
  tenderCompanyName?: string;
  /** Area names, separated by commas. */
  area?: string;
  areaList?: { name: string }[];
  /** Budget in yuan. */
  amount?: number | null;
  qualificationType?: number;
  tenderEndDate?: DateValue;
  signUpEndDate?: DateValue;
  publishDate?: DateValue;
  isCollected?: boolean;
  tenderNotice?: string | null;
  tenderFileContent?: string | null;
};

export type TenderSource = string | number;

/** Returns the tender's next deadline: for bidding, or for signing up if that is required first. */
export function getNextTenderDeadline({ qualificationType, tenderEndDate, signUpEndDate }: Partial<TenderRecord>) {
  return qualificationType === 1
    ? { time: tenderEndDate, label: '投标截止', closedText: '投标已截止' }
    : { time: signUpEndDate, label: '报名截止', closedText: '报名已截止' };
}

export const formatTenderTime = (time: DateValue | undefined, pattern?: string) => formatServerDate(time, pattern, '-');
