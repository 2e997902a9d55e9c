/*
 * Serves the content of the evaluation's home screen: status counts, help documents and banners.
 * The counts are worked out from the shared assessments on each request, so they follow every
 * change made through other endpoints. The documents and banners are fixed lists that don't depend
 * on the account.
 */
import { createPageLink, createScreenLink } from '../../commands';
import { dataOnly } from '../../envelopes';
import { getPageUrl, getServiceUrl, type Services } from '../../services';
import { isPurchaser } from './access';
import { Status } from './assessment-records';
import type { Assessments } from './assessments';
import { getLabel } from './dictionary';

/** Statuses counted on the evaluation's home screen: drafts, and records to be confirmed or submitted. */
const counted = [Status.DRAFT, Status.AWAITS_CONFIRMATION, Status.AWAITS_SUBMISSION];

const documents = [
  { name: '分供方评价操作手册（采购方）', url: 'documents/tender-document.pdf' },
  { name: '履约评价评分细则（2026版）', url: 'documents/prices.xlsx' },
  { name: '三分钟学会新增履约评价', url: 'videos/site.mp4' },
];

/** Adds the endpoints of the evaluation's home screen. */
export function addEvaluationHomeRoutes({ creditscore, gateway }: Services, assessments: Assessments) {
  // Accounts that aren't purchasers get an empty list instead of zeros. For purchasers, a status
  // without records still appears, with a count of 0.
  creditscore.get('/home/v1.1/assessCount', c =>
    c.json(
      dataOnly({
        realtimeAssessCount: isPurchaser(c.var.account)
          ? counted.map(code => ({
              code,
              desc: getLabel('AssessStatusEnum', code),
              count: assessments.listVisible(c.var.account).filter(({ status }) => status === code).length,
            }))
          : [],
      }),
    ),
  );

  creditscore.get('/home/v1.1/helpCenterDocument', c => c.json(dataOnly(documents)));

  // The module code has to be present, but its value doesn't change the result. Without one the
  // list is empty. One banner opens a screen of the mini app, the other a web page.
  gateway.post('/mobileSite/main/loadCMSImage', async c => {
    const { moduleCode } = await c.req.json<{ moduleCode?: string }>();
    if (!moduleCode) return c.json(dataOnly({ bannerList: [] }));
    const banner = (name: string, url: string) => ({
      url,
      attachments: [{ fileUrl: `${getServiceUrl(c, 'files', `/banners/${name}.jpg`)}?from=evaluation&ad=${name}` }],
    });
    const bannerList = [
      banner('evaluation', createScreenLink('CreditScoreMiniApp', { screen: 'AppointSupplierList' })),
      banner('evaluation-rules', createPageLink(getPageUrl(c, '/evaluation-rules.html'), '评分细则')),
    ];
    return c.json(dataOnly({ bannerList }));
  });
}
