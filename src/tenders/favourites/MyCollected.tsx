/*
 * Shows the user's favourite tenders and lets them remove one, or select several and delete them
 * together. Pages come from the paging hook, pass through the shared favourite states, and lose
 * the tenders that are no longer favourites. The header button switches between opening and
 * selecting cards. Both ways of removing go through the same write, which hides the tenders first
 * and brings them back if the request fails.
 */
import { Colors } from '@pelloq/look';
import { CardList } from '@pelloq/records/card-list';
import { useWrite } from '@pelloq/records/write';
import { CheckBox } from '@pelloq/ui-kit/checkbox';
import { Text } from '@pelloq/ui-kit/text';
import { Toast } from '@pelloq/ui-kit/toast';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RootScreenProps } from '../../routes';
import { emitCollect, useTendersWithFavouriteState } from '../favouriteState';
import { useTenderService } from '../useTenderService';
import { CollectedTenderCard } from './CollectedTenderCard';
import { ManageFavouritesBar } from './ManageFavouritesBar';
import { type CollectedTender, useCollectedTenderPaging } from './useCollectedTenderPaging';

export function MyCollected({ navigation }: RootScreenProps<'MyCollected'>) {
  const pager = useCollectedTenderPaging();
  // Hides tenders that have been removed from the favourites on another screen.
  const tenders = useTendersWithFavouriteState(pager.data).filter(({ isCollected = true }) => isCollected);
  // Takes the favourites' own codes, whereas the screen's selection and the star events use
  // tenderCode.
  const { toBatchDelCollect } = useTenderService();

  // What the user asked for. Whether the screen really is in manage mode also depends on there
  // being tenders, see managing.
  const [manages, setManages] = useState(false);
  // Codes of the selected tenders. Storing codes instead of records keeps the selection after a reload.
  const [selectedCodes, setSelectedCodes] = useState<string[]>([]);
  // Drops codes whose tender is no longer shown: with A and B selected and only B left in the
  // list, the result is [B]. The count in the bar and the deletion therefore cover visible tenders
  // only.
  const selectedTenders = selectedCodes.flatMap(code => tenders.find(({ tenderCode }) => tenderCode === code) ?? []);
  const hasTenders = tenders.length > 0;
  // Derived instead of stored, so that the checkboxes and the bar disappear by themselves when the
  // last tender goes.
  const managing = manages && hasTenders;

  // A layout effect updates the header before the screen is painted, so that the button and the
  // cards change together. The toggle captures managing, which therefore has to be a dependency:
  // otherwise the button would keep its old title and action.
  useLayoutEffect(() => {
    const toggle = () => {
      setManages(!managing);
      // Clears the selection on entering manage mode, so codes left over from the last time aren't
      // selected again.
      if (!managing) setSelectedCodes([]);
    };
    navigation.setOptions({
      headerRight: () => {
        const title = managing ? '完成' : '管理';
        // With a key, the second tap of a double tap doesn't undo the first.
        return hasTenders && <HeaderButton key={title} title={title} onPress={toggle} />;
      },
    });
  }, [navigation, hasTenders, managing]);

  // Serves single and multiple removal, which differ only in their texts. The tenders are passed
  // as an argument, so hiding them from the list doesn't change what is sent.
  const { run: cancel } = useWrite(async (cancelled: CollectedTender[], texts: { done: string; failed: string }) => {
    const showStars = (isCollected: boolean) => {
      for (const { tenderCode } of cancelled) emitCollect(tenderCode, isCollected);
    };
    // Reaches this screen's own listener too, which marks the records as not collected, so the
    // filter above hides them before the service answers.
    showStars(false);
    await toBatchDelCollect(
      cancelled.map(({ code }) => code),
      texts.failed,
    ).catch(failure => {
      showStars(true);
      // Rethrown after the tenders are shown again. If the failure were swallowed here, the
      // success message below would follow it.
      throw failure;
    });
    Toast.info(texts.done);
  });

  async function deleteSelected() {
    // Leaves manage mode only after a success. After a failure the mode and the selected codes
    // stay, so the user can try again.
    if (await cancel(selectedTenders, { done: '删除成功', failed: '删除失败' })) setManages(false);
  }

  // Works on the latest codes rather than those of the last render, so quick taps on several cards
  // all count. With [A, B] selected, tapping A gives [B].
  const toggleSelected = (code: string) =>
    setSelectedCodes(codes => (codes.includes(code) ? codes.filter(other => other !== code) : [...codes, code]));

  const open = ({ tenderCode, dataSourceType, name }: CollectedTender) =>
    navigation.push('BussinessTenderInfo', {
      bizTenderCode: tenderCode,
      dataSource: dataSourceType,
      routerTitle: name,
    });

  // The filtered tenders have to come after the spread pager, whose own data still contains
  // removed favourites. The rows also depend on managing and selectedCodes, which aren't part of
  // the data and are therefore passed as extraData.
  return (
    <View style={styles.page}>
      <CardList
        {...pager}
        data={tenders}
        getId={({ tenderCode }) => tenderCode}
        extraData={[managing, selectedCodes]}
        renderItem={({ item }) =>
          managing ? (
            <View style={styles.choice}>
              <CheckBox
                aria-label={item.name}
                hitSlop={12}
                checked={selectedCodes.includes(item.tenderCode)}
                iconCheckedColor={Colors.PrimaryColor}
                onChange={() => toggleSelected(item.tenderCode)}
              />
              <CollectedTenderCard data={item} onPress={() => toggleSelected(item.tenderCode)} />
            </View>
          ) : (
            <CollectedTenderCard
              data={item}
              onPress={() => open(item)}
              onCancelCollect={() => cancel([item], { done: '取消收藏成功', failed: '取消收藏失败' })}
            />
          )
        }
      />
      {managing && (
        <ManageFavouritesBar
          selected={selectedTenders.length}
          loaded={tenders.length}
          // Disabled while the list is outdated, because it can contain tenders that have already been deleted.
          onSelectAll={
            pager.isOutdated
              ? undefined
              : isSelected => setSelectedCodes(isSelected ? tenders.map(({ tenderCode }) => tenderCode) : [])
          }
          onDelete={deleteSelected}
        />
      )}
    </View>
  );
}

const HeaderButton = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Touchable hitSlop={{ top: 12, bottom: 12 }} onPress={onPress} style={styles.headerButton}>
    <Text style={styles.headerButtonText}>{title}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.PrimaryBgColor },
  choice: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  headerButton: { paddingHorizontal: 14 },
  headerButtonText: { fontSize: 14, color: Colors.PrimaryColor },
});
