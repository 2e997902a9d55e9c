/*
 * Shows the HTML of a notice, the changes of a change notice, or both in that order, and an empty
 * view if it gets neither. The change record goes to `Changes`, which has `getOldAndNewDeadline`
 * pick the two dates and adds the remark and bill sections only if the record has them.
 */
import { formatServerDate } from '@pelloq/look/date';
import { EmptyView } from '@pelloq/ui-kit/empty';
import { ScrollView } from '@pelloq/ui-kit/scroll-view';
import { Text } from '@pelloq/ui-kit/text';
import { HtmlView } from '@pelloq/webview/html-view';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../colors';
import type { ChangeRecord } from '../records';
import { getOldAndNewDeadline } from './deadlines';

export function NoticeContentTab({ html, change }: { html?: string; change?: ChangeRecord }) {
  // An empty `html` string counts as missing. A change record without any fields still counts as
  // content, because `Changes` renders its deadline section unconditionally.
  if (!html && !change) return <EmptyView title="暂无数据" />;
  return (
    <ScrollView tabIndex={0} contentContainerStyle={styles.content}>
      {html && <HtmlView html={html} />}
      {change && <Changes change={change} />}
    </ScrollView>
  );
}

function Changes({ change }: { change: ChangeRecord }) {
  // The two dates may come from different kinds of deadline: a record with only
  // `oldSignUpDeadLine` and `replyTenderDeadLine` yields the first as `before` and the second as
  // `after`.
  const { before, after } = getOldAndNewDeadline(change);
  return (
    <>
      <View style={styles.change}>
        <Text style={styles.title}>投标截止时间变更：</Text>
        <Text style={styles.text}>变更前：{formatServerDate(before, undefined, '-')}</Text>
        <Text style={styles.text}>变更后：{formatServerDate(after, undefined, '-')}</Text>
      </View>
      {change.remark && (
        <View style={styles.change}>
          <Text style={styles.title}>招标文件变更：</Text>
          <HtmlView html={change.remark} />
        </View>
      )}
      {change.haveListChange && (
        <View style={styles.change}>
          <Text style={styles.title}>招标清单变更：</Text>
          <Text style={styles.text}>招标清单已变更，请在pc端页面查看最新招标清单</Text>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: 20, padding: 16, paddingBottom: 32 },
  change: { gap: 6 },
  title: { fontSize: 14, lineHeight: 22, fontWeight: 'bold', color: Colors.PrimaryFontColor },
  text: { fontSize: 14, lineHeight: 22, color: Colors.SecondaryFontColor },
});
