import { openScreen } from '../../commands';
import { minutesFromNow } from '../../dates';
import { createRandom } from '../../random';
import { projects } from '../../samples/cast';
import type { Tender } from '../tenders/data';

export type Notice = {
  id: number;
  appCode: string;
  title: string;
  content: string;
  date: string;
  buttonTips?: string;
  appUrl?: string;
  appKey?: string;
  mobileType?: string;
};
export type Message = Notice & { status: 'UN_READ' | 'READ' };
export type Todo = Notice & { status: 'TODO' | 'DONE' };
export type Inbox = { messages: Message[]; todos: Todo[] };

type Text = Pick<Notice, 'title' | 'content' | 'buttonTips' | 'appUrl' | 'appKey' | 'mobileType'>;
type Application = {
  code: string;
  name: string;
  /** How many of each the supplier has, apart from the to-dos that the records of an area bring. */
  unread: number;
  read: number;
  open: number;
  done: number;
  messages: ((subject: Subject) => Text)[];
  todos: ((subject: Subject) => Text)[];
};
type Subject = { project: string; company: string; number: string; tender: Tender };

export const openBids = (status: string) =>
  openScreen('BidManageMiniApp', { screen: 'BidListScreen', params: { status } });
const contracts = openScreen('ContractMiniApp');
const orders = openScreen('OrderMiniApp');
const openTender = ({ tenderCode, source, name }: Tender) =>
  openScreen('BussinessTenderInfo', { bizTenderCode: tenderCode, dataSource: source, routerTitle: name });

export const applications: Application[] = [
  {
    code: 'BID',
    name: '投标管理',
    unread: 45,
    read: 0,
    open: 6,
    done: 12,
    messages: [
      ({ tender }) => ({
        title: '投标截止提醒',
        content: `您关注的“${tender.name}”即将截止，请尽快提交投标文件。`,
        buttonTips: '查看招标信息',
        appUrl: openTender(tender),
      }),
      ({ tender }) => ({
        title: '招标文件澄清',
        content: `${tender.tenderCompanyName}发布了“${tender.name}”的第1次澄清，涉及技术参数调整，请及时下载查看。`,
        buttonTips: '查看招标信息',
        appUrl: openTender(tender),
      }),
      ({ project }) => ({
        title: '开标结果通知',
        content: `${project}材料采购已完成开标，您的报价排名第3。`,
      }),
    ],
    todos: [
      ({ project }) => ({
        title: '调价待确认',
        content: `${project}发起第2轮调价，请在截止时间前提交最新报价。`,
        buttonTips: '去报价',
        appUrl: openBids('调价中'),
      }),
    ],
  },
  {
    code: 'CONTRACT',
    name: '合同管理',
    unread: 30,
    read: 4,
    open: 0,
    done: 0,
    messages: [
      ({ company, number }) => ({
        title: '合同已生效',
        content: `与${company}签订的采购合同（HT-${number}）已完成双方盖章，合同正式生效。`,
        buttonTips: '查看合同',
        appUrl: contracts,
      }),
      ({ number }) => ({
        title: '合同履约提醒',
        content: `合同HT-${number}将于30天后到期，请关注剩余供货数量。`,
        buttonTips: '查看合同',
        appUrl: contracts,
      }),
    ],
    todos: [],
  },
  {
    code: 'ORDER',
    name: '订单管理',
    unread: 21,
    read: 5,
    open: 0,
    done: 0,
    messages: [
      ({ project, number }) => ({
        title: '订单已收货',
        content: `订单DD-${number}已由${project}验收入库，实收数量与发货数量一致。`,
        buttonTips: '查看订单',
        appUrl: orders,
      }),
    ],
    todos: [],
  },
  {
    code: 'CREDIT',
    name: '信用评价',
    unread: 8,
    read: 6,
    open: 0,
    done: 2,
    messages: [
      ({ project }) => ({
        title: '履约评价结果',
        content: `${project}已完成对贵司的季度履约评价，得分92.5分。如有异议，请在7天内申诉。`,
        buttonTips: '查看评价',
        appUrl: openScreen('CreditScoreMiniApp', { screen: 'EvaluationMerridanScreen' }),
      }),
    ],
    todos: [
      ({ project }) => ({
        title: '评价结果待确认',
        content: `${project}的履约评价结果等待贵司确认。`,
        buttonTips: '去确认',
        appUrl: openScreen('CreditScoreMiniApp', { screen: 'EvaluationMerridanScreen' }),
      }),
    ],
  },
  {
    code: 'PARTNER',
    name: '生态应用',
    unread: 3,
    read: 2,
    open: 1,
    done: 0,
    messages: [
      ({ number }) => ({
        title: '保函开立成功',
        content: `您申请的投标保函（BH-${number}）已开立，可在线下载电子保函。`,
        buttonTips: '查看保函',
        appKey: 'guarantee',
        appUrl: '/pages/partner.html?name=电子保函',
        mobileType: 'H5',
      }),
    ],
    todos: [
      () => ({
        title: '融资资料待补充',
        content: '您的应收账款融资申请需要补充最近一期的对账单。',
        buttonTips: '去补充',
        appKey: 'finance',
        appUrl: '/pages/partner.html?name=供应链金融',
        mobileType: 'H5',
      }),
    ],
  },
];

export function createInbox(tenders: Tender[]): Inbox {
  const { pick, whole } = createRandom('inbox');
  let id = 500_000;

  const write = <Status extends string>(
    { code }: Application,
    texts: ((subject: Subject) => Text)[],
    count: number,
    status: Status,
    newest: number,
  ) =>
    Array.from({ length: count }, (_, index) => {
      const project = pick(projects);
      const subject = {
        project: project.name,
        company: project.purchaser,
        number: String(whole(20_260_000, 20_269_999)),
        tender: pick(tenders),
      };
      const minutes = newest + index * whole(150, 240);
      id++;
      return { id, appCode: code, status, date: minutesFromNow(-minutes), ...texts[index % texts.length](subject) };
    });

  const all = <Row extends Notice>(rowsOf: (application: Application) => Row[]) =>
    applications.flatMap(rowsOf).sort((a, b) => Date.parse(b.date) - Date.parse(a.date));

  return {
    messages: all(application => [
      ...write(application, application.messages, application.unread, 'UN_READ', whole(3, 90)),
      ...write(application, application.messages, application.read, 'READ', whole(9_000, 12_000)),
    ]),
    todos: all(application => [
      ...write(application, application.todos, application.open, 'TODO', whole(20, 400)),
      ...write(application, application.todos, application.done, 'DONE', whole(3_000, 6_000)).map(todo => ({
        ...todo,
        buttonTips: '查看详情',
      })),
    ]),
  };
}
