/*
 * Defines the two scoring templates and creates the evaluation tasks that are scored by them. A
 * task's `kind` selects its template, and its `scores` are keyed by the ids of that template's
 * items. `scoreItem` checks a score and writes it straight into the task. `describeChanges` then
 * compares the task with a copy of its scores, which the caller has to take beforehand.
 */
import { getDateFromToday, getTimeFromNow } from '../../dates';
import { createRandom } from '../../random';
import { purchaser } from '../../samples/companies';
import { categories, projects, suppliers } from './master-data';

export type Kind = 'org' | 'project';

type Item = {
  id: number;
  name: string;
  description: string;
  dimension: string;
  fullMark: number;
  /** The only scores allowed. Undefined if any score up to `fullMark` is allowed. */
  marks?: number[];
  /** Whether another department scores this item. */
  isOthers?: boolean;
};

/**
 * Leaves `marks` and `isOthers` unset. Items that need them spread the result and add the
 * property.
 */
const createItem = (id: number, fullMark: number, dimension: string, name: string, description: string): Item => ({
  id,
  fullMark,
  dimension,
  name,
  description,
});

/**
 * The full marks of each template add up to 100, for example 30 + 30 + 20 + 20 for `org`. Lists in
 * `marks` have to be ascending and have at least two entries, because `createTasks` takes the last
 * but one as the sample score: 15 for item 4013 and 10 for item 4023.
 */
export const templates: Record<Kind, { id: number; items: Item[] }> = {
  org: {
    id: 401,
    items: [
      createItem(
        4011,
        30,
        '质量',
        '产品质量稳定性',
        '进场验收合格率不低于98%得满分，每降低1个百分点扣3分，出现质量事故不得分',
      ),
      createItem(4012, 30, '履约', '合同履约情况', '按合同约定的时间、数量供货或施工，每发生一次延期扣2分'),
      {
        ...createItem(4013, 20, '服务', '服务响应与配合', '接到通知后24小时内到场处理为优，48小时内为良，其余为差'),
        marks: [0, 5, 10, 15, 20],
      },
      {
        ...createItem(4014, 20, '财务', '财务与信用状况', '由财务资金部依据年度审计报告及信用查询结果评分'),
        isOthers: true,
      },
    ],
  },
  project: {
    id: 402,
    items: [
      createItem(4021, 25, '进度', '进度计划执行', '按月度计划完成节点得满分，每滞后一个节点扣5分'),
      createItem(4022, 25, '质量', '实体质量与验收', '一次验收合格得满分，每次整改扣2分'),
      {
        ...createItem(4023, 20, '安全', '安全文明施工', '无违章、无事故得20分；一般隐患得10分；重大隐患不得分'),
        marks: [0, 10, 20],
      },
      createItem(4024, 15, '配合', '现场协调配合', '服从现场统一管理，与其他单位交叉作业配合良好'),
      { ...createItem(4025, 15, '资料', '竣工资料完整性', '由质量技术部核对竣工资料后评分'), isOthers: true },
    ],
  },
};

/**
 * `scores` may contain entries before `rated` is set, since items of other departments are filled
 * in from the start. Use `rated` to find out whether the task itself has been scored.
 */
export type Task = {
  id: number;
  kind: Kind;
  title: string;
  organizationName?: string;
  ratingOrganization: { code: string; name?: string };
  category: { code: string; name: string };
  supplier: string;
  project?: string;
  cycle: [string, string];
  originator: string;
  /** Timestamp in milliseconds. */
  deadline: number;
  /** Scores by item id. */
  scores: Record<number, number>;
  /** Whether the evaluation is completed. Its scores can't be changed any more. */
  isClosed: boolean;
  rated?: { by: string; time: string };
  /** Change history, the newest entry first. */
  changes: { time: string; by: string; text: string }[];
};

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;
const people = ['周明远', '陈思齐', '李国栋', '王海燕'];

