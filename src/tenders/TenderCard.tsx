import { Colors } from '@pelloq/look';
import { convertAmount } from '@pelloq/look/amount';
import { TagRow } from '@pelloq/look/tag-row';
import { TitleWithTags } from '@pelloq/look/title-with-tags';
import { Divider } from '@pelloq/ui-kit/divider';
import { LightBgTag } from '@pelloq/ui-kit/tag';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getProcurementTypeText } from './codes';
import { FavouriteStar } from './FavouriteStar';
import { HighlightText } from './HighlightText';
import { RemainingTimeRow } from './RemainingTimeRow';
import type { TenderRecord } from './tender';

type TenderCardProps = {
  data: TenderRecord;
  onPressItem?: () => void;
  /** Whether to show the star that adds the tender to the favourites. */
  needCollect?: boolean;
  /** Text to highlight in the company's name. */
  lightWords?: string;
  /** Whether to show the budget in the last row. The areas then move to a separate row. */
  showAmount?: boolean;
  showCode?: boolean;
  /** Whether to show the remaining time as a countdown that includes the seconds. */
  needFullTime?: boolean;
  /** Text colour of the remaining time. Ignored with `needFullTime`. */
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
          <TitleWithTags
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
        <RemainingTimeRow tender={data} needFullTime={needFullTime} color={needFullTime ? Colors.AccentColor : color}>
          {showAmount ? (
            'amount' in data && (
              <LightBgTag title={convertAmount((data.amount ?? 0) / 10_000)} color={Colors.AccentColor} />
            )
          ) : (
            <TagRow names={areas} />
          )}
        </RemainingTimeRow>
      </Touchable>
      {needCollect && <FavouriteStar tender={data} style={styles.star} />}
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
