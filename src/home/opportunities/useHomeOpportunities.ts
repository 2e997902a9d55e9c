import { dataOf, type PageData, type ResponseEnvelope, useHttpClient } from '@pelloq/http';
import { useTenderOrgCode } from '@pelloq/records/rights';
import { AppURL } from '../../constants';
import { useCardQuery } from '../../home-cards/cardQuery';
import type { CollectPlanRecord } from '../../plans/plan';
import type { TenderRecord } from '../../tenders/tender';

/** `appKey` names the application that shows the plans, `linkUrl` its page with them. */
export type CollectPlanData = { records?: CollectPlanRecord[]; appKey?: string; linkUrl?: string };

const failed = '操作失败';

type JumpTarget = { appKey?: string; jumpUrl?: string };

/** What the home tab offers a supplier to bid for. */
export const useHomeOpportunities = () => ({ ...useTenderRecommend(), ...useCollectPlan() });

function useTenderRecommend() {
  const orgCode = useTenderOrgCode();
  const { data, loading } = useCardQuery<PageData<TenderRecord>>({
    name: 'pelloqmt',
    url: AppURL.HOME.RECOMMEND_LIST,
    method: 'POST',
    option: { data: { param: { random: 1, isSubLevel: 1, orgCode }, pageSize: 3 } },
  });
  return { trenderData: data, trenderCompleted: !loading };
}

function useCollectPlan() {
  const { data, loading } = useCardQuery<CollectPlanData>({
    name: 'quarn',
    url: AppURL.HOME.COLLECTPLAN_LIST,
    method: 'POST',
    option: { data: { pageSize: 3 } },
  });
  const getJumpUrl = useHttpClient<ResponseEnvelope<string>>({
    name: 'ucenter',
    url: AppURL.HOME.COLLECT_PLAN_JUMP_URL,
  });

  return {
    collectPlanData: data,
    collectPlanCompleted: !loading,
    /** The address that opens a page of a partner application for this user. */
    async requestJumpUrl(target: JumpTarget) {
      const address = dataOf((await getJumpUrl({ params: target })).data, failed);
      if (address) return address;
      throw new Error(failed);
    },
  };
}
