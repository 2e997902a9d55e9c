/*
 * Tests `Stepper` through its text field and buttons. Most cases run from a table: a string of
 * actions is played against a stepper whose parent stores every change, and then the field's text
 * is compared. The last test uses a parent that ignores changes.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { Stepper, type StepperProps } from './Stepper';

/**
 * Feeds the strings from `onChange` back as `value`, as a real caller would.
 */
function ControlledStepper({ value: start, ...props }: StepperProps) {
  const [value, setValue] = useState(start);
  return <Stepper {...props} value={value} onChange={setValue} />;
}

const field = () => screen.getByRole<HTMLInputElement>('textbox');

// In the first row, 0.1 + 0.2 gives 0.30000000000000004, which is rounded to two decimals and
// shown as 0.3.
test.each<[string, StepperProps, string, string]>([
  ['steps without floating-point errors', { value: 0.1, step: 0.2 }, '+', '0.3'],
  ['never shows a negative zero', { value: 0.3, step: 0.1 }, '- - -', '0'],
  ['stops at the minimum and the maximum', { value: 9.5, max: 10 }, '+ +', '10'],
  ['limits a typed number to the range', { value: 1, max: 10 }, '15', '10'],
  ['accepts a typed number outside the range without autoFixed', { value: 1, max: 10, autoFixed: false }, '15', '15'],
  ['rejects a third decimal', { value: 1.25 }, '1.255', '1.25'],
  ['rejects decimals for integers', { value: 1, integer: true }, '1.', '1'],
  ['keeps typed trailing zeros', { value: 1 }, '1.50', '1.50'],
  ['continues from an empty field', { value: 7 }, ' +', '1'],
  ['accepts a minus sign as the start of a number', { value: 1 }, 'sign', '-'],
])('%s', (_, props, actions, expected) => {
  render(<ControlledStepper {...props} />);
  const type = (value: string) => fireEvent.change(field(), { target: { value } });
  // Splitting ' +' gives an empty string and '+': the field is cleared, then increased from 0 to
  // 1. A typed minus is written as `sign`, because '-' means a button press.
  for (const action of actions.split(' ')) {
    if (action === '+') fireEvent.click(screen.getByLabelText('增加'));
    else if (action === '-') fireEvent.click(screen.getByLabelText('减少'));
    else type(action === 'sign' ? '-' : action);
  }
  expect(field().value).toBe(expected);
});

test('shows the value prop even if the caller ignores a change', () => {
  const onChange = jest.fn();
  render(<Stepper value={0} onChange={onChange} />);
  fireEvent.click(screen.getByLabelText('增加'));
  expect(onChange).toHaveBeenCalledWith('1');
  expect(field().value).toBe('0');
});
