/**
 * Defines the fixed values for app types, message requests and subscription lists. The numeric
 * enums reuse the same numbers, so 1 has a meaning only together with its enum. They also map
 * numbers back to names at run time, so Object.values returns both.
 */
export enum ThirdAPPType {
  PC = 'PC',
  APP = 'APP',
  H5 = 'H5',
  MINI_APP = 'MINI_APP',
}

export enum IMRequestStatus {
  request = 'request',
  refuse = 'refuse',
  agree = 'agree',
}

export const FileAuditStatus = {};

export enum SubscribeTypeEnum {
  ALTORRA_BIDDING = 'ALTORRA_BIDDING',
  PURCHASING = 'PURCHASING',
}

export enum SubscribeTabType {
  ALTORRA = 1,
  BIDDING = 2,
  ORVANE = 3,
}

export enum BiddingListType {
  SUBSCRIBE_BIDDING = 1,
  BIDDING_BIDDING = 2,
}

export enum AltorraListType {
  SUBSCRIBE_ALTORRA = 1,
  ALTORRA_BIDDING = 2,
}

export enum OrvaneListType {
  SUBSCRIBE_ORVANE = 1,
  ORVANE_BIDDING = 2,
}

export enum SubscribePickType {
  AREA = 1,
  PROJECT = 2,
  COOPERATOR = 3,
  TIME = 4,
}

export const SUBSCRIBER_ALL_ID = -1;
export const OLD_SUBSCRIBER_CODE = 'XXXXX';
