/*
 * Shows business figures as a row of colored tiles and keeps a copy of them on the phone. Figures
 * passed in as data are shown and stored; without them, DataUpdateView hands the stored copy back
 * through onDataChange, and the state here makes it visible. Nothing is loaded from a server here,
 * since DataUpdateView gets no onLoadData. Pressing a tile opens the matching mini app if its code
 * is known.
 */
import { Colors, LightBackgroundColors } from '@pelloq/look';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { KEY_HOME_BUSSINESSDATA } from '../../constants';
import { Images } from '../../images';
import type { BusinessIndicator, BusinessInfo } from './businessInfo';
import { DataUpdateView } from './DataUpdateView';

/**
 * DataUpdateView validates the stored copy against this shape, so keep it in line with the fields
 * that the tiles read.
 */
const example: BusinessInfo = {
  indicators: [{ code: '', name: '', calibers: [{ caliberName: '', caliberValue: '', caliberUnit: '' }] }],
};

type BusinessIndicatorsProps = {
  /** Business figures to show and store. If omitted, the component shows the figures that were stored last. */
  data?: BusinessInfo;
  /**
   * Applies to the row of tiles, not to the surrounding DataUpdateView.
   */
  style?: StyleProp<ViewStyle>;
};

/**
 * Storing happens on mount, so the component has to be mounted with data for the figures to be
 * kept. Data that arrives in a later render is shown but not written.
 */
export function BusinessIndicators({ data, style }: BusinessIndicatorsProps) {
  // Stays undefined if there is neither data nor a stored copy, because onDataChange isn't called
  // then.
  const [stored, setStored] = useState<BusinessInfo | null>();
  // The given data must come first: DataUpdateView reports the previously stored copy even when
  // data is passed, and that copy may be older. With neither, the row is empty.
  const { indicators = [] } = data ?? stored ?? {};

  // The variants repeat when there are more indicators than variants: with three variants, the
  // fourth tile has index 3, and 3 % 3 = 0 gives it the first one again.
  return (
    <DataUpdateView
      storageKey={KEY_HOME_BUSSINESSDATA}
      like={example}
      data={data}
      shouldSaveData={data !== undefined}
      onDataChange={setStored}
      style={styles.frame}
    >
      <View style={[styles.row, style]}>
        {indicators.map((indicator, index) => (
          <IndicatorTile key={indicator.code} indicator={indicator} variant={variants[index % variants.length]} />
        ))}
      </View>
    </DataUpdateView>
  );
}

function IndicatorTile({ indicator, variant }: { indicator: BusinessIndicator; variant: (typeof variants)[number] }) {
  const navigation = useNavigation();

  // Decides by code, because the name is just display text. A tile with another code stays
  // pressable but does nothing.
  function open() {
    if (indicator.code === 'NUMBER_OF_BIDS') {
      navigation.navigate('BidManageMiniApp', { screen: 'BidListScreen', params: {} });
    } else if (indicator.code === 'CONTRACT_AMOUNT') {
      navigation.navigate('ContractMiniApp', { screen: 'MConManagementScreen', params: {} });
    }
  }

  // The unit defaults to an empty string so that a missing one isn't printed as "undefined". A
  // value of '12' with the unit '%' gives 12%, while a missing value gives '--' without any unit.
  return (
    <Touchable onPress={open} style={[styles.tile, variant.tile]}>
      <View style={styles.heading}>
        <Text style={styles.name}>{indicator.name}</Text>
        <Image source={variant.icon} style={styles.icon} />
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

/**
 * The frame's flex of 0 overrides the flex of 1 that DataUpdateView sets by default, so the view
 * doesn't fill its parent. The tiles share the width of the row equally.
 */
const styles = StyleSheet.create({
  frame: { flex: 0 },
  row: { flexDirection: 'row', gap: 4 },
  tile: { flex: 1, padding: 8, paddingTop: 6 },
  // Wraps the name and the icon onto separate lines when many tiles share the row.
  heading: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between' },
  name: { maxWidth: '100%', fontSize: 14, color: Colors.PrimaryFontColor },
  icon: { width: 28, height: 28 },
  caliber: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 4, marginTop: 4 },
  caliberName: { maxWidth: '100%', fontSize: 12, color: Colors.SecondaryFontColor },
  figure: { maxWidth: '100%', fontSize: 12, color: Colors.PrimaryFontColor },
});

/**
 * The first variant rounds the left corners and the last one the right corners, so a row of three
 * tiles looks like a single panel. The order therefore matters.
 */
const variants = [
  {
    icon: Images.ic_home_bid,
    tile: { backgroundColor: LightBackgroundColors.blue, borderTopLeftRadius: 4, borderBottomLeftRadius: 4 },
  },
  { icon: Images.ic_home_sign, tile: { backgroundColor: LightBackgroundColors.orange } },
  {
    icon: Images.ic_home_settlement,
    tile: { backgroundColor: LightBackgroundColors.red, borderTopRightRadius: 4, borderBottomRightRadius: 4 },
  },
];
