import { Stepper, type StepperProps } from '@pelloq/ui-kit/for-hosts';
import { Toast } from '@pelloq/ui-kit/toast';
import { useState } from 'react';
import { Sample, Samples } from '../Sample';

export const title = 'Stepper';

export function Page() {
  return (
    <Samples>
      <Sample name="Whole numbers from 0 to 10">
        <Held integer min={0} max={10} onOverMax={() => Toast.info('最多 10')} onLessMin={() => Toast.info('最少 0')} />
      </Sample>
      <Sample name="Two decimals, steps of 0.2">
        <Held step={0.2} start="0.1" />
      </Sample>
      <Sample name="Wider field">
        <Held start="128000" step={1000} textInputStyle={{ width: 80 }} />
      </Sample>
      <Sample name="Disabled: all, the field, the buttons">
        <Held disable />
        <Held disableInput />
        <Held disableMise disablePlus />
      </Sample>
    </Samples>
  );
}

function Held({ start = '1', ...props }: StepperProps & { start?: string }) {
  const [value, setValue] = useState(start);
  return <Stepper {...props} value={value} onChange={setValue} />;
}
