import { Rate } from '@pelloq/ui-kit/for-hosts';
import { Text } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import { useState } from 'react';
import { Sample, Samples } from '../Sample';

export const title = 'Rate';

export function Page() {
  const [rating, setRating] = useState(3);

  return (
    <Samples>
      <Sample name="Five stars">
        <Rate onFinishRating={setRating} />
        <Text>{`${rating} 分`}</Text>
      </Sample>
      <Sample name="Disabled, smaller, ten stars">
        <Rate disabled defaultRating={7} count={10} size={24} />
      </Sample>
      <Sample name="Tinted">
        <Rate defaultRating={4} size={28} selectedColor={Palette.Theme.Danger} unSelectedColor={Palette.Text.Tip} />
      </Sample>
    </Samples>
  );
}
