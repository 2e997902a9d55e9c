import { openPage, openScreen } from '../../commands';
import { given } from '../../envelopes';
import { addressOf, pageLink, type Services } from '../../services';
import { isPurchaser } from './access';
import { Status } from './assessment-records';
import type { Assessments } from './assessments';
import { labelOf } from './dictionary';

/** What the home counts: drafts, and what waits for confirmation or submission. */
const counted = [Status.DRAFT, Status.AWAITS_CONFIRMATION, Status.AWAITS_SUBMISSION];

const documents = [
  { name: '分供方评价操作手册（采购方）', url: 'documents/tender-document.pdf' },
  { name: '履约评价评分细则（2026版）', url: 'documents/prices.xlsx' },
  { name: '三分钟学会新增履约评价', url: 'videos/site.mp4' },
];

/** What the evaluation's home shows to everyone. */
export function addEvaluationHome({ creditscore, gateway }: Services, assessments: Assessments) {
  creditscore.get('/home/v1.1/assessCount', c =>
    c.json(
      given({
        realtimeAssessCount: isPurchaser(c.var.account)
          ? counted.map(code => ({
              code,
              desc: labelOf('AssessStatusEnum', code),
              count: assessments.listFor(c.var.account).filter(({ status }) => status === code).length,
            }))
          : [],
      }),
    ),
  );

  creditscore.get('/home/v1.1/helpCenterDocument', c => c.json(given(documents)));

  gateway.post('/mobileSite/main/loadCMSImage', async c => {
    const { moduleCode } = await c.req.json<{ moduleCode?: string }>();
    if (!moduleCode) return c.json(given({ bannerList: [] }));
    const banner = (name: string, url: string) => ({
      url,
      attachments: [{ fileUrl: `${addressOf(c, 'files', `/banners/${name}.jpg`)}?from=evaluation&ad=${name}` }],
    });
    const bannerList = [
      banner('evaluation', openScreen('CreditScoreMiniApp', { screen: 'AppointSupplierList' })),
      banner('evaluation-rules', openPage(pageLink(c, '/evaluation-rules.html'), '评分细则')),
    ];
    return c.json(given({ bannerList }));
  });
}
