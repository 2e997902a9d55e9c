/** @jest-environment node */
import { expect, test } from '@jest/globals';
import { projects, suppliers } from '../../samples/cast';
import { createSamples } from './samples';
import { createSupplierSamples } from './supplierSamples';

test('the bill of an approval is about the supplier and the project that its title names', () => {
  const approvals = [...createSamples(), ...createSupplierSamples()];
  const namedIn = (title: string, all: { name: string }[]) => all.filter(({ name }) => title.includes(name));
  expect(approvals.length).toBeGreaterThan(60);
  for (const { title, bill } of approvals) {
    for (const { name } of namedIn(title, suppliers)) expect(bill?.supplier).toBe(name);
    for (const { name } of namedIn(title, projects)) expect(bill?.project).toBe(name);
  }
});
