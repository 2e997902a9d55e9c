import { useQueryState } from '@pelloq/hooks';
import { dataOf } from '@pelloq/http';
import { messageOf, wasTold } from '@pelloq/http/core';
import { watchSignIn } from '@pelloq/http/session';
import { watchScreen } from '@pelloq/navigation/container';
import { jsonLike, KeyValueStorage, useKeyValue } from '@pelloq/platform/storage';
import { useWhenShown } from '@pelloq/records/when-shown';
import { useWrite } from '@pelloq/records/write';
import { Toast } from '@pelloq/ui-kit/toast';
import { useRef, useState } from 'react';
import { WORKBENCH_APP_LIST, WORKBENCH_MY_APP_LIST } from '../constants';
import { useOpenShortcut } from '../partner-apps';
import { type ShortcutApp, type ShortcutCategory, shownCards, useWorkbenchRequests } from './shortcuts';

const app: ShortcutApp = { id: '', code: '', name: '', iconUrl: '', linkUrl: '', type: '' };
const readApps = jsonLike([app]);
const readCategories = jsonLike<ShortcutCategory[]>([{ shortcutCatCode: '', shortcutCatName: '', shortcuts: [app] }]);

const noApps: ShortcutApp[] = [];
const noCategories: ShortcutCategory[] = [];

export function useWorkbenchApps() {
  const [storedOwn, storeOwn] = useKeyValue(WORKBENCH_MY_APP_LIST, '[]', readApps);
  const [storedAll, storeAll] = useKeyValue(WORKBENCH_APP_LIST, '[]', readCategories);
  const myAppList = storedOwn ?? noApps;
  const allAppList = storedAll ?? noCategories;
  /** The own apps as they are being edited; nothing outside of editing. */
  const [edited, setEdited] = useState<ShortcutApp[]>();
  const { state, run } = useQueryState<void>(false);
  const { getShortcuts, saveShortcuts } = useWorkbenchRequests();
  const openShortcut = useOpenShortcut();

  const underWay = useRef<Promise<boolean>>(undefined);

  async function load() {
    const { myShortcuts, allShortcuts } = dataOf((await getShortcuts()).data) ?? {};
    // What nobody can read doesn't take the place of the last good lists.
    if ([myShortcuts, allShortcuts].some(list => list && !Array.isArray(list))) throw new Error('');
    if (myShortcuts) storeOwn(JSON.stringify(myShortcuts));
    if (allShortcuts) storeAll(JSON.stringify(allShortcuts));
  }

  /** Gives whether the lists have come. */
  function fetchAllAppList() {
    underWay.current ??= run(load)
      .then(
        () => true,
        failure => {
          // Without apps to show, the page itself says why.
          if (allAppList.length > 0 && !wasTold(failure)) Toast.fail(messageOf(failure));
          return false;
        },
      )
      .finally(() => {
        underWay.current = undefined;
      });
    return underWay.current;
  }

  /**
   * Begins with the own apps as the service has them, since saving replaces them all. Who has gone on meanwhile comes back
   * to apps that open.
   */
  async function changeToEdit() {
    const isStillThere = watchScreen();
    const isUpToDate = state.called && !state.loading && !state.error;
    if ((isUpToDate || (await fetchAllAppList())) && isStillThere())
      setEdited(readApps(KeyValueStorage.getItem(WORKBENCH_MY_APP_LIST)) ?? []);
  }

  const saving = useWrite(
    async (apps: ShortcutApp[]) => {
      const isSameSignIn = watchSignIn();
      dataOf((await saveShortcuts({ data: { shortcutIds: apps.map(app => app.id) } })).data);
      if (isSameSignIn()) storeOwn(JSON.stringify(apps));
      setEdited(undefined);
    },
    { keepsRows: true },
  );
  const loading = state.loading || saving.running;

  const isFirstShown = useRef(true);
  useWhenShown(() => {
    if (isFirstShown.current || (allAppList.length === 0 && !loading)) fetchAllAppList();
    isFirstShown.current = false;
  });

  return {
    appList: shownCards(myAppList, allAppList, edited),
    myAppList,
    allAppList,
    edit: edited !== undefined,
    loading,
    /** Why there is nothing to show. */
    error: loading || allAppList.length > 0 ? null : state.error,
    fetchAllAppList,
    saveAPPList: saving.run,
    changeToEdit,
    editMyAPPs: edited ?? noApps,
    addMyApp: (app: ShortcutApp) => setEdited(apps => apps && [...apps, app]),
    removeMyApp: (app: ShortcutApp) => setEdited(apps => apps?.filter(({ id }) => id !== app.id)),
    saveEdit: () => edited && !loading && saving.run(edited),
    onJumpApp: (app: ShortcutApp) => !edited && openShortcut(app),
  };
}
