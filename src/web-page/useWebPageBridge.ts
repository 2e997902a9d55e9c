import { useApplicationContext } from '@pelloq/application';
import { isArchive, type OpenOptions, open } from '@pelloq/file-viewer';
import { getUserFacingErrorMessage } from '@pelloq/http/core';
import { createSameScreenCheck } from '@pelloq/navigation/container';
import { weChat } from '@pelloq/platform/wechat';
import type { ShareViewReference } from '@pelloq/share';
import { Toast } from '@pelloq/ui-kit/toast';
import {
  getOrigin,
  getTrustedOrigins,
  type PageActions,
  runActionRequestedByPage,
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

/** Functions of the app that a web page can call, and the screen state that they change. */
export function useWebPageBridge({ navigation, route, leave, shareView }: PageBridgeOptions) {
  const { title: firstTitle = '', customParams } = route.params;
  const { config } = useApplicationContext();
  const { logout } = useLogout();
  const [title, setTitle] = useState(firstTitle);
  const [isBusy, setIsBusy] = useState(false);
  const [showsProgress, setShowsProgress] = useState(true);
  const [archive, setArchive] = useState<string>();
  const currentOrigin = useRef<string>(undefined);
  /**
   * Origin that has hidden the header. The header stays visible on all other origins, since without it a page could
   * imitate the app's login.
   */
  const headerlessOrigin = useRef<string>(undefined);

  const updateHeader = () =>
    navigation.setOptions({
      headerShown: !headerlessOrigin.current || headerlessOrigin.current !== currentOrigin.current,
    });

  async function openInViewer(file: OpenOptions, onFailure: (failure: unknown) => void) {
    const isStillThere = createSameScreenCheck();
    setIsBusy(true);
    await open(file).catch(failure => isStillThere() && onFailure(failure));
    setIsBusy(false);
  }

  const isScreenOpen = () => navigation.getState().routes.some(({ key }) => key === route.key);

  const actions: PageActions = {
    visibleWebProgress: setShowsProgress,
    close: leave,
    bindSuccess({ authCode }: { authCode: string }) {
      // On phones, the page keeps running while the screen closes. A second tap must not bind the account again.
      if (!customParams?.bindSuccess || !isScreenOpen()) return;
      // Leaves the screen first, so that the callback runs on the previous screen.
      leave();
      customParams.bindSuccess(authCode);
    },
    // Converts the title to a string, because the web page can send a value of any type.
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

  function setHeaderlessOrigin(origin?: string) {
    headerlessOrigin.current = origin;
    updateHeader();
  }

  /** Functions that act on the user's behalf. Only available to trusted pages. */
  const ownPageActions = (origin: string): PageActions => ({
    showNavBar: () => setHeaderlessOrigin(),
    hideNavBar: () => setHeaderlessOrigin(origin),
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
    /** Opens a downloaded file that the web view can't display, such as an archive. */
    openDownload: (url: string) =>
      openInViewer({ path: url, useCache: false }, failure => Toast.fail(getUserFacingErrorMessage(failure))),
    /**
     * Checks the origin of the page that sent the message, because the web view may have navigated away from the
     * initial URL.
     */
    runOwnPageAction({ nativeEvent: { url, data } }: WebViewMessageEvent) {
      const origin = getOrigin(url);
      if (origin && getTrustedOrigins(config).includes(origin)) runActionRequestedByPage(data, ownPageActions(origin));
    },
    /** Hides the loading spinner when another page loads, since the page that requested it is gone. */
    endLoading: () => setIsBusy(false),
    followOrigin({ url }: WebPageState) {
      currentOrigin.current = getOrigin(url);
      if (headerlessOrigin.current) updateHeader();
    },
  };
}
