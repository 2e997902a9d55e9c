import { Colors, Tints } from '@pelloq/look';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { KEY_HOME_BUSSINESSDATA } from '../../constants';
import { Images } from '../../images';
import type { BusinessIndicator, BusinessInfo } from './businessInfo';
import { DataUpdateView } from './DataUpdateView';

const example: BusinessInfo = {
  indicators: [{ code: '', name: '', calibers: [{ caliberName: '', caliberValue: '', caliberUnit: '' }] }],
};

type BusinessIndicatorsProps = {
  /** Without it the figures seen last are shown. */
  data?: BusinessInfo;
  style?: StyleProp<ViewStyle>;
};

export function BusinessIndicators({ data, style }: BusinessIndicatorsProps) {
  const [kept, setKept] = useState<BusinessInfo | null>();
  const { indicators = [] } = data ?? kept ?? {};

  return (
    <DataUpdateView
      storageKey={KEY_HOME_BUSSINESSDATA}
      like={example}
      data={data}
      shouldSaveData={data !== undefined}
      onDataChange={setKept}
      style={styles.frame}
    >
      <View style={[styles.row, style]}>
        {indicators.map((indicator, index) => (
          <IndicatorTile key={indicator.code} indicator={indicator} look={looks[index % looks.length]} />
        ))}
      </View>
    </DataUpdateView>
  );
}

function IndicatorTile({ indicator, look }: { indicator: BusinessIndicator; look: (typeof looks)[number] }) {
  const navigation = useNavigation();

  function open() {
    if (indicator.code === 'NUMBER_OF_BIDS') {
      navigation.navigate('BidManageMiniApp', { screen: 'BidListScreen', params: {} });
    } else if (indicator.code === 'CONTRACT_AMOUNT') {
      navigation.navigate('ContractMiniApp', { screen: 'MConManagementScreen', params: {} });
    }
  }

  return (
    <Touchable onPress={open} style={[styles.tile, look.tile]}>
      <View style={styles.heading}>
        <Text style={styles.name}>{indicator.name}</Text>
        <Image source={look.icon} style={styles.icon} />
      </View>
      {indicator.calibers?.map(({ caliberName, caliberValue, caliberUnit = '' }) => (
        <View key={caliberName} style={styles.caliber}>
          <Text style={styles.caliberName}>{caliberName}</Text>
          <Text style={styles.figure}>{caliberValue === undefined ? '--' : `${caliberValue}${caliberUnit}`}</Text>
        </View>
      ))}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 0 },
  row: { flexDirection: 'row', gap: 4 },
  tile: { flex: 1, padding: 8, paddingTop: 6 },
  // Where many share the row, the parts of a line stand below each other.
  heading: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between' },
  name: { maxWidth: '100%', fontSize: 14, color: Colors.PrimaryFontColor },
  icon: { width: 28, height: 28 },
  caliber: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 4, marginTop: 4 },
  caliberName: { maxWidth: '100%', fontSize: 12, color: Colors.SecondaryFontColor },
  figure: { maxWidth: '100%', fontSize: 12, color: Colors.PrimaryFontColor },
});

const looks = [
  {
    icon: Images.ic_home_bid,
    tile: { backgroundColor: Tints.blue, borderTopLeftRadius: 4, borderBottomLeftRadius: 4 },
  },
  { icon: Images.ic_home_sign, tile: { backgroundColor: Tints.orange } },
  {
    icon: Images.ic_home_settlement,
    tile: { backgroundColor: Tints.red, borderTopRightRadius: 4, borderBottomRightRadius: 4 },
  },
];
