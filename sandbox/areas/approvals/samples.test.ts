/** @jest-environment node */
import { expect, test } from '@jest/globals';
import { createAccounts } from '../../accounts';
import { projects, suppliers } from '../../samples/cast';
import { approvalsOfAssessments } from '../creditscore/assessment-approvals';
import { Status } from '../creditscore/assessment-records';
import { createAssessmentSamples } from '../creditscore/assessment-samples';
import { createAssessments } from '../creditscore/assessments';
import { standingOf } from '../creditscore/standing';
import { approvalsOfPlans, createPlans } from '../plans';
import { carryOn, currentNode, decide, waitingIn } from './instances';
import { createSamples } from './samples';
import { createApprovals, Search } from './store';

test('the bill of an approval is about the supplier and the project that its title names', () => {
  const approvals = createSamples([
    ...approvalsOfPlans(createPlans()),
    ...approvalsOfAssessments(createAssessmentSamples()),
  ]);
  const namedIn = (title: string, all: { name: string }[]) => all.filter(({ name }) => title.includes(name));
  expect(approvals.length).toBeGreaterThan(50);
  for (const { title, bill } of approvals) {
    for (const { name } of namedIn(title, suppliers)) expect(bill?.supplier).toBe(name);
    for (const { name } of namedIn(title, projects)) expect(bill?.project).toBe(name);
  }
});

test('an assessment that its approvers pass is in force, and counts for the supplier’s score', () => {
  const records = createAssessmentSamples();
  const approvals = createApprovals(approvalsOfAssessments(records));
  const assessments = createAssessments(records, approvals);
  const [supplier] = createAccounts();
  const before = standingOf(supplier, assessments);

  const [waiting] = approvals.list(supplier.user.userId, Search.TO_DO);
  decide(waiting, waitingIn(currentNode(waiting))[0], true);
  carryOn(waiting);
  expect(assessments.find(supplier, waiting.bizId)?.status).toBe(Status.IN_FORCE);
  expect(standingOf(supplier, assessments)?.score).not.toBe(before?.score);
});
