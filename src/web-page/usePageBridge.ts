import { useApplicationContext } from '@pelloq/application';
import { isArchive, type OpenOptions, open } from '@pelloq/file-viewer';
import { messageOf } from '@pelloq/http/core';
import { watchScreen } from '@pelloq/navigation/container';
import { weChat } from '@pelloq/platform/wechat';
import type { ShareViewReference } from '@pelloq/share';
import { Toast } from '@pelloq/ui-kit/toast';
import {
  originOf,
  type PageActions,
  runPageAction,
  trustedOrigins,
  type WebPageState,
  type WebViewMessageEvent,
} from '@pelloq/webview';
import { CommonActions, StackActions } from '@react-navigation/native';
import { type RefObject, useRef, useState } from 'react';
import type { RootScreenProps } from '../routes';
import { useLogout } from '../session';

type PageBridgeOptions = RootScreenProps<'WebViewScreen'> & {
  leave: () => void;
  shareView: RefObject<ShareViewReference | null>;
};

type PageToast = { type?: string; msg?: string | null };
type AppPage = { data?: { type?: string; name: string; params?: object } };
type MiniProgram = { miniName: string; type?: number; path?: string };
type SharedPage = { url: string; title?: string; description?: string; iconUrl?: string };

/** What the page can ask of the app, and the state of the screen that it changes that way. */
export function usePageBridge({ navigation, route, leave, shareView }: PageBridgeOptions) {
  const { title: firstTitle = '', customParams } = route.params;
  const { config } = useApplicationContext();
  const { logout } = useLogout();
  const [title, setTitle] = useState(firstTitle);
  const [isBusy, setIsBusy] = useState(false);
  const [showsProgress, setShowsProgress] = useState(true);
  const [archive, setArchive] = useState<string>();
  const shownOrigin = useRef<string>(undefined);
  /** The one whose pages show without the header. Any other's could pass for the app's own login that way. */
  const bareOrigin = useRef<string>(undefined);

  const updateHeader = () =>
    navigation.setOptions({ headerShown: !bareOrigin.current || bareOrigin.current !== shownOrigin.current });

  async function openInViewer(file: OpenOptions, tell: (failure: unknown) => void) {
    const isStillThere = watchScreen();
    setIsBusy(true);
    await open(file).catch(failure => isStillThere() && tell(failure));
    setIsBusy(false);
  }

  const isOpen = () => navigation.getState().routes.some(({ key }) => key === route.key);

  const actions: PageActions = {
    visibleWebProgress: setShowsProgress,
    close: leave,
    bindSuccess({ authCode }: { authCode: string }) {
      // On a phone the page lives on while its screen moves out: a second tap must not bind again.
      if (!customParams?.bindSuccess || !isOpen()) return;
      // First, so that what follows belongs to the screen that the user comes back to.
      leave();
      customParams.bindSuccess(authCode);
    },
    // The header takes nothing but text, and a page can send anything.
    setTitle: (text: unknown) => setTitle(String(text ?? '')),
    showLoading: () => setIsBusy(true),
    hiddenLoading: () => setIsBusy(false),
    showToast({ type, msg }: PageToast) {
      if (type === 'success') Toast.success(msg);
      else if (type === 'error') Toast.fail(msg);
      else Toast.warning(msg);
    },
    openShare: ({ url, title, description, iconUrl }: SharedPage) =>
      shareView.current?.shareWebpage({ webpageUrl: url, title, description, thumbImageUrl: iconUrl }),
  };

  function setBareOrigin(origin?: string) {
    bareOrigin.current = origin;
    updateHeader();
  }

  /** They act for the user, so a foreign page that the web view came to has no use of them. */
  const ownPageActions = (origin: string): PageActions => ({
    showNavBar: () => setBareOrigin(),
    hideNavBar: () => setBareOrigin(origin),
    toAPPPage({ data }: AppPage) {
      if (data?.type === 'navigate') navigation.dispatch(CommonActions.navigate(data.name, data.params));
      if (data?.type === 'push') navigation.dispatch(StackActions.push(data.name, data.params));
    },
    openFile: (path: string) => (isArchive(path) ? setArchive(path) : openInViewer({ path }, () => {})),
    navigateToMiniProgram: ({ miniName, type, path }: MiniProgram) =>
      weChat.launchMiniProgram({ userName: miniName, miniProgramType: type, path }),
    logout() {
      logout();
      navigation.reset({ index: 0, routes: [{ name: 'LoginScreen' }] });
    },
  });

  return {
    title,
    setTitle,
    isBusy,
    showsProgress,
    archive,
    closeArchive: () => setArchive(undefined),
    actions,
    /** A link to a file that the view can't show, archives included. */
    openDownload: (address: string) =>
      openInViewer({ path: address, useCache: false }, failure => Toast.fail(messageOf(failure))),
    /** Judges by the page that sent the message: the screen's own address may have led elsewhere since. */
    runOwnPageAction({ nativeEvent: { url, data } }: WebViewMessageEvent) {
      const origin = originOf(url);
      if (origin && trustedOrigins(config).includes(origin)) runPageAction(data, ownPageActions(origin));
    },
    /** Whoever has asked for the sign is gone, and the next page knows nothing of it. */
    endLoading: () => setIsBusy(false),
    followOrigin({ url }: WebPageState) {
      shownOrigin.current = originOf(url);
      if (bareOrigin.current) updateHeader();
    },
  };
}
