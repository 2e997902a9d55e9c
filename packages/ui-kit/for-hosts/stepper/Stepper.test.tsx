import { fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { Stepper, type StepperProps } from './Stepper';

function Held({ value: start, ...props }: StepperProps) {
  const [value, setValue] = useState(start);
  return <Stepper {...props} value={value} onChange={setValue} />;
}

const field = () => screen.getByRole<HTMLInputElement>('textbox');

test.each<[string, StepperProps, string, string]>([
  ['steps without the errors of binary fractions', { value: 0.1, step: 0.2 }, '+', '0.3'],
  ['shows no zero with a sign', { value: 0.3, step: 0.1 }, '- - -', '0'],
  ['stops at the ends', { value: 9.5, max: 10 }, '+ +', '10'],
  ['pulls a typed number into the range', { value: 1, max: 10 }, '15', '10'],
  ['leaves it out of the range where told to', { value: 1, max: 10, autoFixed: false }, '15', '15'],
  ['takes no third decimal', { value: 1.25 }, '1.255', '1.25'],
  ['takes no decimals of a whole number', { value: 1, integer: true }, '1.', '1'],
  ['keeps zeros that were typed', { value: 1 }, '1.50', '1.50'],
  ['goes on from an empty field', { value: 7 }, ' +', '1'],
  ['lets a negative number begin', { value: 1 }, 'sign', '-'],
])('%s', (_, props, actions, expected) => {
  render(<Held {...props} />);
  const type = (value: string) => fireEvent.change(field(), { target: { value } });
  for (const action of actions.split(' ')) {
    if (action === '+') fireEvent.click(screen.getByLabelText('增加'));
    else if (action === '-') fireEvent.click(screen.getByLabelText('减少'));
    else type(action === 'sign' ? '-' : action);
  }
  expect(field().value).toBe(expected);
});

test('shows what its owner holds', () => {
  const onChange = jest.fn();
  render(<Stepper value={0} onChange={onChange} />);
  fireEvent.click(screen.getByLabelText('增加'));
  expect(onChange).toHaveBeenCalledWith('1');
  expect(field().value).toBe('0');
});
