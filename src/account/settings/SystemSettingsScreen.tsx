/*
 * Lists the notification settings, the recommendation switch and the legal texts in two cards. The
 * switch keeps its state in `KeyValueStorage`; the other rows call functions from hooks.
 */
import { Colors } from '@pelloq/look';
import { KeyValueStorage } from '@pelloq/platform/storage';
import { ScrollView } from '@pelloq/ui-kit/scroll-view';
import { StyleSheet, View } from 'react-native';
import { useOpenTermsAndPrivacy } from '../../agreement/useOpenTermsAndPrivacy';
import { SettingArrowRow, SettingSwitchRow } from './SettingRow';
import { useSystemSettings } from './useSystemSettings';

/**
 * The entry holds the text 'true' or 'false'. Before the first change there is no entry, so the
 * switch starts off. Renaming the key would lose the choices already stored.
 */
const KEY_SETTINGS_RECOMMEND_SWITCH = 'KEY_SETTINGS_RECOMMEND_SWITCH';

export function SystemSettingsScreen() {
  const { openService, openPrivacy } = useOpenTermsAndPrivacy();
  const { appNotificationSettings } = useSystemSettings();

  return (
    <ScrollView showsVerticalScrollIndicator={false} style={styles.page} contentContainerStyle={styles.cards}>
      <View style={styles.card}>
        <SettingArrowRow name="系统通知设置" onPress={() => appNotificationSettings?.()} />
        <SettingSwitchRow
          name="个性化推荐"
          initialValue={KeyValueStorage.getItem(KEY_SETTINGS_RECOMMEND_SWITCH) === 'true'}
          onChange={isOn => KeyValueStorage.setItem(KEY_SETTINGS_RECOMMEND_SWITCH, String(isOn))}
        />
      </View>
      <View style={styles.card}>
        <SettingArrowRow name="隐私协议" onPress={openPrivacy} />
        <SettingArrowRow name="服务协议" onPress={openService} />
      </View>
    </ScrollView>
  );
}

/**
 * `overflow: 'hidden'` on the card cuts off the divider line that its last row moves past the
 * edge.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.PrimaryBgColor },
  cards: { gap: 12, padding: 12 },
  card: { borderRadius: 8, overflow: 'hidden', backgroundColor: Colors.White },
});
