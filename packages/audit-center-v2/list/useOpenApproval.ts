/*
 * Chooses the destination of a pressed approval by its source. New approvals, and old ones that
 * are marked as compatible, push the detail screen inside `AuditCenterMiniApp`. Other old ones
 * send the read request and then push a web view with their URL, or show a toast if they have
 * none. An item with neither source leaves the navigation as it is.
 */
import { useOpenAfterRequest } from '@pelloq/records/open-after-request';
import { Toast } from '@pelloq/ui-kit/toast';
import { StackActions, useNavigation } from '@react-navigation/native';
import { ApprovalListSearchType } from '../codes';
import { APPROVAL_LIST_ITEM_SOURCE_NEW_DATA, APPROVAL_LIST_ITEM_SOURCE_OLD_DATA } from '../keys';
import type { ApprovalListItem } from './useApprovalList';

type Options = { searchType?: ApprovalListSearchType; requestReadTag: (instanceId: string) => Promise<unknown> };

/** Returns a function that opens an approval from a list: its detail screen, or its web page in the older system. */
export function useOpenApproval({ searchType = ApprovalListSearchType.TO_BE_HAND, requestReadTag }: Options) {
  const navigation = useNavigation();

  const openOldPage = useOpenAfterRequest(
    async (instanceId: string, url: string) => {
      // The result is ignored: even an unsuccessful read tag that resolves, such as `false` or a
      // returned error, still leads to the web page.
      await requestReadTag(instanceId);
      return url;
    },
    url => navigation.dispatch(StackActions.push('WebViewScreen', { url })),
  );

  return ({ instanceId, source, isCompatibleNode, businessMobilePageLink: url }: ApprovalListItem) => {
    const isOld = source === APPROVAL_LIST_ITEM_SOURCE_OLD_DATA;
    if (source === APPROVAL_LIST_ITEM_SOURCE_NEW_DATA || (isOld && isCompatibleNode)) {
      const detail = { screen: 'ApprovalDetailScreen', params: { processInstanceId: instanceId, searchType } };
      navigation.dispatch(StackActions.push('AuditCenterMiniApp', detail));
    } else if (isOld && url) openOldPage(instanceId, url);
    else if (isOld) Toast.fail('审批单据页开发中，敬请期待~');
  };
}
