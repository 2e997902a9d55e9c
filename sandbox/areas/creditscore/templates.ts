/*
 * Serves the periodic evaluations: task lists and details for each kind, the templates, and the
 * submission of scores. All handlers work on one array of tasks in memory, so a submitted rating
 * shows up in later lists and details until the tasks are created anew. A task's status isn't
 * stored but derived by `getStatus` on each request, which lets an open task become overdue
 * without any update.
 */
import { dataOnly, type PageQuery } from '../../envelopes';
import type { Services } from '../../services';
import { requirePermission } from './access';
import { getListPage } from './master-data';
import {
  createTasks,
  describeChanges,
  getCurrentTime,
  type Kind,
  scoreItem,
  type Task,
  templates,
} from './template-tasks';

/**
 * These numbers go out in responses and come back as the `statusForUser` filter.
 */
const Status = { OPEN: 1, MISSED: 10, SCORED: 20, CONCLUDED: 30 } as const;

const statuses = [
  { code: Status.OPEN, desc: '待评价' },
  { code: Status.SCORED, desc: '已评价' },
  { code: Status.CONCLUDED, desc: '已完成' },
  { code: Status.MISSED, desc: '已超时' },
];

/**
 * The `sourceType` a list query must contain. With another value, or none, the list is empty.
 */
const PURCHASER = 10;
const WITHOUT_PROJECT = 1;
const WITH_PROJECT = 2;

type TaskQuery = {
  sourceType?: number;
  searchKey?: string;
  ratingOrganizationCode?: string;
  includeRatingChildrenOrg?: boolean;
  categoryCodelist?: string[];
  statusForUser?: number;
};

/**
 * Items left out of the list keep their scores, while an item listed without a score is scored 0.
 */
type Rating = { id?: number; templateRatingResultItemVos?: { assessItemId: number; score?: number }[] };

/**
 * The order of the checks matters: completed comes before scored, and scored before the deadline.
 * A scored task therefore doesn't become overdue when its deadline passes.
 */
function getStatus({ isClosed, rated, deadline }: Task) {
  if (isClosed) return Status.CONCLUDED;
  if (rated) return Status.SCORED;
  return deadline > Date.now() ? Status.OPEN : Status.MISSED;
}

/**
 * Includes the items scored by other departments, so the sum can be above zero before the task is
 * rated.
 */
const getTotal = ({ scores }: Task) => Object.values(scores).reduce((sum, score) => sum + score, 0);

/**
 * Fields that list rows and details have in common. The total stays null until the task is rated,
 * which hides the partial sum from other departments' items.
 */
const shared = (task: Task) => ({
  id: task.id,
  taskType: task.kind === 'org' ? WITHOUT_PROJECT : WITH_PROJECT,
  organizationName: task.organizationName,
  ratingOrganizationName: task.ratingOrganization.name,
  categoryName: task.category.name,
  supplierName: task.supplier,
  projectName: task.project ?? null,
  cycleStart: task.cycle[0],
  cycleEnd: task.cycle[1],
  ratingScore: task.rated ? getTotal(task) : null,
});

/**
 * Builds a list row. `ratingDateEndDiff` is the time left in whole seconds, 2400 for 40 minutes,
 * and stays at 0 once the deadline has passed.
 */
const summarise = (task: Task) => ({
  ...shared(task),
  uniqueId: task.id,
  ratingTemplataId: templates[task.kind].id,
  title: task.title,
  statusForUser: getStatus(task),
  statusForUserName: statuses.find(({ code }) => code === getStatus(task))?.desc,
  originatorName: task.originator,
  ratingDateEndDiff: Math.max(0, Math.round((task.deadline - Date.now()) / 1000)),
});

/**
 * Builds the detail view with one entry for each template item, scored or not. A null score means
 * not scored yet, as opposed to 0. The entry's id joins the task's id and the item's last digit:
 * task 7100 and item 4013 give 710003. Items of one template therefore need different last digits.
 */
const describe = (task: Task) => ({
  ...shared(task),
  status: getStatus(task),
  auditFlag: 0,
  supplierSource: '招标入库',
  ratingUser: task.rated?.by ?? null,
  ratingDate: task.rated?.time ?? null,
  templateRatingResultItemResultVos: templates[task.kind].items.map(({ id, fullMark, isOthers }) => ({
    id: task.id * 100 + (id % 10),
    assessItemId: id,
    weight: fullMark,
    score: task.scores[id] ?? null,
    canEvaluate: !isOthers,
    remark: null,
  })),
  templateRatingResultLogResultVos: task.changes.map(({ time, by, text }) => ({
    updateTime: time,
    editeUserName: by,
    editeContent: text,
  })),
});

