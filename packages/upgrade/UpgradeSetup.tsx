import { useKeyValue } from '@pelloq/platform/storage';
import { type ReactNode, useEffect, useState } from 'react';
import type { UpgradePrompt } from './UpgradePrompt';
import { type UpgradeRequest, useUpgrade } from './useUpgrade';

export type UpgradeSetupProps = {
  request: UpgradeRequest;
  /** Of the main button and the progress bar. */
  themeColor?: string;
  /** Shows a version that can be put off only until the user has done so. */
  showOnceForNormalUpgrade?: boolean;
  /** Shown in place, such as a button that asks for a newer version. */
  children?: (check: ReturnType<typeof useUpgrade>) => ReactNode;
  /** Replaces what the prompt holds. */
  modalChildren?: (setVisible: (visible: boolean) => void) => ReactNode;
  /** Told how much of the package has arrived: "0.45". */
  silentProcess?: (ratio: string) => void;
};

/** Asks for a newer version and offers it above the app. */
export function UpgradeSetup({
  request,
  themeColor,
  showOnceForNormalUpgrade = false,
  children,
  modalChildren,
  silentProcess,
}: UpgradeSetupProps) {
  const { refetch, ...check } = useUpgrade(request);
  const { data } = check;
  const [visible, setVisible] = useState(true);
  const [putOffVersion, setPutOffVersion] = useKeyValue('KEY_UPGRADE_NOT_DISPLAY_VERSION', '');
  const isPutOff = showOnceForNormalUpgrade && putOffVersion === data?.version && !data.force;
  const isShown = visible && data?.appIsNeedUpdate === true && !isPutOff;

  // Most starts of the app have nothing to offer.
  const [Prompt, setPrompt] = useState<typeof UpgradePrompt>();
  useEffect(() => {
    if (!isShown) return;
    import('./UpgradePrompt').then(
      prompt => setPrompt(() => prompt.UpgradePrompt),
      () => {},
    );
  }, [isShown]);

  async function showAndRefetch() {
    setVisible(true);
    requestAnimationFrame(() => refetch());
  }

  return (
    <>
      {children?.({ ...check, refetch: showAndRefetch })}
      {Prompt && data && (
        <Prompt
          key={data.version}
          upgrade={data}
          visible={isShown}
          themeColor={themeColor}
          onHide={() => setVisible(false)}
          onPutOff={() => {
            if (showOnceForNormalUpgrade) setPutOffVersion(data.version);
            setVisible(false);
          }}
          silentProcess={silentProcess}
        >
          {modalChildren?.(setVisible)}
        </Prompt>
      )}
    </>
  );
}
