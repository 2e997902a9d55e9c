import { formatMoment } from '@pelloq/look/date';

type Moment = string | number | null;

/**
 * A public tender. The search, the detail and the list of favourites each fill a part of it, the favourites under
 * names of their own.
 */
export type TenderRecord = {
  tenderCode: string;
  tenderId?: string | number;
  name: string;
  type: number;
  /** Which of the platform's systems holds the tender; handed on as it came. */
  source: TenderSource;
  tenderCompanyName?: string;
  /** Names of the areas, separated by commas. */
  area?: string;
  areaList?: { name: string }[];
  /** The budget in yuan. */
  amount?: number | null;
  qualificationType?: number;
  tenderEndDate?: Moment;
  signUpEndDate?: Moment;
  publishDate?: Moment;
  isCollected?: boolean;
  tenderNotice?: string | null;
  tenderFileContent?: string | null;
};

export type TenderSource = string | number;

/** What one has to be in time for: to bid, or first of all to sign up. */
export function deadlineOf({ qualificationType, tenderEndDate, signUpEndDate }: Partial<TenderRecord>) {
  return qualificationType === 1
    ? { time: tenderEndDate, label: '投标截止', closedText: '投标已截止' }
    : { time: signUpEndDate, label: '报名截止', closedText: '报名已截止' };
}

export const formatTime = (time: Moment | undefined, pattern?: string) => formatMoment(time, pattern, '-');
