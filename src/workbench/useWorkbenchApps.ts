import { useRequestState } from '@pelloq/hooks';
import { getDataOrThrow } from '@pelloq/http';
import { getUserFacingErrorMessage, wasErrorShown } from '@pelloq/http/core';
import { createSameSignInCheck } from '@pelloq/http/session';
import { createSameScreenCheck } from '@pelloq/navigation/container';
import { createTypeCheckingJsonParser, KeyValueStorage, useKeyValue } from '@pelloq/platform/storage';
import { useOnScreenFocus } from '@pelloq/records/on-screen-focus';
import { useWrite } from '@pelloq/records/write';
import { Toast } from '@pelloq/ui-kit/toast';
import { useRef, useState } from 'react';
import { WORKBENCH_APP_LIST, WORKBENCH_MY_APP_LIST } from '../constants';
import { useOpenAppShortcut } from '../partner-apps';
import { groupWorkbenchApps, type ShortcutApp, type ShortcutCategory, useWorkbenchRequests } from './shortcuts';

const app: ShortcutApp = { id: '', code: '', name: '', iconUrl: '', linkUrl: '', type: '' };
const readApps = createTypeCheckingJsonParser([app]);
const readCategories = createTypeCheckingJsonParser<ShortcutCategory[]>([
  { shortcutCatCode: '', shortcutCatName: '', shortcuts: [app] },
]);

const noApps: ShortcutApp[] = [];
const noCategories: ShortcutCategory[] = [];

export function useWorkbenchApps() {
  const [storedOwn, storeOwn] = useKeyValue(WORKBENCH_MY_APP_LIST, '[]', readApps);
  const [storedAll, storeAll] = useKeyValue(WORKBENCH_APP_LIST, '[]', readCategories);
  const myAppList = storedOwn ?? noApps;
  const allAppList = storedAll ?? noCategories;
  /** The user's own apps in edit mode, with unsaved changes. Undefined outside edit mode. */
  const [editedApps, setEditedApps] = useState<ShortcutApp[]>();
  const { state, run } = useRequestState<void>(false);
  const { getShortcuts, saveShortcuts } = useWorkbenchRequests();
  const openShortcut = useOpenAppShortcut();

  const pendingLoad = useRef<Promise<boolean>>(undefined);

  async function load() {
    const { myShortcuts, allShortcuts } = getDataOrThrow((await getShortcuts()).data) ?? {};
    // Keeps the stored lists if the response is invalid.
    if ([myShortcuts, allShortcuts].some(list => list && !Array.isArray(list))) throw new Error('');
    if (myShortcuts) storeOwn(JSON.stringify(myShortcuts));
    if (allShortcuts) storeAll(JSON.stringify(allShortcuts));
  }

  /** Loads the app lists and returns whether it succeeded. Concurrent calls share one request. */
  function fetchAllAppList() {
    pendingLoad.current ??= run(load)
      .then(
        () => true,
        failure => {
          // If there are no apps to show, the screen shows the error itself.
          if (allAppList.length > 0 && !wasErrorShown(failure)) Toast.fail(getUserFacingErrorMessage(failure));
          return false;
        },
      )
      .finally(() => {
        pendingLoad.current = undefined;
      });
    return pendingLoad.current;
  }

  /**
   * Starts edit mode with an up-to-date list, because saving replaces the whole list. Does nothing if the user has left
   * the screen meanwhile.
   */
  async function changeToEdit() {
    const isStillThere = createSameScreenCheck();
    const isUpToDate = state.called && !state.loading && !state.error;
    if ((isUpToDate || (await fetchAllAppList())) && isStillThere())
      setEditedApps(readApps(KeyValueStorage.getItem(WORKBENCH_MY_APP_LIST)) ?? []);
  }

  const saving = useWrite(
    async (apps: ShortcutApp[]) => {
      const isSameSignIn = createSameSignInCheck();
      getDataOrThrow((await saveShortcuts({ data: { shortcutIds: apps.map(app => app.id) } })).data);
      if (isSameSignIn()) storeOwn(JSON.stringify(apps));
      setEditedApps(undefined);
    },
    { keepsRows: true },
  );
  const loading = state.loading || saving.running;

  const isFirstShown = useRef(true);
  useOnScreenFocus(() => {
    if (isFirstShown.current || (allAppList.length === 0 && !loading)) fetchAllAppList();
    isFirstShown.current = false;
  });

  return {
    appList: groupWorkbenchApps(myAppList, allAppList, editedApps),
    myAppList,
    allAppList,
    edit: editedApps !== undefined,
    loading,
    /** Error to show instead of the apps, if none have been loaded. */
    error: loading || allAppList.length > 0 ? null : state.error,
    fetchAllAppList,
    saveAPPList: saving.run,
    changeToEdit,
    editMyAPPs: editedApps ?? noApps,
    addMyApp: (app: ShortcutApp) => setEditedApps(apps => apps && [...apps, app]),
    removeMyApp: (app: ShortcutApp) => setEditedApps(apps => apps?.filter(({ id }) => id !== app.id)),
    saveEdit: () => editedApps && !loading && saving.run(editedApps),
    onJumpApp: (app: ShortcutApp) => !editedApps && openShortcut(app),
  };
}
