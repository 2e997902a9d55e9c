/** @jest-environment node */
import { expect, test } from '@jest/globals';
import { createAccounts } from '../../accounts';
import { projects, suppliers } from '../../samples/companies';
import { createAssessmentApprovals } from '../creditscore/assessment-approvals';
import { Status } from '../creditscore/assessment-records';
import { createAssessmentSamples } from '../creditscore/assessment-samples';
import { createAssessments } from '../creditscore/assessments';
import { getSupplierStanding } from '../creditscore/standing';
import { createPlanApprovals, createPlans } from '../plans';
import { approveForOthers, decideTask, getCurrentNode, getOpenTasks } from './instances';
import { createApprovalSamples } from './samples';
import { createApprovals, Search } from './store';

test('creates approvals whose bill matches the supplier and project in their title', () => {
  const approvals = createApprovalSamples([
    ...createPlanApprovals(createPlans()),
    ...createAssessmentApprovals(createAssessmentSamples()),
  ]);
  // A title that contains none of the names adds no expectation for that approval. The minimum
  // count below keeps the test from passing on an empty or very short list.
  const findNamed = (title: string, all: { name: string }[]) => all.filter(({ name }) => title.includes(name));
  expect(approvals.length).toBeGreaterThan(50);
  for (const { title, bill } of approvals) {
    for (const { name } of findNamed(title, suppliers)) expect(bill?.supplier).toBe(name);
    for (const { name } of findNamed(title, projects)) expect(bill?.project).toBe(name);
  }
});

test('puts an approved assessment into force and includes it in the supplier’s score', () => {
  // The approvals and the assessments are built from the same records, so that `bizId` leads from
  // an approval to its assessment.
  const records = createAssessmentSamples();
  const approvals = createApprovals(createAssessmentApprovals(records));
  const assessments = createAssessments(records, approvals);
  const [supplier] = createAccounts();
  // Has to be read before the decision, because the same `assessments` object reflects the new
  // state afterwards.
  const before = getSupplierStanding(supplier, assessments);

  const [waiting] = approvals.list(supplier.user.userId, Search.TO_DO);
  // Takes the same two steps in the same order as the `audit` endpoint, without its checks of the
  // user and the request.
  decideTask(waiting, getOpenTasks(getCurrentNode(waiting))[0], true);
  approveForOthers(waiting);
  expect(assessments.find(supplier, waiting.bizId)?.status).toBe(Status.IN_FORCE);
  // If there were no standing before or after, both sides would be undefined and the test would
  // fail, so it also shows that a score exists.
  expect(getSupplierStanding(supplier, assessments)?.score).not.toBe(before?.score);
});
