/*
 * Covers its parent with an error message that the user can leave with the button or the phone's
 * back key. Both call `onBack`, and the page stays until its owner stops rendering it.
 */
import { addBackHandler } from '@pelloq/platform/system';
import { EmptyView } from '@pelloq/ui-kit/empty';
import { Icon } from '@pelloq/ui-kit/icon';
import { Palette } from '@pelloq/ui-kit/palette';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

type ErrorPageProps = { onBack: () => void; children?: ReactNode };

export function ErrorPage({ onBack, children }: ErrorPageProps) {
  const { top, bottom } = useSafeAreaInsets();
  // As an effect event, this calls the latest `onBack` although the handler is registered just
  // once.
  const pressBackKey = useEffectEvent(() => {
    onBack();
    return true;
  });
  // React runs the function returned by `addBackHandler` as cleanup when the page unmounts.
  useEffect(() => addBackHandler(() => pressBackKey()), []);

  // The page fills its parent up to the edges, so the insets keep its content clear of the status
  // bar and notch.
  return (
    <View style={[StyleSheet.absoluteFill, styles.page, { paddingTop: top, paddingBottom: bottom }]}>
      <Touchable aria-label="返回" hitSlop={14} onPress={onBack} style={styles.back}>
        <Icon name="icnavigation_back" size={24} />
      </Touchable>
      {children ?? <EmptyView status="error" title="界面出错啦，请退出重新进入" />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: Palette.Theme.White },
  back: { alignSelf: 'flex-start', marginTop: 12, marginLeft: 16 },
});