/** Time left until the deadline. Most tasks are open, some are scored, completed or overdue. */
const times = [5 * DAY + 3 * HOUR, 40 * MINUTE, 9 * DAY, -2 * DAY, DAY + HOUR, 12 * DAY, -9 * DAY];

export function createTasks(): Task[] {
  const random = createRandom('template tasks');
  // Derives a task from its index. Project, category and supplier advance in different steps, so
  // their combinations vary from task to task.
  const create = (kind: Kind, index: number): Task => {
    const project = projects[(index * 5) % projects.length];
    const category = categories[(index * 11) % categories.length];
    const { items } = templates[kind];
    // The remainders 6 and 2 belong with the positions in `times`. Index 6 is completed and 9 days
    // past its deadline, index 2 is scored with 9 days left, and index 3 is overdue because it has
    // no score and its deadline was 2 days ago.
    const isClosed = index % 7 === 6;
    const isRated = isClosed || index % 7 === 2;
    const by = people[index % 4];
    const time = getDateFromToday(-2 - (index % 5), '15:20');
    // Items of other departments get a score in every task, the remaining items only if the task
    // is scored.
    const scored = items.filter(({ isOthers }) => isOthers || isRated);
    return {
      id: (kind === 'org' ? 7100 : 7500) + index,
      kind,
      title:
        kind === 'org'
          ? `${category.name}分供方2026年第四季度企业综合评价`
          : `${project.projectName}${category.name}履约过程评价`,
      organizationName: purchaser.name,
      ratingOrganization: { code: project.organizationCode, name: project.organizationName },
      category,
      supplier: suppliers[(index * 3) % suppliers.length].supplierName,
      project: kind === 'project' ? project.projectName : undefined,
      cycle: [getDateFromToday(-92), getDateFromToday(-1)],
      originator: people[(index + 1) % 4],
      deadline: Date.now() + times[index % 7],
      scores: Object.fromEntries(
        scored.map(({ id, fullMark, marks }) => [id, marks?.at(-2) ?? random.whole(fullMark * 0.7, fullMark)]),
      ),
      isClosed,
      rated: isRated ? { by, time } : undefined,
      changes: isRated ? [{ time, by, text: '提交评分' }] : [],
    };
  };
  // The ids run from 7100 to 7126 and from 7500 to 7511. They have to stay distinct across both
  // kinds, because a rating is submitted with the id alone.
  return [
    ...Array.from({ length: 27 }, (_, index) => create('org', index)),
    ...Array.from({ length: 12 }, (_, index) => create('project', index)),
  ];
}

/** Saves the score of one item. Returns an error message if the score isn't allowed. */
export function scoreItem(task: Task, id: number, score: unknown) {
  // Items of other departments are treated like unknown ones, so their scores can't be changed
  // here.
  const found = templates[task.kind].items.find(each => each.id === id && !each.isOthers);
  if (!found) return '评分项不存在或无权评分';
  // The negated range check also rejects NaN, for which both comparisons are false. Zero and the
  // full mark are allowed.
  if (typeof score !== 'number' || !(score >= 0 && score <= found.fullMark)) return `${found.name}得分超出范围`;
  if (found.marks && !found.marks.includes(score)) return `${found.name}只能选择固定分值`;
  // Takes effect at once. A caller that submits several items has to restore the earlier scores
  // itself if a later item fails.
  task.scores[id] = score;
}

/** Describes the changed scores for the change history. */
export function describeChanges({ kind, scores }: Task, before: Task['scores']) {
  // Lists changes in template order, whatever the order of submission. An item without an earlier
  // score is shown as starting from 0: a first score of 27 for item 4011 gives '产品质量稳定性：0分 → 27分'.
  // The result is an empty string if nothing has changed.
  const changed = templates[kind].items.filter(({ id }) => scores[id] !== before[id]);
  return changed.map(({ id, name }) => `${name}：${before[id] ?? 0}分 → ${scores[id]}分`).join('；');
}

export const getCurrentTime = () => getTimeFromNow(0);
