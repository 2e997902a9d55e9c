import { getDataOrThrow, type PageData, type ResponseEnvelope, useHttpClient } from '@pelloq/http';
import { useUserOrgCodeOrDefault } from '@pelloq/records/rights';
import { AppURL } from '../../constants';
import { useHomeCardQuery } from '../../home-cards/useHomeCardQuery';
import type { CollectPlanRecord } from '../../plans/plan';
import type { TenderRecord } from '../../tenders/tender';

/** Procurement plans. `appKey` identifies the partner app that shows all plans, `linkUrl` the page in it. */
export type CollectPlanData = { records?: CollectPlanRecord[]; appKey?: string; linkUrl?: string };

const failed = '操作失败';

type JumpTarget = { appKey?: string; jumpUrl?: string };

/** Recommended tenders and procurement plans for the home tab. */
export const useHomeOpportunities = () => ({ ...useTenderRecommend(), ...useCollectPlan() });

function useTenderRecommend() {
  const orgCode = useUserOrgCodeOrDefault();
  const { data, loading } = useHomeCardQuery<PageData<TenderRecord>>({
    name: 'pelloqmt',
    url: AppURL.HOME.RECOMMEND_LIST,
    method: 'POST',
    option: { data: { param: { random: 1, isSubLevel: 1, orgCode }, pageSize: 3 } },
  });
  return { trenderData: data, trenderCompleted: !loading };
}

function useCollectPlan() {
  const { data, loading } = useHomeCardQuery<CollectPlanData>({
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
    /** Requests the URL that opens a page of a partner app with this user signed in. */
    async requestJumpUrl(target: JumpTarget) {
      const url = getDataOrThrow((await getJumpUrl({ params: target })).data, failed);
      if (url) return url;
      throw new Error(failed);
    },
  };
}
