import type { GalleryFileType } from '@pelloq/media/picked-file';

export const AuditRecordStatus = { ONGOING: 0, SUCCESS: 1, REJECTED: 2, CANCEL: 3 } as const;

export type AuditRecordItem = {
  id: number | string;
  level: number;
  levelStr?: string;
  auditDate?: string | number;
  auditStatus?: number;
  auditStatusStr?: string;
  auditUserName?: string;
  auditUserLoginName?: string;
  organizationName?: string;
  auditMemo?: string;
  /** URL of an image with the approver's signature. */
  electronicSignatureUrlDisplay?: string;
  fileAttachments?: { absoluteUrl?: string; name?: string }[];
  auditDateStr?: string;
};

/** One pass of a record through an approval flow. A record has several if it was submitted repeatedly. */
export type AuditCycle = {
  auditCount?: number;
  flowName?: string;
  /** Misspelled by the service. */
  reqeustDate?: string;
  auditRecordList?: AuditRecordItem[];
};

export type AuditFlowRecord = Omit<AuditCycle, 'reqeustDate'> & {
  flowInstance?: {
    auditCount?: number;
    editDateStr?: string;
    instanceCcSystemUserList?: { userFullName?: string }[];
  };
};

export type LevelGroup = { level: number; levelStr?: string; list: AuditRecordItem[] };

/** Groups approval records by level. Moves the highest level, and the newest record of each level, to the front. */
export function groupRecordsByLevel(records: AuditRecordItem[] = []) {
  const groups: LevelGroup[] = [];
  for (const record of records) {
    const { level, levelStr } = record;
    const group = groups.find(other => other.levelStr === levelStr);
    if (group) {
      const isNewer = (group.list[0].auditDate ?? '') < (record.auditDate ?? '');
      if (isNewer) group.list.unshift(record);
      else group.list.push(record);
    } else if (groups.length > 0 && groups[0].level < level) groups.unshift({ level, levelStr, list: [record] });
    else groups.push({ level, levelStr, list: [record] });
  }
  return groups;
}

const fileTypes: [GalleryFileType, string][] = [
  ['image', 'png jpg jpeg bmp gif'],
  ['text', 'txt'],
  ['xls', 'xls xlsx'],
  ['doc', 'doc docx'],
  ['pdf', 'pdf'],
  ['ppt', 'ppt pptx'],
  ['video', 'mp4 m2v mkv rmvb wmv avi flv mov m4v'],
  ['audio', 'mp3 wav'],
];

export function fileTypeOfUrl(url = ''): GalleryFileType {
  const ending = url.slice(url.lastIndexOf('.') + 1).toLowerCase();
  if (!ending) return 'unknown';
  return fileTypes.find(([, endings]) => endings.split(' ').includes(ending))?.[0] ?? 'other';
}
