/*
 * Collects small views from several packages on one page, mostly with fixed data chosen to strain
 * their layout. Only the tabs and the drop-down panel have state, and both are controlled from
 * here: the views report a press, and the page passes the new value back down.
 */
import { FileIcon, getFileImage } from '@pelloq/look/file-kind';
import { LeaseIcon, leaseGlyphMap, MulticolorIcon, TandrelIcon, tandrelIconGlyphMap } from '@pelloq/look/icons';
import { ShadowDefault } from '@pelloq/look/shadow';
import { TitleValueRow } from '@pelloq/look/title-value-row';
import { DropDownPanel } from '@pelloq/records/drop-down-panel';
import { PageIndicator, PageIndicator2 } from '@pelloq/records/page-indicator';
import { CardLink, RecordCard } from '@pelloq/records/record-card';
import { LightBgTag } from '@pelloq/ui-kit/tag';
import { Text } from '@pelloq/ui-kit/text';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Sample, SampleButton, Samples } from '../Sample';

/**
 * The gallery shows this in the page's header once the module has loaded.
 */
export const title = 'Small shared views and icons';

const states = ['全部', '待签署', '履行中', '已完成', '已终止', '已作废', '已归档'];
/**
 * `as const` keeps the literal names, so the compiler can check each one against the `name` prop
 * of `MulticolorIcon`. The two font icon samples need no such list, because they go through the
 * keys of their glyph maps and pick up new glyphs by themselves.
 */
const pictures = [
  'ic_refresh',
  'ic_wx',
  'ic_wxpyq',
  'ic_save',
  'ic_share',
  'ic_phone',
  'order_up',
  'order_up_full_active',
  'order_down',
  'order_down_full',
  'ic_picker_select',
] as const;

export function Page() {
  // Index into `states`, so the page starts with 全部 selected.
  const [state, setState] = useState(0);
  const [open, setOpen] = useState(false);

  // The panel is a sibling of the scrolling samples, not a child, so it doesn't scroll away with
  // them, and the outer view fills the page to give it room. The order number is repeated four
  // times into 56 characters without a space, which tests how a row copes with text that has no
  // natural break, and the undefined value below it tests a missing one. File names include an
  // upper-case extension. The empty style on the first sample is deliberate: it still replaces the
  // default padded row, so the tabs get the full width.
  return (
    <View style={styles.fill}>
      <Samples>
        <Sample name="PageIndicator2, PageIndicator" style={{}}>
          <PageIndicator2
            data={states}
            textExtractor={name => name}
            activeIndex={state}
            onItemPress={(_, i) => setState(i)}
          />
          <PageIndicator data={['待确认交底(3)']} textExtractor={name => name} showIndicator={false} />
        </Sample>
        <Sample name="TitleValueRow" style={styles.rows}>
          <TitleValueRow title="企业资质类型" value="建筑业企业资质证书" />
          <TitleValueRow
            title="资质证书上载明的有效期限"
            value="2023年5月6日至2028年5月5日，逾期未延续的，证书自动失效，须重新申请"
          />
          <TitleValueRow direction="vertical" title="开户银行" value="中国建设银行股份有限公司武汉洪山支行" />
          <TitleValueRow title="附件" value={<FileIcon name="ic_pdf" />} />
        </Sample>
        <Sample name="RecordCard">
          <RecordCard
            title="武汉光谷科创中心项目钢材采购订单（第1批），含运输、装卸与现场验收"
            tag={<LightBgTag title="待确认" />}
            rows={[
              ['订单编号', 'DD-20270101001'.repeat(4)],
              ['所属组织', undefined],
              ['合同签订类型', '主合同'],
            ]}
            onPress={() => {}}
          >
            <CardLink title="查看详情" onPress={() => {}} />
          </RecordCard>
        </Sample>
        <Sample name="ShadowDefault">
          <ShadowDefault contentContainerStyle={styles.card}>
            <Text>供应商评价</Text>
          </ShadowDefault>
        </Sample>
        <Sample name="DropDownPanel">
          <SampleButton name="筛选" onPress={() => setOpen(true)} />
        </Sample>
        <Sample name="Files">
          {['a.png', 'a.zip', 'a.PDF', 'a.pptx', 'a.xls', 'a.txt'].map(name => (
            <FileIcon key={name} name={getFileImage(name)} size={36} />
          ))}
          <FileIcon name="ic_folder" size={36} />
        </Sample>
        <Sample name="PictureIcon">
          {pictures.map(name => (
            <MulticolorIcon key={name} name={name} size={28} />
          ))}
        </Sample>
        <Sample name="TandrelIcon">
          {Object.keys(tandrelIconGlyphMap).map(name => (
            <TandrelIcon key={name} name={name} size={24} />
          ))}
        </Sample>
        <Sample name="LeaseIcon">
          {Object.keys(leaseGlyphMap).map(name => (
            <LeaseIcon key={name} name={name} size={24} />
          ))}
        </Sample>
      </Samples>
      <DropDownPanel
        isVisible={open}
        hide={() => setOpen(false)}
        render={() => <Text style={styles.panel}>面板内容由调用方给出</Text>}
      />
    </View>
  );
}

/**
 * `rows` takes the place of the default layout of `Sample`, so it has to bring its own padding and
 * gap. `panel` sets a white background because the panel's content comes entirely from the caller.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  rows: { gap: 12, padding: 16 },
  card: { padding: 16 },
  panel: { padding: 24, backgroundColor: '#fff' },
});
