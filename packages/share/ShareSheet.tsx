/*
 * Draws the sheet and reports what the user pressed, without any state of its own. A press on a
 * target passes its scene to `onChoose`, and the other ways out lead to `onClose`. Since choosing
 * a target doesn't close the sheet, the parent decides how long it stays, which leaves room for a
 * retry.
 */
import type { WeChatShareTarget } from '@pelloq/platform/wechat';
import { Glyph, Icon } from '@pelloq/ui-kit/icon';
import { ModalWindow } from '@pelloq/ui-kit/modal';
import { Text } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { shareGlyphs } from './shareGlyphs';
import { WeChatShareScene } from './useShare';

/**
 * `glyph` must be a key of `shareGlyphs`, so a misspelt one fails at compile time. `scene` is also
 * the React key and must differ between targets.
 */
type ShareTarget = { scene: WeChatShareTarget; name: string; glyph: keyof typeof shareGlyphs };

const moments: ShareTarget = { scene: WeChatShareScene.Timeline, name: '微信朋友圈', glyph: 'moments' };
const chat: ShareTarget = { scene: WeChatShareScene.Session, name: '微信好友', glyph: 'chat' };

type ShareSheetProps = {
  /**
   * `ShareView` sets this for web pages but not for files, which can only go to a chat.
   */
  withMoments: boolean;
  onChoose: (scene: WeChatShareTarget) => void;
  onClose: () => void;
};

/**
 * Sheet for choosing between a WeChat chat and Moments. Don't confuse it with the generic `ShareSheet` of the UI kit.
 */
export function ShareSheet({ withMoments, onChoose, onClose }: ShareSheetProps) {
  // The bottom inset becomes padding inside the panel. With an inset of 34, the cancel button ends
  // 34 above the screen's edge, while the panel's white background reaches down to it.
  const insets = useSafeAreaInsets();

  // The panel lies inside the pressable backdrop. A press on a part without its own `Touchable`,
  // such as the title, therefore closes the sheet too.
  return (
    <ModalWindow aria-label="分享到" onBackPress={onClose}>
      <Touchable accessible={false} pressedStyle={null} onPress={onClose} style={styles.backdrop}>
        <View style={[styles.panel, { paddingBottom: insets.bottom }]}>
          <View style={styles.titleRow}>
            <Text style={styles.title}>分享到</Text>
            <Touchable aria-label="关闭" pressedStyle={null} style={styles.close} onPress={onClose}>
              <Icon name="icnavigation_close" size={16} color={Palette.Text.Subordinate} />
            </Touchable>
          </View>
          <View style={styles.targets}>
            {(withMoments ? [moments, chat] : [chat]).map(({ scene, name, glyph }) => (
              <Touchable key={scene} pressedStyle={null} style={styles.target} onPress={() => onChoose(scene)}>
                <View style={styles.circle}>
                  <Glyph path={shareGlyphs[glyph]} size={32} color="#07C160" />
                </View>
                <Text style={styles.name}>{name}</Text>
              </Touchable>
            ))}
          </View>
          <Touchable pressedStyle={null} style={styles.cancel} onPress={onClose}>
            <Text style={styles.cancelText}>取消</Text>
          </Touchable>
        </View>
      </Touchable>
    </ModalWindow>
  );
}

/**
 * `close` is positioned absolutely so that it takes no space in the row and the title stays
 * centred. The targets line up from the left: the first starts at 10 and the second at 10 + 72 +
 * 10 = 92.
 */
const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'flex-end', backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  panel: { backgroundColor: Palette.Theme.White, borderTopLeftRadius: 10, borderTopRightRadius: 10 },
  titleRow: { height: 50, marginBottom: 18, alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: 18, fontWeight: 'bold', color: Palette.Text.Primary },
  close: { position: 'absolute', right: 0, width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  targets: { flexDirection: 'row' },
  target: { width: 72, marginLeft: 10, marginVertical: 24, alignItems: 'center' },
  circle: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: 'rgb(245, 246, 247)',
  },
  name: { marginTop: 4, fontSize: 13, color: Palette.Text.Primary },
  cancel: {
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Palette.Ribs.Divider,
  },
  cancelText: { fontSize: 16, color: Palette.Text.Primary },
});
