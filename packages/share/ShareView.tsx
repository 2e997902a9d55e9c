import type { WeChatScene } from '@pelloq/platform/wechat';
import { Toast } from '@pelloq/ui-kit/toast';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { ShareSheet } from './ShareSheet';
import { type ShareFileContent, type ShareWebpageContent, useShare } from './useShare';

export type ShareViewReference = {
  shareWebpage: (content: ShareWebpageContent) => void;
  shareFile: (content: ShareFileContent) => void;
};

const ShareContentType = { Webpage: 0, File: 1 } as const;

type ShareRequest =
  | { type: typeof ShareContentType.Webpage; content: ShareWebpageContent }
  | { type: typeof ShareContentType.File; content: ShareFileContent };

/** Draws nothing until it is asked to share; then the user chooses the target. */
export function ShareView({ ref }: { ref: Ref<ShareViewReference> }) {
  const { wxShareWebpage, wxShareFile } = useShare();
  const [visible, setVisible] = useState(false);
  const [request, setRequest] = useState<ShareRequest>();
  const sharing = useRef(false);

  function open(asked: ShareRequest) {
    setRequest(asked);
    setVisible(true);
  }

  useImperativeHandle(ref, () => ({
    shareWebpage: content => open({ type: ShareContentType.Webpage, content }),
    shareFile: content => open({ type: ShareContentType.File, content }),
  }));

  async function share(scene: WeChatScene) {
    if (sharing.current || !request) return;
    sharing.current = true;
    try {
      if (request.type === ShareContentType.File) await wxShareFile({ shareParams: request.content, scene });
      else await wxShareWebpage({ shareParams: request.content, scene });
    } catch {
      Toast.fail('分享失败');
    }
    sharing.current = false;
  }

  if (!visible) return null;
  return (
    <ShareSheet
      withMoments={request?.type === ShareContentType.Webpage}
      onChoose={share}
      onClose={() => setVisible(false)}
    />
  );
}
