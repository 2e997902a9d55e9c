/*
 * Asks the user to accept the service agreement and the privacy policy, and by default stores
 * "true" under `storageKey` on agreement. The dialog doesn't hide itself: a parent that reads the
 * same key, such as `PrivacyGate`, has to replace it. The links in the text open the agreements in
 * a web modal, unless the caller handles the press itself.
 */
import { createLazyComponent } from '@pelloq/navigation';
import { exitApp } from '@pelloq/platform/system';
import { Palette } from '@pelloq/ui-kit/palette';
import { ScrollView } from '@pelloq/ui-kit/scroll-view';
import { Text } from '@pelloq/ui-kit/text';
import { useEffect, useEffectEvent, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, type TextStyle, useWindowDimensions, View } from 'react-native';
import { usePrivacyAgree } from './usePrivacyAgree';

// Loads the screen for reading an agreement on demand: few users open it, and the app's first start should be fast.
const AgreementWebModal = createLazyComponent(
  () => import('../AgreementWebModal').then(root => root.AgreementWebModal),
  {
    overApp: true,
  },
);

export type PrivacySummaryDialogProps = {
  storageKey: string;
  /**
   * Text with two "$s" placeholders: the first for the link to the service agreement, the second for the privacy
   * policy.
   */
  content: string;
  contentStyle?: StyleProp<TextStyle>;
  serviceText?: string;
  /**
   * Page that the link opens. Not used if `onServicePress` is set.
   */
  serviceUrl?: string;
  onServicePress?: () => void;
  privacyText?: string;
  privacyUrl?: string;
  onPrivacyPress?: () => void;
  /** Called when the user agrees. By default, the consent is stored under `storageKey`. */
  onAgree?: () => void;
  /** Called when the user declines. By default, the app closes. */
  onRefuse?: () => void;
  /**
   * Called after the dialog has mounted, not after an agreement page has loaded.
   */
  onLoaded?: () => void;
  /**
   * Color of the agree button. The links keep `linkColor`.
   */
  themeColor?: string;
};

export function PrivacySummaryDialog({
  storageKey,
  content,
  contentStyle,
  serviceText = '《平台服务协议》',
  serviceUrl = '',
  onServicePress,
  privacyText = '《隐私政策》',
  privacyUrl = '',
  onPrivacyPress,
  onAgree,
  onRefuse,
  onLoaded,
  themeColor = linkColor,
}: PrivacySummaryDialogProps) {
  const { setPrivacyAgree } = usePrivacyAgree(storageKey);
  const [isRefused, setRefused] = useState(false);
  const { height } = useWindowDimensions();
  // Undefined until a link is first pressed, so the lazy modal isn't rendered before that. Closing
  // the modal changes just `pageVisible`, so the title and address stay in place while the sheet
  // goes away.
  const [page, setPage] = useState<{ title: string; uri: string }>();
  const [pageVisible, setPageVisible] = useState(false);

  // The effect event calls the latest `onLoaded`, while the empty dependency list keeps a new
  // function from the parent from triggering another call.
  const loaded = useEffectEvent(() => onLoaded?.());
  useEffect(() => loaded(), []);

  function openPage(title: string, uri: string) {
    setPage({ title, uri });
    setPageVisible(true);
  }

  // "请阅读$s和$s。" gives "请阅读", "和" and "。". Both links are rendered whatever the number of
  // placeholders, and text after a third one would be dropped.
  const [start, middle, end] = content.split('$s');

  // In a window 800 high, the box grows to at most 600. Just the scroll view can shrink, so a long
  // text scrolls while the title and the buttons stay visible. `exitApp` returning false means
  // that the app is still open, and then the notice about the required consent appears.
  return (
    <View style={styles.veil}>
      <View style={[styles.box, { maxHeight: height * 0.75 }]}>
        <Text role="heading" style={styles.title}>
          用户服务协议和隐私政策概要
        </Text>
        <ScrollView style={styles.scroll} contentContainerStyle={styles.body}>
          <Text style={[styles.text, contentStyle]}>
            {start}
            <Link text={serviceText} onPress={onServicePress ?? (() => openPage('平台服务协议', serviceUrl))} />
            {middle}
            <Link text={privacyText} onPress={onPrivacyPress ?? (() => openPage('隐私政策', privacyUrl))} />
            {end}
          </Text>
        </ScrollView>
        {isRefused && (
          <Text role="alert" style={styles.refused}>
            同意后才能使用本应用
          </Text>
        )}
        <View style={styles.buttons}>
          <Choice text="拒绝" color={Palette.Text.Subordinate} onPress={onRefuse ?? (() => setRefused(!exitApp()))} />
          <View style={styles.divider} />
          <Choice text="同意" color={themeColor} onPress={onAgree ?? (() => setPrivacyAgree('true'))} />
        </View>
      </View>
      {page && (
        <AgreementWebModal
          title={page.title}
          source={{ uri: page.uri, headers: pageHeaders }}
          visible={pageVisible}
          setVisible={setPageVisible}
        />
      )}
    </View>
  );
}

/**
 * A nested `Text` rather than a `Pressable`, so that the link flows and wraps within the sentence
 * around it.
 */
function Link({ text, onPress }: { text: string; onPress: () => void }) {
  return (
    <Text role="link" onPress={onPress} style={styles.link}>
      {text}
    </Text>
  );
}

function Choice({ text, color, onPress }: { text: string; color: string; onPress: () => void }) {
  return (
    <Pressable role="button" onPress={onPress} style={({ pressed }) => [styles.button, pressed && styles.pressed]}>
      <Text style={[styles.buttonText, { color }]}>{text}</Text>
    </Pressable>
  );
}

/**
 * Must stay above `styles`, which reads it while the module loads. The default of `themeColor` is
 * read later, on rendering.
 */
const linkColor = Palette.Theme.Primary;

/**
 * Request headers for the agreement pages. The q values rank the languages: Chinese first, then
 * English, then Thai.
 */
const pageHeaders = {
  '-X-Source': 'APP',
  'Accept-Language': 'zh-CN,zh;q=0.9,en-US;q=0.8,en;q=0.7,th;q=0.6',
};

const styles = StyleSheet.create({
  veil: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0,0,0,0.1)' },
  box: { width: 295, borderRadius: 12, overflow: 'hidden', backgroundColor: Palette.Theme.White },
  title: {
    paddingTop: 24,
    paddingHorizontal: 20,
    fontSize: 17,
    fontWeight: 'bold',
    color: Palette.Text.Primary,
    textAlign: 'center',
  },
  scroll: { flexGrow: 0, flexShrink: 1, marginTop: 14 },
  body: { paddingHorizontal: 20, paddingBottom: 20 },
  // Reduces the width of tab characters, which is eight spaces in browsers by default.
  text: { fontSize: 14, lineHeight: 23, color: Palette.Text.Normal, tabSize: 2 } as TextStyle,
  link: { color: linkColor },
  refused: { paddingBottom: 14, fontSize: 14, color: Palette.Theme.Danger, textAlign: 'center' },
  buttons: { flexDirection: 'row', borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: Palette.Ribs.Divider },
  button: { flex: 1, height: 50, alignItems: 'center', justifyContent: 'center' },
  pressed: { backgroundColor: Palette.Ribs.Background },
  buttonText: { fontSize: 16, fontWeight: '500' },
  divider: { width: StyleSheet.hairlineWidth, backgroundColor: Palette.Ribs.Divider },
});
