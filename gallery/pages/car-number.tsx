/*
 * Tries the number plate keyboard with and without characters filled in. The page brings its own
 * safe area provider and overlay host, although `Gallery` already wraps it in both.
 */
import { CarNumberKeyBoard } from '@pelloq/business/for-hosts';
import { OverlayHost } from '@pelloq/ui-kit/overlay';
import { Palette } from '@pelloq/ui-kit/theme';
import { useState } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Sample, SampleButton, Samples } from '../Sample';

export const title = 'Vehicle plate';

export function Page() {
  return (
    <SafeAreaProvider>
      <Samples>
        <Sample name="Empty">
          <Plate />
        </Sample>
        <Sample name="From a plate">
          <Plate inputDefault={[...'粤BD1']} />
        </Sample>
      </Samples>
      <OverlayHost />
    </SafeAreaProvider>
  );
}

/**
 * Each instance keeps its own plate and visibility, so the two samples don't affect each other.
 * `inputDefault` takes one character per item: 粤BD1 is spread into 粤, B, D and 1.
 */
function Plate({ inputDefault }: { inputDefault?: string[] }) {
  const [open, setOpen] = useState(false);
  const [plate, setPlate] = useState('');
  return (
    <>
      <SampleButton name={plate || '输入车牌号'} onPress={() => setOpen(true)} />
      <CarNumberKeyBoard
        modalVisible={open}
        closeModal={() => setOpen(false)}
        primaryColor={Palette.Theme.Primary}
        inputDefault={inputDefault}
        onSurePress={inputs => {
          // Joins the characters back into one string. If all are empty, the button shows its
          // prompt again.
          setPlate(inputs.join(''));
          setOpen(false);
        }}
      />
    </>
  );
}
