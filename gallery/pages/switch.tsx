/*
 * Shows the switch in three groups: without a value from the page, led by the page's state, and
 * disabled or loading. The page renders samples and holds a single boolean.
 */
import { Switch } from '@pelloq/ui-kit/switch';
import { Palette } from '@pelloq/ui-kit/theme';
import { useState } from 'react';
import { Sample, Samples } from '../Sample';

export const title = 'Switch';

export function Page() {
  // Starts off. `setIsOn` is passed as `onChange` itself, so that callback's first argument
  // becomes the next `value`.
  const [isOn, setIsOn] = useState(false);

  return (
    <Samples>
      <Sample name="On its own">
        <Switch />
        <Switch initialValue={false} />
        <Switch showText />
        <Switch size="large" showText />
        <Switch size="large" bgColor={Palette.Theme.Success} />
      </Sample>
      <Sample name="Led by the owner; the second never changes">
        <Switch value={isOn} onChange={setIsOn} showText />
        <Switch value={false} />
      </Sample>
      <Sample name="Disabled, loading">
        <Switch disabled />
        <Switch disabled initialValue={false} />
        <Switch loading />
        <Switch loading size="large" />
      </Sample>
    </Samples>
  );
}
