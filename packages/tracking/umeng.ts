/*
 * Adds a page switch to the platform's analytics, ending the old page before beginning the new
 * one.
 */
import { umeng } from '@pelloq/platform/analytics';

export const Umeng = {
  ...umeng,
  umengPageChange(fromPage = '', toPage = '') {
    umeng.pageEnd(fromPage);
    umeng.pageBegin(toPage);
  },
};
