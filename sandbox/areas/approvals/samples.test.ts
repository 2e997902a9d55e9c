/** @jest-environment node */
import { expect, test } from '@jest/globals';
import { createAccounts } from '../../accounts';
import { projects, suppliers } from '../../samples/cast';
import { approvedAmong } from '../creditscore/assessment-approvals';
import { Status } from '../creditscore/assessment-records';
import { createSamples as createAssessments } from '../creditscore/assessment-samples';
import { createAssessments as keepAssessments } from '../creditscore/assessments';
import { standingOf } from '../creditscore/standing';
import { approvedPlans, createPlans } from '../plans';
import { carryOn, currentNode, decide, waitingIn } from './instances';
import { createSamples } from './samples';
import { createApprovals, Search } from './store';

test('the bill of an approval is about the supplier and the project that its title names', () => {
  const approvals = createSamples([...approvedPlans(createPlans()), ...approvedAmong(createAssessments())]);
  const namedIn = (title: string, all: { name: string }[]) => all.filter(({ name }) => title.includes(name));
  expect(approvals.length).toBeGreaterThan(50);
  for (const { title, bill } of approvals) {
    for (const { name } of namedIn(title, suppliers)) expect(bill?.supplier).toBe(name);
    for (const { name } of namedIn(title, projects)) expect(bill?.project).toBe(name);
  }
});

test('an assessment that its approvers pass is in force, and counts for the supplier’s score', () => {
  const records = createAssessments();
  const approvals = createApprovals(approvedAmong(records));
  const assessments = keepAssessments(records, approvals);
  const [supplier] = createAccounts();
  const before = standingOf(supplier, assessments);

  const [waiting] = approvals.list(supplier.user.userId, Search.TO_DO);
  decide(waiting, waitingIn(currentNode(waiting))[0], true);
  carryOn(waiting);
  expect(assessments.find(supplier, waiting.bizId)?.status).toBe(Status.IN_FORCE);
  expect(standingOf(supplier, assessments)?.score).not.toBe(before?.score);
});
