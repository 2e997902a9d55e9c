/** @jest-environment node */
import { expect, test } from '@jest/globals';
import { projects, suppliers } from '../../samples/cast';
import { approvedAmong } from '../creditscore/assessment-approvals';
import { createSamples as createAssessments } from '../creditscore/assessment-samples';
import { approvedPlans, createPlans } from '../plans';
import { createSamples } from './samples';

test('the bill of an approval is about the supplier and the project that its title names', () => {
  const approvals = createSamples([...approvedPlans(createPlans()), ...approvedAmong(createAssessments())]);
  const namedIn = (title: string, all: { name: string }[]) => all.filter(({ name }) => title.includes(name));
  expect(approvals.length).toBeGreaterThan(50);
  for (const { title, bill } of approvals) {
    for (const { name } of namedIn(title, suppliers)) expect(bill?.supplier).toBe(name);
    for (const { name } of namedIn(title, projects)) expect(bill?.project).toBe(name);
  }
});
