import { useKeyValue } from '@pelloq/platform/storage';
import { type ReactNode, useEffect, useState } from 'react';
import type { UpgradeDialog } from './UpgradeDialog';
import { type UpgradeRequest, useUpgrade } from './useUpgrade';

export type UpgradeSetupProps = {
  request: UpgradeRequest;
  /** Color of the main button and the progress bar. */
  themeColor?: string;
  /** If true, an optional update isn't shown again after the user has postponed it. */
  showOnceForNormalUpgrade?: boolean;
  /** Renders content that uses the update check, such as a button for starting it. */
  children?: (check: ReturnType<typeof useUpgrade>) => ReactNode;
  /** Replaces the default content of the update dialog. */
  modalChildren?: (setVisible: (visible: boolean) => void) => ReactNode;
  /** Called with the download progress as a string from "0.00" to "1.00". */
  silentProcess?: (ratio: string) => void;
};

/** Checks for a newer version of the app and offers the update in a dialog. */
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

  // Loads the dialog on demand, because there is usually no update.
  const [Prompt, setPrompt] = useState<typeof UpgradeDialog>();
  useEffect(() => {
    if (!isShown) return;
    import('./UpgradeDialog').then(
      prompt => setPrompt(() => prompt.UpgradeDialog),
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
