/*
 * Renders the header for the Tandrel app: a card with tags, project, purchaser, areas, deadline
 * and, where it applies, a button to sign for the tender. Links lead to screens of other packages,
 * and the project link first checks membership and may open a tips dialog instead. Signing runs
 * through `signFor` from the parent, which gets the request as a callback. A portrait card fed
 * with the same tender follows below.
 */
import { useApplicationContext } from '@pelloq/application';
import { getDataOrThrow } from '@pelloq/http';
import { formatServerDate } from '@pelloq/look/date';
import { TandrelIcon } from '@pelloq/look/icons';
import { TitleValueRow } from '@pelloq/look/title-value-row';
import { LightBgTag } from '@pelloq/ui-kit/tag';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../colors';
import { getTenderDeadline } from '../list/tenderRow';
import { CollaboratorPortraitCard } from '../membership/CollaboratorPortraitCard';
import { MoreLink } from '../membership/MoreLink';
import { SolvatorTipsModal } from '../membership/SolvatorTipsModal';
import { useNavigateOutsidePackage } from '../membership/useNavigateOutsidePackage';
import { useSignTenderNotice } from '../notices/useSignTenderNotice';
import type { TenderDetails } from '../records';
import type { TenderItem } from '../routes';
import { TenderHeaderCard, tenderHeaderCardRowProps } from './TenderHeaderCard';
import type { NodeActions } from './useNodeActions';

type TandrelTenderHeaderProps = {
  item: TenderItem;
  tender: TenderDetails;
  /**
   * Shown as a tag; undefined and an empty text both become a dash.
   */
  status?: string;
  signFor: NodeActions['signFor'];
};

/** Header of a tender's detail screen in the Tandrel app. It also links to the tender's project and purchaser. */
export function TandrelTenderHeader({ item, tender, status, signFor }: TandrelTenderHeaderProps) {
  const { userInfo } = useApplicationContext();
  const { openScreen } = useNavigateOutsidePackage();
  const { sign } = useSignTenderNotice();
  const [showsTips, setShowsTips] = useState(false);
  // Carries label and time together, so that the row can't pair one deadline's label with
  // another's time. Without a deadline the row reads 报名截止 with an empty value.
  const deadline = getTenderDeadline(tender);

  // Users without a membership get the tips dialog and stay on this screen. The link is rendered
  // only if `projectId` is set, so the target screen gets an ID.
  function openProject() {
    if (!userInfo.solvatorMembership) return setShowsTips(true);
    openScreen('ORVANEBMiniApp', 'ORVANEBiddingDetailScreen', { id: tender.projectId });
  }

  // The sign button needs a source other than 1 and a tender not yet signed for: source 2 with
  // `isSign` false shows it, source 1 never does. The reply is unwrapped inside the callback, so
  // that an error thrown by `getDataOrThrow` rejects the promise that `signFor` gets from it.
  return (
    <View style={styles.header}>
      <TenderHeaderCard title={tender.tenderName}>
        <View style={styles.tags}>
          {tender.categoryTypeName && <LightBgTag title={tender.categoryTypeName} color={Colors.PrimaryColor} />}
          <LightBgTag title={status || '-'} color={Colors.SecondaryFontColor} />
          {tender.publishDate && (
            <Text style={styles.published}>发布时间：{formatServerDate(tender.publishDate, 'yyyy-MM-dd')}</Text>
          )}
        </View>
        <View style={styles.row}>
          <TitleValueRow {...linkedRow} title="在建项目" value={tender.projectName} />
          {tender.projectId && <MoreLink title="项目详情" onPress={openProject} />}
        </View>
        <TitleValueRow {...tenderHeaderCardRowProps} title="招标编号" value={tender.bizTenderCode} selectable />
        <View style={styles.row}>
          <TitleValueRow {...linkedRow} title="招标单位" value={tender.purchaserUserName} />
          {tender.purchaserUserName && (
            <MoreLink
              title="查看主页"
              onPress={() => openScreen('FindBuyerMiniApp', 'FindBuyersDetailsScreen', { buyer: tender })}
            />
          )}
        </View>
        <TitleValueRow
          {...tenderHeaderCardRowProps}
          title="招标区域"
          value={tender.areaList?.map(({ name }) => name).join(' ')}
        />
        <TitleValueRow
          {...tenderHeaderCardRowProps}
          title={deadline?.label ?? '报名截止'}
          value={formatServerDate(deadline?.time, undefined, '')}
          empty=""
        />
        {item.dataSource !== 1 && !tender.isSign && (
          <Touchable onPress={() => signFor(async () => getDataOrThrow(await sign(item)))} style={styles.sign}>
            <TandrelIcon name="icon-a-icon_trashbeifen4" size={17} color={Colors.White} />
            <Text style={styles.signText}>签收</Text>
          </Touchable>
        )}
      </TenderHeaderCard>
      <CollaboratorPortraitCard data={tender} round />
      <SolvatorTipsModal isVisible={showsTips} onClose={() => setShowsTips(false)} />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: 10 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8, marginBottom: 4 },
  published: { marginLeft: 'auto', fontSize: 12, color: Colors.SecondaryFontColor },
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  fill: { flex: 1 },
  linked: { color: Colors.AccentColor },
  sign: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    alignSelf: 'flex-end',
    width: 80,
    height: 30,
    borderRadius: 15,
    backgroundColor: Colors.PrimaryColor,
  },
  signText: { fontSize: 13, color: Colors.White },
});

/**
 * Row props for values with a link beside them. `fill` lets the row take the width the link
 * leaves, and `linked` comes last in the array so that its color wins over the card's. Declared
 * below `styles`, which it reads while the module loads.
 */
const linkedRow = {
  ...tenderHeaderCardRowProps,
  style: styles.fill,
  valueStyle: [tenderHeaderCardRowProps.valueStyle, styles.linked],
};
