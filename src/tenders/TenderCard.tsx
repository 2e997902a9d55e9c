import { Colors } from '@pelloq/look';
import { convertAmount } from '@pelloq/look/amount';
import { TagRow } from '@pelloq/look/tag-row';
import { TaggedTitle } from '@pelloq/look/tagged-title';
import { Divider } from '@pelloq/ui-kit/divider';
import { LightBgTag } from '@pelloq/ui-kit/tag';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ClosingRow } from './ClosingRow';
import { CollectStar } from './CollectStar';
import { getProcurementTypeText } from './codes';
import { HighlightText } from './HighlightText';
import type { TenderRecord } from './tender';

type TenderCardProps = {
  data: TenderRecord;
  onPressItem?: () => void;
  /** Shows the star of the favourites. */
  needCollect?: boolean;
  /** Marked in the company's name. */
  lightWords?: string;
  /** The budget below, with the areas in a row of their own. */
  showAmount?: boolean;
  showCode?: boolean;
  /** The time left runs second by second. */
  needFullTime?: boolean;
  /** Of the numbers of a time left that doesn't run. */
  color?: string;
  style?: StyleProp<ViewStyle>;
};

export function TenderCard({
  data,
  onPressItem,
  needCollect = false,
  lightWords,
  showAmount = false,
  showCode = true,
  needFullTime = false,
  color,
  style,
}: TenderCardProps) {
  const areas = data.area?.split(',') ?? [];

  return (
    <View style={[styles.card, style]}>
      <Touchable onPress={onPressItem} style={styles.content}>
        <View style={needCollect && styles.besideStar}>
          <TaggedTitle
            title={data.name}
            tags={[{ text: getProcurementTypeText(data.type), color: Colors.AccentColor, width: 66 }]}
          />
        </View>
        {showCode && (
          <Text numberOfLines={1} style={styles.line}>
            招标编号：{data.tenderCode}
          </Text>
        )}
        <Text numberOfLines={1} style={styles.line}>
          招标企业：
          <HighlightText label={data.tenderCompanyName} lightWords={lightWords} />
        </Text>
        {showAmount && (
          <>
            <Divider />
            <TagRow names={areas} color={Colors.PrimaryColor} />
          </>
        )}
        <ClosingRow tender={data} needFullTime={needFullTime} color={needFullTime ? Colors.AccentColor : color}>
          {showAmount ? (
            'amount' in data && (
              <LightBgTag title={convertAmount((data.amount ?? 0) / 10_000)} color={Colors.AccentColor} />
            )
          ) : (
            <TagRow names={areas} />
          )}
        </ClosingRow>
      </Touchable>
      {needCollect && <CollectStar tender={data} style={styles.star} />}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 8, backgroundColor: Colors.White },
  content: { padding: 14, gap: 8 },
  besideStar: { marginRight: 28 },
  line: { fontSize: 13, color: Colors.SecondaryFontColor },
  star: { position: 'absolute', top: 17, right: 14 },
});
