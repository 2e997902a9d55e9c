/*
 * Keeps the current request in state and shows the sheet as long as there is one. A new request
 * replaces the previous one, and closing the sheet clears it. Sharing leaves it in place, so the
 * user can try again.
 */
import type { WeChatShareTarget } from '@pelloq/platform/wechat';
import { Toast } from '@pelloq/ui-kit/toast';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { ShareSheet } from './ShareSheet';
import { type ShareFileContent, type ShareWebpageContent, useShare } from './useShare';

export type ShareViewReference = {
  shareWebpage: (content: ShareWebpageContent) => void;
  shareFile: (content: ShareFileContent) => void;
};

type ShareRequest = { type: 'webpage'; content: ShareWebpageContent } | { type: 'file'; content: ShareFileContent };

/** Share sheet for WeChat. Hidden until a web page or file is shared through `ref`. */
export function ShareView({ ref }: { ref: Ref<ShareViewReference> }) {
  const { wxShareWebpage, wxShareFile } = useShare();
  const [request, setRequest] = useState<ShareRequest>();
  // A ref changes at once, whereas state would still be false for a second press before the next
  // render.
  const sharing = useRef(false);

  useImperativeHandle(ref, () => ({
    shareWebpage: content => setRequest({ type: 'webpage', content }),
    shareFile: content => setRequest({ type: 'file', content }),
  }));

  async function share(scene: WeChatShareTarget) {
    if (sharing.current || !request) return;
    sharing.current = true;
    try {
      if (request.type === 'file') await wxShareFile({ shareParams: request.content, scene });
      else await wxShareWebpage({ shareParams: request.content, scene });
    } catch {
      Toast.fail('分享失败');
    }
    // Also reached after a failure, because the `catch` above doesn't rethrow. Otherwise, one
    // failed share would block all later ones.
    sharing.current = false;
  }

  if (!request) return null;
  return <ShareSheet withMoments={request.type === 'webpage'} onChoose={share} onClose={() => setRequest(undefined)} />;
}