/** Adds the endpoints for periodic evaluations, in which users score a supplier by a template. */
export function addTemplateRoutes({ creditscore }: Services) {
  const tasks = createTasks();
  const rights: [Kind, string][] = [
    ['org', 'quessa_regular-evaluate_organization-score'],
    ['project', 'quessa_regular-evaluate_project-score'],
  ];

  // Registers list and detail once for each kind, each pair behind the permission for that kind.
  for (const [kind, key] of rights) {
    creditscore.post(`/result/v1/template/${kind}/pageList`, requirePermission(key), async c => {
      const query = await c.req.json<PageQuery<TaskQuery>>();
      const param = query.param ?? {};
      const { searchKey = '', ratingOrganizationCode: place, categoryCodelist: chosen = [], statusForUser } = param;
      // Without an organisation code, all organisations match. Otherwise the code has to be equal
      // or, if lower levels are included, start with the given one. Category codes always match by
      // prefix, and an empty selection means all.
      const found = tasks.filter(
        task =>
          task.kind === kind &&
          param.sourceType === PURCHASER &&
          `${task.title}\n${task.supplier}`.includes(searchKey.trim()) &&
          (!place ||
            task.ratingOrganization.code === place ||
            (param.includeRatingChildrenOrg && task.ratingOrganization.code.startsWith(place))) &&
          (chosen.length === 0 || chosen.some(code => task.category.code.startsWith(code))) &&
          (statusForUser === undefined || getStatus(task) === statusForUser),
      );
      return c.json(dataOnly(getListPage(found.map(summarise), query)));
    });

    creditscore.get(`/result/v1/template/${kind}/detail/:id`, requirePermission(key), c => {
      // Compares the kind too, so a task of the other kind is reported as missing even if its id
      // exists.
      const found = tasks.find(task => task.kind === kind && task.id === Number(c.req.param('id')));
      return c.json(found ? dataOnly(describe(found)) : { message: '评价任务不存在' });
    });
  }

  creditscore.get('/result/v1/template/statusList', c => c.json(dataOnly(statuses)));

  creditscore.get('/assess/v1/template/detail/noAuth/:id', c => {
    const found = Object.values(templates).find(({ id }) => id === Number(c.req.param('id')));
    if (!found) return c.json({ message: '评价模板不存在' });
    // Describes how each item is scored. For item 4013, `chooseScore` is '0,5,10,15,20'; for items
    // without fixed marks it is null.
    const itemVosList = found.items.map(({ id, name, description, dimension, marks }) => ({
      itemId: id,
      assessTemplateItemName: name,
      assessTemplateItemDescription: description,
      dimensionName: dimension,
      fixedScore: marks !== undefined,
      chooseScore: marks?.join() ?? null,
    }));
    return c.json(dataOnly({ id: found.id, itemVosList }));
  });

  creditscore.post('/result/v1/template/rating', requirePermission('quessa_regular-evaluate'), async c => {
    const { id, templateRatingResultItemVos: items = [] } = await c.req.json<Rating>();
    const task = tasks.find(each => each.id === id);
    if (!task) return c.json({ message: '评价任务不存在' });
    // The deadline only stops a first rating. A task that has been rated can be corrected
    // afterwards until it is completed.
    if (task.isClosed || (!task.rated && task.deadline < Date.now())) return c.json({ message: '评价已结束' });

    // Has to be a copy, because `scoreItem` changes `task.scores` in place. It serves both to undo
    // a failed submission and to describe the changes of a successful one.
    const before = { ...task.scores };
    // `map` runs through all items even after an error, so valid scores may already be written
    // when the first error is found. Restoring the copy makes the submission take effect
    // completely or not at all.
    const error = items.map(({ assessItemId, score }) => scoreItem(task, assessItemId, score ?? 0)).find(Boolean);
    if (error) {
      task.scores = before;
      return c.json({ message: error });
    }
    task.rated = { by: c.var.account.user.name, time: getCurrentTime() };
    // Reuses the name and time just stored in `rated`, so that line has to come first. The fixed
    // text stands in if the scores were submitted unchanged.
    task.changes.unshift({ ...task.rated, text: describeChanges(task, before) || '重新提交评分' });
    return c.json(dataOnly(true));
  });
}
