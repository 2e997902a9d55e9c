/**
 * Describes one qualification of a company and derives the validity text shown for it.
 */
export type EnterpriseQualification = {
  code: string;
  qualifyName?: string;
  qualifyType?: string;
  licenceNo?: string;
  qualifyGradeName?: string;
  /** Whether the qualification never expires. */
  permanent?: boolean;
  expiredDate?: string;
  updateTime?: string;
  certificateList?: { fileKey: string; url?: string }[];
};

/**
 * A permanent qualification ignores `expiredDate`. Otherwise the date is returned as received, or
 * undefined if there is none.
 */
export const getValidityText = ({ permanent, expiredDate }: EnterpriseQualification) =>
  permanent ? '长期有效' : expiredDate;
